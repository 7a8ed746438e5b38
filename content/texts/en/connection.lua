return {
-- Finding the others, and the name that they know you by
loadSetting= "Looking for a server…",
connection= "Connecting…",
authorization= "Signing in…",
change= "Change",
verify= "Check",
priceChangeName= "Price",
freeFirstTime= "free the first time",
nameCheckAvailable= "Type a name and check that it is free.",
nameAvailable= "Nobody has that name yet.",
nameNotAvailable= "You can't have that name.",
}
