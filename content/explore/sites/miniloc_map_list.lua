return {
{id= "zapolyarnyi",
map= 
{	{31,13},
	{30,49,2,47},
	{nil,19,1,9},
	{nil,10,61,50,4},
	{nil,nil,nil,25,58}}
}
}
