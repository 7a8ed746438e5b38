return {
{id= "default"}
}
