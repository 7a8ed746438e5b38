return {
{id= "base_olonec",x= 3.0191,y= 2.8614,baseId= "base_olonec"},
{id= "base_leningrad",x= 2.7442,y= 2.7951,baseId= "base_leningrad"},
{id= "base_tver",x= 2.5273,y= 3.6806,baseId= "base_tver"},
{id= "stepnoj_base",x= 5.463,y= 6.6509,baseId= "base_stepnoj"},
{id= "base_sverdlovsk",x= 4.7483,y= 5.4946,baseId= "base_sverdlovsk"},
{id= "base_chelyabinsk",x= 4.7335,y= 5.8694,baseId= "base_chelyabinsk"},
{id= "base_magnitogorsk",x= 4.2823,y= 6.0546,baseId= "base_magnitogorsk"},
{id= "base_tymen",x= 5.2969,y= 5.693,baseId= "base_tymen"},
{id= "base_kurgan",x= 5.1803,y= 6.0194,baseId= "base_kurgan"},
{id= "base_omsk",x= 5.9907,y= 6.4696,baseId= "base_omsk"},
{id= "base_novosibirsk",x= 7.2097,y= 6.7482,baseId= "base_novosibirsk"},
{id= "base_krasnoyarsk",x= 8.3529,y= 6.6618,baseId= "base_krasnoyarsk"},
{id= "base_irkutsk",x= 9.8293,y= 7.3951,baseId= "base_irkutsk"},
{id= "base_surgut",x= 6.4829,y= 5.1322,baseId= "base_surgut"}
}
