#pragma once

#include "ui/button.h"

namespace vastel {

// The dial that shows the dose ("radValue") and what an hour adds to it ("radPlus"), without an id.
ButtonDefinition radiationPanel(double width, double height);

}  // namespace vastel
