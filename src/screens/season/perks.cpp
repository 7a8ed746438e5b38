/*
 * Draws a path of perks with a panel for the chosen one, and sells them. One struct serves both
 * feasts, which differ in the data at the end and in a few branches on `isHalloween`. `update` is
 * the centre: it reads the track from the season, settles which perk is chosen, and passes it to
 * `drawTrack`, `showHalos` and `describe`. A tap on an icon or a purchase goes through `select`,
 * which changes the remembered choice and calls `update` again. The screen also remembers how many
 * perks were taken, so that the path is rebuilt only when that number changes.
 */
#include <algorithm>
#include <cmath>
#include <numbers>

#include "base/geometry.h"
#include "base/text.h"
#include "rules/level/perk.h"
#include "screens/season/twin.h"

// "halloween_perk" and "new_year_perk": a path of perks that are bought one after another. They remember the
// `selected` one by its id.
namespace vastel {

namespace {

using namespace season_frame;

// Both coordinates are shares of the screen, x of its width and y of its height, and the entries
// count from 1.
engine::Point placeOf(const SeasonPerkData& perk) {
  return {perk.entry["pos"][1].number() * SWK, perk.entry["pos"][2].number() * SHK};
}

// The sign of a perk on its medal, at half its brightness while it isn't his.
void addMedal(const Widget& parent, const Value& perk, double size, bool isBright) {
  const double light = isBright ? 1 : 0.5;
  // A perk without a colour of its own counts as white. Each channel is multiplied by the light,
  // so 0.8 becomes 0.4 on a perk not yet taken and the hue stays.
  const engine::Colour own = (perk["perkColor"] ? Paint(perk["perkColor"]) : Paint("white")).colour();
  if (perk["miniImage"])
    obj::create({.parent = parent, .image = perk["miniImage"], .width = 1.5 * size, .color = light});
  obj::create({.parent = parent,
               .image = perk["icon"],
               .width = 0.9 * size,
               .color = {own.red * light, own.green * light, own.blue * light}});
}

struct PerkScreen : TwinScreen {
  // The picture under the label of the buying button.
  Key plate;
  double iconSize = 0;  // in SWK
  Paint chosenColour, otherColour;
  // The flames or the snow around an icon.
  struct Halo {
    const char* texture;
    double size;  // in icons
  } lastHalo, chosenHalo;
  // Laid together with a halo's texture in `addHalo`, to give the moving picture its round shape.
  const char* haloMask;
  double haloTime = 0;

  double baseSize() const { return iconSize * SWK; }

  Widget addHalo(const Widget& parent, Key name, const Halo& halo, double size) const {
    // For Halloween's last perk this gives 1.6 * 2.2 = 3.52 times its enlarged icon.
    const double side = 1.6 * halo.size * size;  // the rim of its mask is dark
    WidgetDescriptor look = snow({}, {.id = name, .parent = parent, .width = side, .height = side});
    look.composite = Value::list({haloMask, halo.texture});
    const Widget made = obj::create(look);
    flow(made, haloTime);
    return made;
  }

  // The line is centred between the two perks and shortened by 0.3 of an icon, so it stops 0.15
  // short of each centre. The angle is turned from radians into degrees.
  void drawLine(const Widget& path, engine::Point from, engine::Point to, bool isOpen) const {
    obj::create({.parent = path,
                 .image = "perk_connector",
                 .width = geometry2::getDistance(from.x, from.y, to.x, to.y) - 0.3 * baseSize(),
                 .height = 0.12 * baseSize(),
                 .x = (from.x + to.x) / 2,
                 .y = (from.y + to.y) / 2,
                 .rotation = std::atan2(to.y - from.y, to.x - from.x) * 180 / std::numbers::pi,
                 .color = isOpen ? 1 : 0.5});
  }

  void drawIcon(const Widget& icons, const SeasonPerkData& perk, double size, bool isTaken) const {
    const engine::Point at = placeOf(perk);
    // The button's face is an invisible square somewhat larger than the icon, which widens the
    // area for a tap. At alpha 0 it gets touches only because `isHitTestable` is set. The action
    // keeps a copy of the id, since the list of perks is gone by the time of a tap.
    const Widget icon = main::button->create(
        {.id = button("perk" + std::to_string(perk.num)),
         .parent = icons,
         .obj = {{.width = 1.3 * size, .height = 1.3 * size, .alpha = 0, .tap = true, .isHitTestable = true}},
         .x = at.x,
         .y = at.y,
         .anchorChildren = Choice::no,
         .action = [this, perkId = perk.id] { select(perkId); }});
    addMedal(icon, perk.obj, size, isTaken);
    if (!perk.isCurrent) return;
    if (isHalloween())
      obj::create({.parent = icon, .image = "circle128", .width = 1.5 * baseSize(), .color = {1, 0, 0}});
    obj::create({.id = "badge",
                 .parent = icon,
                 .image = "notice_number_3",
                 .width = 0.3 * size,
                 .x = 0.48 * size,
                 .y = -0.48 * size});
  }

