-- The decor of battle maps, as their editor writes it.
return {}
