#pragma once

#include <string>

// Where this checkout lies, and what the game ships in this build.
std::string projectFolder();
std::string resourcesFolder();
