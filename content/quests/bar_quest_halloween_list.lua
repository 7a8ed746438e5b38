-- The jobs of Halloween.
return {}
