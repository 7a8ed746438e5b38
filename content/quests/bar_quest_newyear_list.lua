-- The jobs of the New Year.
return {}
