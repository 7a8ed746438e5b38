#include "craft/craft.h"
