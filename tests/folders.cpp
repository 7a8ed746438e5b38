/*
 * Hands out two paths that the build sets through macros.
 */
#include "folders.h"

std::string projectFolder() { return PROJECT; }
std::string resourcesFolder() { return RESOURCES; }
