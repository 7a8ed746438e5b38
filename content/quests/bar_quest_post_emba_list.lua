-- The jobs of the days after the Emba expedition.
return {}