  // Only when he has come further along it.
  void drawTrack(Screen& built, const std::vector<SeasonPerkData>& track, int taken) const {
    if (built("taken") == Value(taken)) return;
    built.remember("taken", taken);
    const auto renew = [&](Key holder) {
      const Widget old = built[holder].find("drawn");
      // The buttons inside are taken out of the registry before their widget goes, because
      // `drawIcon` creates them again under the same ids.
      if (old) main::button->removeIn(*old.display()), old.remove();
      return obj::create({.id = "drawn", .parent = built[holder], .group = true});
    };
    const Widget path = renew("path"), icons = renew("icons");
    for (int at = 0; at < std::ssize(track); ++at) {
      // With two perks taken, the first two icons are bright, and so are the lines to the second
      // and third. The way to the perk now on offer is therefore lit while its icon is still dim.
      if (at > 0) drawLine(path, placeOf(track[at - 1]), placeOf(track[at]), at <= taken);
      drawIcon(icons, track[at], (at + 1 == std::ssize(track) ? 1.2 : 1) * baseSize(), at < taken);
    }
  }

  // The last perk has a halo of its own; another wanders with the choice.
  void showHalos(const Widget& halos, const SeasonPerkData& last, const SeasonPerkData& chosen) const {
    const auto put = [](const Widget& halo, const SeasonPerkData& perk, const Paint& colour) {
      halo.position({.x = placeOf(perk).x, .y = placeOf(perk).y});
      halo.setFillColor(colour);
    };
    const bool isLast = chosen.id == last.id;
    // Made once, then only placed and coloured anew. Its size follows the last icon, which
    // `drawTrack` draws 1.2 times as large.
    put(halos.find("last") ? halos["last"] : addHalo(halos, "last", lastHalo, 1.2 * baseSize()), last,
        isLast ? chosenColour : otherColour);
    put(halos["glow"], chosen, chosenColour);
    // When the last perk is the chosen one, its own halo already shows the choice by its colour,
    // so the wandering one is removed. It is made again at the next choice of another perk.
    if (isLast) return halos.find("chosen").remove();
    put(halos.find("chosen") ? halos["chosen"] : addHalo(halos, "chosen", chosenHalo, baseSize()), chosen,
        chosenColour);
  }

  void describe(const Widget& info, const SeasonPerkData& perk) const {
    info["name"].setText(perk.obj["name"] ? perk.obj["name"] : Value(perk.id));
    info["text"].setText(main::perk->getDescription({.obj = perk.obj}).text);
    // The old medal goes first, or each choice would lay another on top of it.
    info.find("medal").remove();
    addMedal(obj::create({.id = "medal", .parent = info, .group = true, .y = -0.25 * SHK}), perk.obj,
             baseSize(), true);
    // Only the first price is shown: entry 1 names the currency, entry 2 the amount.
    const Value& price = perk.entry["needEventCurrency"][1];
    const Widget buy = info["buy"];
    buy["text"].setText(price[2].str());
    if (price) buy["money"].setImage(price[1]);
    // Only the perk next in line can be bought; "open" appears as well once the season's check
    // lets it be taken.
    buy->isVisible = perk.isCurrent;
    info["open"]->isVisible = perk.isCurrent && season().checkTakePerk(perk.id);
  }

  void update(Screen& built) const {
    if (!season()) return;
    updatePurses();
    const std::vector<SeasonPerkData> track = season().getPerkDataList();
    const Widget info = built[button("perk_info")];
    info->isVisible = built["halos"]->isVisible = !track.empty();
    if (track.empty()) return;
    // When no perk is current, this is the end of the list. Its distance from the start is then
    // the full length, so `drawTrack` takes the whole path as bought.
    const auto current =
        std::find_if(track.begin(), track.end(), [](const auto& perk) { return perk.isCurrent; });
    auto chosen = std::find_if(track.begin(), track.end(),
                               [&](const auto& perk) { return built("selected") == Value(perk.id); });
    // Without a valid choice the current perk is chosen, or the last one if none is current: with
    // five perks all taken, the one at index 4. The track isn't empty here, so stepping back from
    // the end is allowed.
    if (chosen == track.end()) chosen = std::min(current, track.end() - 1);
    // Stored again so that `buy` finds the perk that is really displayed, even where nobody has
    // tapped an icon.
    built.remember("selected", chosen->id);
    drawTrack(built, track, static_cast<int>(current - track.begin()));
    showHalos(built["halos"], track.back(), *chosen);
    describe(info, *chosen);
  }

