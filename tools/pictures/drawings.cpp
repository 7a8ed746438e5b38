/*
 * Finds the function that draws a recipe by the name the recipe gives. drawing() searches one
 * constant table and hands back the function without calling it, so the caller decides when to
 * draw and nothing is kept between calls.
 */
#include "drawings.h"

#include <stdexcept>
#include <string>

#include "beast.h"
#include "effects.h"
#include "emblem.h"
#include "fall.h"
#include "festive.h"
#include "figure.h"
#include "film.h"
#include "frames.h"
#include "grounds.h"
#include "lights.h"
#include "model.h"
#include "plate.h"
#include "portrait.h"
#include "scene.h"
#include "site.h"
#include "sketch_map.h"
#include "special.h"
#include "strokes.h"
#include "terrain.h"
#include "travel.h"

namespace pictures {
namespace {

// All functions here take a recipe and return a finished picture, so they fit one pointer type. A
// new way of drawing needs its header above and a row here. If a name stood here twice, the
// earlier row would win.
const struct {
  std::string_view name;
  Draw draw;
} kDrawings[] = {
    {"object", drawObject},     {"sign", drawSign},
    {"plate", drawPlate},       {"texture", drawTexture},
    {"edge", drawEdge},         {"corner", drawCorner},
    {"slider", drawSlider},     {"fall", drawFall},
    {"light", drawLight},       {"shade", drawShade},
    {"hole", drawHole},         {"mask", drawMask},
    {"flag", drawFlag},         {"logo", drawLogo},
    {"bar", drawBar},           {"divider", drawDivider},
    {"banner", drawBanner},     {"rope", drawRope},
    {"toys", drawToys},         {"garland", drawGarland},
    {"branch", drawBranch},     {"festive", drawFestive},
    {"wheel", drawWheel},       {"wall", drawWall},
    {"glass", drawGlass},       {"model", drawModel},
    {"road", drawRoad},         {"site", drawSite},
    {"cell", drawCellBorder},   {"town", drawTown},
    {"spinner", drawSpinner},   {"walk", drawWalk},
    {"vehicle", drawVehicle},   {"figure", drawFigure},
    {"portrait", drawPortrait}, {"hostess", drawHostess},
    {"chart", drawChart},       {"effect", drawEffect},
    {"scene", drawScene},       {"day", drawDay},
    {"terrain", drawTerrain},   {"stroke", drawStroke},
    {"beast", drawBeast},       {"sketch_map", drawSketchMap},
    {"film", drawFilm},
};

}  // namespace

// The name must match exactly, capitals included. An unknown one throws, so a caller need not
// check for null.
Draw drawing(std::string_view name) {
  for (const auto& one : kDrawings)
    if (one.name == name) return one.draw;
  // The name is copied into a string because a string_view cannot be joined with + here.
  throw std::runtime_error("there is no way of drawing named \"" + std::string(name) + "\"");
}

}  // namespace pictures
