return {
  {id= "wheel_default"},
}
