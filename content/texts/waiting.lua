-- Texts that are written in English and still wait for their translations, by their dotted keys or those of their
-- branches: "randomEvent.pump". Until then every language shows them in English, and the tests pass over them.
return {}