  void select(const Value& perkId) const {
    if (!screen()) return;
    screen()->remember("selected", perkId);
    update(*screen());
  }

  void buy() const {
    const Value perkId = (*screen())("selected");
    if (!perkId) return;
    // A refusal is announced only if it comes with a reason.
    if (const Access access = season().checkTakePerk(perkId); !access) {
      if (!access.reason.empty()) main::animation->warn(access.reason);
    } else if (season().takePerk(perkId)) {
      // Clearing the choice lets `update` fall back to the perk that is current after the
      // purchase.
      select({});
    }
  }

  WidgetDescriptor infoPanel() const {
    const double u = SHK;
    WidgetList face = labelled(plate, "", 0.32 * u, 0.095 * u);
    // The label is the last part at this point, so it must be shifted before the coin is added
    // behind it. The coin's picture is only a start; `describe` sets the one from the price.
    face.back().x = 0.035 * u;
    face.push_back({.id = "money", .image = purses.front().currencyId, .width = 0.07 * u, .x = -0.07 * u});
    main::button->init({.id = button("perk_info_buy"), .obj = face, .action = [this] { buy(); }});
    // The pane is 0.46 of SHK wide, so its right edge keeps 0.025 from the edge of the screen.
    return panel(
        button("perk_info"), SWK / 2 - 0.255 * u, 0,
        {pane(0.46 * u, 0.73 * u),
         {.id = "name",
          .text = "",
          .y = -0.11 * u,
          .color = "new_year_gold",
          .fontSize = 0.046 * u,
          .widthMax = 0.41 * u},
         {.id = "text",
          .text = "",
          .width = 0.4 * u,
          .top = -0.06 * u,
          .color = "beige",
          .fontSize = 0.034 * u,
          .align = "center",
          .heightMax = 0.23 * u},
         {.id = "open", .text = tr("events.open"), .y = 0.205 * u, .color = "exp", .fontSize = 0.036 * u},
         {.id = "buy", .button = button("perk_info_buy"), .y = 0.285 * u}});
  }

  // The New Year's leads to the tree, Halloween's back to the armour, which lies below.
  WidgetDescriptor wayBack() const {
    if (!isHalloween()) return wayToBoard("go_back", true);
    const Key way = button("contracts");
    defineWay({way, id, sister("level"), "halloween_button3", "icon_demon", tr("demonization")});
    // `defineWay` registers the usual button. Its definition is copied, given an action that
    // merely closes this screen, and registered again under the same id.
    ButtonDefinition changed = *main::button->getTable(way);
    changed.action = [this] { main::interface->close(id); };
    main::button->init(std::move(changed));
    return wayCorner(way, false);
  }

  void init() const {
    // The list runs from back to front: the halos lie over the lines but under the icons. "path"
    // and "icons" start empty and are filled by `drawTrack`.
    ScreenDefinition made =
        define({fog(),
                {.width = 1.4 * SW, .height = SH, .color = "black", .alpha = 0.3},
                {.id = "path", .group = true},
                panel("halos", 0, 0,
                      {{.id = "glow", .image = "star1", .width = 3 * baseSize(), .blendMode = "add"}}),
                {.id = "icons", .group = true},
                infoPanel(),
                wayBack()},
               toShop());
    made.update = made.updateAfterOpen = [this](Screen& built) { update(built); };
    // The level screen is updated on the way out, as perks may have been bought meanwhile.
    made.close = [this] {
      screens().remove(id);
      main::interface->update(sister("level"));
    };
    screens().init(std::move(made));
  }
};

// The order counts: the first purse gives the buying button its initial picture.
constexpr Purse kNewYearPerkPurses[] = {{"cookie", "ny_cookie"}, {"balls", "ny_balls"}};

const ScreenModule module("season/perks", [] {
  // Static because the registered handlers keep `this`; a local array would leave them pointing at
  // objects that no longer exist.
  static const PerkScreen all[] = {
      {{"halloween_perk", "halloween", "hperk_", "background1", kHalloweenPurses},
       "halloween_button1",
       0.072,
       {1, 0, 0},
       {0.25, 0, 0.5},
       {"image/texture/fire.jpg", 2.2},
       {"image/texture/fire.jpg", 2.1},
       "image/interface/light/fire_light2.jpg",
       2000},
      {{"new_year_perk", "new_year", "nyperk_", "ny_background3", kNewYearPerkPurses},
       "ny_button1",
       0.067,
       "gold",
       "cyan",
       {"image/texture/snow_texture4.png", 2},
       {"image/texture/snow_texture2.png", 1.9},
       "image/character/fire_mask.jpg",
       5000}};
  for (const PerkScreen& screen : all) screen.init();
});

}  // namespace

}  // namespace vastel
