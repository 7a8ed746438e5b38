/*
 * Holds a table that ties the id of an effect to its kernel, its numbered parameters and two
 * flags, and hands the rows to the engine. A start action calls defineEffects, which skips ids the
 * engine already knows. Other code then picks an effect by its id and sets parameters by name, so
 * both are a contract with callers such as frames.cpp and must change together with them.
 */
#include "ui/effects/effects.h"

#include "base/start_action.h"
#include "engine/fill.h"
#include "kernels.h"

namespace vastel {
namespace {

using engine::EffectInfo;
using engine::EffectSlot;

// A slot is its place, its name and a starting value, with a fourth number where it spans several
// places: "center" of radialWipeCustom starts at 0 and spans 2, so "progress" follows at 2. Places
// may have gaps, as in circleBorder, which begins at 1. These lists have to stand above kEffects,
// since globals of one source file are initialised from top to bottom and the table is built from
// them.
const std::vector<EffectSlot> kFrame = {
    {0, "duplicate", 1}, {1, "borderX", 0.1}, {2, "borderY", 0.1}, {3, "ratio", 1}};
// Shared by ceils and borderlessCeils, so a change here reaches both kernels.
const std::vector<EffectSlot> kCells = {{0, "xNum", 7}, {1, "yNum", 7}, {2, "alpha", 0.5}};
// Shared by the three city_cover effects; city itself has its own slots, where "borderSize" also
// sits at place 1.
const std::vector<EffectSlot> kCity = {{0, "pixel", 256}, {1, "borderSize", 1}, {2, "progress", 0}};
const std::vector<EffectSlot> kColour = {{0, "r", 0}, {1, "g", 0}, {2, "b", 0}};
// Names for the last two flags of a row. They go by position, so a row that only wants !kIsTinted
// must still write !kReadsSecond before it, as locGraySmall does. The prefix of an id does not
// settle the first flag: the "composite." rows all read a second picture, but so do mapTile,
// mapTileLight, mask2, waterMask and edgeMask among the "filter." ones.
constexpr bool kReadsSecond = true, kIsTinted = true;

// In the order in which a player meets them: the map, its places, masks and frames, the interface, particles.
const EffectInfo kEffects[] = {
    {"filter.custom.mapTile",
     kernels::mapTile,
     {{0, "x", 0}, {1, "y", 0}, {2, "zoom", 1}, {3, "relief", 0.95}},
     kReadsSecond},
    {"filter.custom.mapTileLight", kernels::mapTileLight, {{2, "zoom", 1}}, kReadsSecond},

    {"filter.custom.locGraySmall", kernels::locGraySmall, {}, !kReadsSecond, !kIsTinted},
    {"filter.custom.locGrayMedium",
     kernels::locGrayMedium,
     {{0, "state", 0}, {1, "w", 0}, {2, "h1", 0}, {3, "h2", 0}}},
    {"composite.custom.locGrayBig", kernels::locGrayBig, {{0, "data", 0, 9}}, kReadsSecond},
    {"filter.custom.winterLocation", kernels::winterLocation, {}},
    {"filter.custom.snowCover", kernels::snowCover, {}},
    {"filter.custom.city", kernels::city, {{0, "textureSize", 1}, {1, "borderSize", 1}}},
    {"filter.custom.townGround", kernels::townGround, {{0, "textureSize", 1}}},
    {"filter.custom.city_cover", kernels::city_cover, kCity},
    {"filter.custom.city_cover2", kernels::city_cover2, kCity},
    {"composite.custom.city_cover3", kernels::city_cover3, kCity, kReadsSecond},

    {"composite.custom.mask", kernels::mask, {}, kReadsSecond, !kIsTinted},
    {"filter.custom.mask2", kernels::mask2, {{0, "duplicate", 1}}, kReadsSecond},
    {"filter.custom.waterMask", kernels::waterMask, {{0, "duplicate", 1}}, kReadsSecond, !kIsTinted},
    {"filter.custom.edgeMask", kernels::edgeMask, {{0, "duplicate", 32}}, kReadsSecond, !kIsTinted},
    {"composite.custom.maskwipe", kernels::maskwipe, {{0, "progress", 0}}, kReadsSecond},
    {"composite.custom.newYearToy", kernels::newYearToy, {{0, "last", 0}}, kReadsSecond},
    {"composite.custom.paperBorder", kernels::paperBorder, kFrame, kReadsSecond, !kIsTinted},
    {"composite.custom.paperBorderBlack", kernels::paperBorderBlack, kFrame, kReadsSecond, !kIsTinted},
    {"composite.custom.solidBorderFilter",
     kernels::solidBorderFilter,
     {{0, "duplicate", 1}, {1, "bgToBorderRatio", 0.1}, {2, "borderWidth", 0.1}, {3, "WHRatio", 1}},
     kReadsSecond,
     !kIsTinted},
    {"composite.custom.circleBorder",
     kernels::circleBorder,
     {{1, "innerBorder", 0.9}, {2, "outerBorder", 1}, {3, "angle", 90}},
     kReadsSecond,
     !kIsTinted},
    {"filter.custom.ceils", kernels::ceils, kCells},
    {"filter.custom.borderlessCeils", kernels::borderlessCeils, kCells},

    {"filter.custom.outline", kernels::outline, {{0, "r", 0.9}, {1, "g", 0.5}, {2, "b", 0.2}}},
    {"filter.custom.add", kernels::add, kColour},
    {"filter.custom.linewipe",
     kernels::linewipe,
     {{0, "lineRatio", 0}, {1, "lineNum", 0}, {2, "progress", 0}}},
    {"filter.custom.hologram",
     kernels::hologram,
     {{0, "stripeTime", 0}, {1, "stripeWidth", 0.125}, {2, "alpha", 1}}},
    {"filter.custom.bannerWave", kernels::bannerWave, {{0, "time_shift", 0}}, !kReadsSecond, !kIsTinted},
    {"filter.custom.wave", kernels::wave, {{0, "progress", 0}, {1, "frequency", 0.5}}},
    {"filter.custom.shopScreen", kernels::shopScreen, {{0, "x", 1}, {1, "y", 1}, {2, "z", 0}, {3, "w", 0}}},
    {"filter.custom.offer_light", kernels::offer_light, {{0, "progress", 0}, {1, "mult", 0}}},
    {"filter.custom.halfVerticalGrayImage", kernels::halfVerticalGrayImage, {{0, "state", 0}}},
    {"filter.custom.radialWipeCustom",
     kernels::radialWipeCustom,
     {{0, "center", 0.5, 2}, {2, "progress", 0}, {3, "direction", 1}, {4, "smoothness", 0}}},

    {"composite.custom.fire",
     kernels::fire,
     {{0, "progress", 0}, {1, "ratio", 1}, {2, "distort", 0}},
     kReadsSecond},
    {"composite.custom.snow", kernels::snow, {{0, "progress", 0}, {1, "ratio", 0}}, kReadsSecond},
    {"composite.custom.smoke", kernels::smoke, {{0, "progress", 0}, {1, "ratio", 0}}, kReadsSecond},
    {"filter.custom.cloud", kernels::cloud, {{0, "x", 0}, {1, "y", 0}, {2, "scale", 2}}},
    {"composite.custom.weatherFilter",
     kernels::weatherFilter,
     {{0, "scaleX", 1}, {1, "scaleY", 1}, {2, "progress1", 0}, {3, "progress2", 0}},
     kReadsSecond},
};

}  // namespace

// Once a process, however many games it plays: what is defined anew is compiled anew.
void defineEffects() {
  // The test by id makes a repeated call harmless. It also means that the first definition of an
  // id wins: a second row with the same id would be passed over without a word.
  for (const EffectInfo& effect : kEffects)
    if (!engine::findEffect(effect.id)) engine::defineEffect(effect);
}

// Stands below the table, so that kEffects is complete before this object exists. The StartPause
// goes unused because the loop runs through in one go.
static const StartAction defined("27%", "effects", [](StartPause) { defineEffects(); });

}  // namespace vastel
