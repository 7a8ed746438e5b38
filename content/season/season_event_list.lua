-- The seasons lie in the folder of this name, one a file; docs/content.md says what their fields mean.
return {}
