return {
uploadComplete= "Cloud",
successfulUpload= "Your save is in the cloud now.",
successfulLoadData= "The saves from the cloud are on this device now.",
promocodeNeedsGame= "Start a game first: there is nobody to hand the gift to.",
signInWith= {vk= "Sign in with VK", gg= "Sign in with Google"},
}
