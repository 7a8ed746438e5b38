-- The jobs of the Emba expedition.
return {}
