/*
 * Gives four screen updates empty bodies, so calling them changes nothing.
 */
#include "hud/screens/navigator.h"
namespace vastel {
void hud::updateWarningAll(Screen&) {}
void hud::updateNoticeAll(Screen&) {}
void hud::updateNoticeTexts(Screen&) {}
void hud::updateDiseaseAll(Screen&) {}
}  // namespace vastel
