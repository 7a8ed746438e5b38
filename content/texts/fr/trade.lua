return {
	laboratory= "Laboratoire",
	iAmHealthy= "Tu n'as pas une égratignure.",
}
