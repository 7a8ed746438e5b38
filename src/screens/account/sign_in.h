#pragma once

#include "ui/widget.h"

namespace vastel {

// The menus' button in the top left corner that signs in to the store, and its showing only while nobody is.
WidgetDescriptor signInButton(const char* id);
void showSignIn(const Widget& button);

}  // namespace vastel
