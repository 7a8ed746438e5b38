-- What the editors have changed of items since their lists were written.
return {}
