-- Those who walk with the survivor and can be talked to.
return {
  {id= "varya", nameId= {"randomEvent", "varya", "name"}, imageId= "portrait_varya"},
}
