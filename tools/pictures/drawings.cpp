#include "drawings.h"

#include <stdexcept>
#include <string>

#include "emblem.h"
#include "scene.h"

namespace pictures {
namespace {

const struct {
  std::string_view name;
  Draw draw;
} kDrawings[] = {
    {"object", drawObject},
    {"sign", drawSign},
    {"scene", drawScene},
    {"room", drawRoom},
};

}  // namespace

Draw drawing(std::string_view name) {
  for (const auto& one : kDrawings)
    if (one.name == name) return one.draw;
  throw std::runtime_error("there is no way of drawing named \"" + std::string(name) + "\"");
}

}  // namespace pictures
