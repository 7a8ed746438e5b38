/*
 * Lets the player choose one of the offered perks from a row of banners and spend points on it.
 * Opening hangs a banner for an offer that has none yet and then runs updateBanners, which raises
 * the chosen banner and lowers the former one. A tap on a banner just records its id in the
 * screen's state and runs the same update; the purchase waits for the confirm button, which reads
 * that id. A refresh, or a purchase that leaves points over, goes through reopen and hangs the row
 * anew. With no points left, the perk list opens instead.
 */
#include <map>

#include "base/text.h"
#include "engine/transition.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "screens/shop/looks.h"
#include "services/sound/sound.h"
#include "ui/screen.h"

// "perk_selection": the perks on offer hang from a beam as banners, and the player takes one, pays for
// others, or puts it off. Opened with `isClearAll` it hangs them anew, with `isNoStartSound` in silence.
namespace vastel {

namespace {

using engine::Property;

constexpr Key kScreen = "perk_selection";
constexpr double kDrop = 800, kDropApart = 50, kLift = 360, kLight = 210, kWave = 16000;  // milliseconds

// The banners are keyed by perk id, so an offer already shown is not hung twice. perkIdOld lags
// one update behind perkId, which is how updateBanners finds the banners that have to move.
struct Banners {
  std::map<Key, Widget> hanging;
  Key perkId, perkIdOld;  // the chosen one, now and at the last update
};

double bannerWidth() { return 0.19 * SWK; }
double bannerHeight() { return 0.75 * SHK; }
double textWidth() { return 0.8 * bannerWidth(); }
double restingY() { return 0.01 * SHK; }
// Comes to -0.21 * SHK from the banner's middle. The name, the divider and the printed texts are
// placed from here, so they move with the medal.
double medalY() { return 0.165 * SHK - bannerHeight() / 2; }

void reopen(bool isSilent) {
  // The row is cleared in both cases, which also drops the old choice; the caller decides about
  // the opening sound alone.
  main::interface->open(kScreen, Value::record({{"isClearAll", true}, {"isNoStartSound", isSilent}}));
}

// --- Banners ---

void choose(const Event& event) {
  Screen* screen = screens().screen(kScreen);
  // hangBanner put the id on the banner. perkIdOld is left as it is, because the update below
  // needs it to lower the former choice.
  screen->state<Banners>().perkId = event.button()("perkId");
  screen->update({});
}

void defineBanner() {
  const double width = bannerWidth(), height = bannerHeight();
  // The rope ends 0.035 * SHK below the banner's upper edge and reaches 0.265 * SHK above it. On a
  // resting banner that is up to -0.63 * SHK, well past the beam at -0.41 * SHK.
  const auto rope = [&](double x) {
    return WidgetDescriptor{.image = "banner_rope",
                            .width = 0.02 * SHK,
                            .height = 0.3 * SHK,
                            .x = x,
                            .bottom = 0.035 * SHK - height / 2};
  };
  // The light is there from the start but transparent, until markChosen fades it in. The cloth
  // gets its contents in hangBanner.
  main::button->initTemplate({.id = "perk_flag",
                              .notGlobal = true,
                              .obj = {{.id = "cloth", .width = width, .height = height, .tap = true},
                                      {.id = "light",
                                       .image = "banner_light",
                                       .width = 1.3 * width,
                                       .height = 0.93 * height,
                                       .top = 0.025 * SHK - height / 2,
                                       .flipY = true,
                                       .alpha = 0,
                                       .blendMode = "add"},
                                      {.id = "medal", .width = 0.25 * SHK, .y = medalY()},
                                      {.id = "icon", .width = 0.1 * SHK, .y = medalY() - 0.01 * SHK},
                                      {.id = "name",
                                       .text = "",
                                       .width = 0.86 * width,
                                       .y = medalY() + 0.16 * SHK,
                                       .color = "beige",
                                       .fontSize = 0.035 * SHK},
                                      rope(-0.36 * width),
                                      rope(0.36 * width)},
                              .action = choose,
                              .soundId = "skill_change"});
}

// What waves: the cloth with the effects, and at its foot what the perk says of itself.
WidgetList printedCloth(const Value& perk, std::string effects) {
  // Upper end of the printed part. The effects reach at most 0.195 * SHK below it, and the perk's
  // own text begins no higher than 0.1975 * SHK below it, so the two do not meet.
  const double top = medalY() + 0.215 * SHK;
  // Lines are short here; a mark tells where each of several effects begins.
  if (effects.find('\n') != std::string::npos) effects = "• " + replaceAll(effects, "\n", "\n• ");
  WidgetList cloth = {
      {.image = "banner", .width = bannerWidth(), .height = bannerHeight(), .color = perk["flagColor"]},
      {.image = "divider_horizontal",
       .width = textWidth(),
       .height = 0.0035 * SHK,
       .y = top - 0.008 * SHK,
       .color = "beige"},
      {.text = effects,
       .width = textWidth(),
       .top = top + 0.005 * SHK,
       .color = "beige",
       .fontSize = 0.027 * SHK,
       .heightMax = 0.19 * SHK}};
  if (!perk["isTextEffect"])
    cloth.push_back({.text = perk["text"],
                     .width = textWidth(),
                     .y = top + 0.245 * SHK,
                     .color = "beige",
                     .alpha = 0.7,
                     .fontSize = 0.023 * SHK,
                     .heightMax = 0.095 * SHK});
  return cloth;
}

Widget hangBanner(Screen& screen, const PerkOffer& offer, int place, int count) {
  const Value& perk = main::perk->get(offer.id);
  const PerkDescription about = main::perk->getDescription({.obj = perk, .level = offer.level});
  const Widget banner =
      main::button->create({.templateId = "perk_flag",
                            .parent = screen["banners"],
                            .obj = {{.id = "cloth", .snapshotObjects = printedCloth(perk, about.text)},
                                    {.id = "medal", .image = perk["image"]},
                                    {.id = "icon", .image = perk["icon"], .color = perk["perkColor"]},
                                    {.id = "name", .text = about.nameLevel}},
                            .anchorChildren = Choice::no});
  banner.remember("perkId", offer.id);
  // A long name wraps and grows in height. Its middle is just 0.047 * SHK above the divider, so a
  // high one is drawn at three quarters of its size.
  if (const Widget name = banner["name"]; name.getHeight() > 0.075 * SHK) name->xScale = name->yScale = 0.75;

  // The wave is a transition on the cloth's own display object, separate from the one that moves
  // the whole banner.
  banner["cloth"].setFilter("filter.custom.bannerWave");
  engine::transit(*banner["cloth"].display(), {{"time_shift", 6.28}}, {.time = kWave, .iterations = 0});
  // Places count from 1, and the row is centred on 0: three offers hang at -1, 0 and 1 times the
  // step of 0.195 * SWK.
  banner->x = (place - (count + 1) / 2.0) * (bannerWidth() + 0.005 * SWK);
  // Starts with its lower edge at the top of the screen, so nothing shows before the drop. The
  // first banner sets off after 50 milliseconds, the third after 150, and that one comes to rest
  // at 950.
  banner->y = -(SH + bannerHeight()) / 2;
  engine::transit(*banner.display(), {{Property::y, restingY()}},
                  {.time = kDrop, .delay = kDropApart * place, .easing = engine::Easing::outCirc});
  return banner;
}

void markChosen(const Widget& banner, bool isChosen) {
  if (!banner) return;
  // The drop or an earlier lift may still be changing y, and two transitions would pull against
  // each other.
  engine::cancelTransitions(*banner.display());
  // A chosen banner comes to rest at -0.015 * SHK, the others at 0.01 * SHK.
  engine::transit(*banner.display(), {{Property::y, restingY() - (isChosen ? 0.025 * SHK : 0)}},
                  {.time = kLift, .easing = engine::Easing::outQuad});
  engine::transit(*banner["light"].display(), {{Property::alpha, isChosen ? 0.55 : 0}}, {.time = kLight});
}

void updateBanners(Screen& screen) {
  Banners& banners = screen.state<Banners>();
  for (const auto& [id, banner] : banners.hanging) {
    // True for a banner that has just become the chosen one or ceased to be it. Going from one
    // perk to another moves two banners; a second tap on the same perk moves none.
    if ((id == banners.perkId) != (id == banners.perkIdOld)) markChosen(banner, id == banners.perkId);
    // A snapshot keeps the picture it has drawn, so it is told here to draw itself again.
    banner["cloth"].as<engine::Snapshot>()->invalidate();
  }
  // Has to follow the loop, which still compares with the previous choice.
  banners.perkIdOld = banners.perkId;
  // This changes the look alone; a press without a choice is ignored in confirmChoice.
  screen["confirm"]->alpha = banners.perkId.isNone() ? 0.5 : 1;
}

void openSelection(Screen& screen, const Parameters& parameters) {
  Banners& banners = screen.state<Banners>();
  // Resetting the state forgets the choice together with the banners. Without this parameter both
  // stay, and the loop below adds just the offers that are missing.
  if (parameters["isClearAll"]) {
    for (const auto& [id, banner] : banners.hanging) banner.remove();
    banners = {};
  }
  const double points = main::level->getHeroValue("pointPerk");
  // Two points add [2] to the title; a single point adds no number.
  screen["title"].setText(tr("newPerkAvailable") + (points > 1 ? "[" + Value(points).str() + "]" : ""));
  const std::vector<PerkOffer> offers = main::level->getPerkListForLevel();
  int place = 0;
  for (const PerkOffer& offer : offers) {
    // Counts the offers that already hang as well, so that a new banner gets the place of its
    // offer in the row.
    ++place;
    if (!banners.hanging.contains(offer.id))
      banners.hanging[offer.id] = hangBanner(screen, offer, place, static_cast<int>(offers.size()));
  }
  // Also sets the look of the confirm button, which is pale after a reset because nothing is
  // chosen.
  updateBanners(screen);
  if (!parameters["isNoStartSound"]) main::sound->run(Value::record({{"id", "new_skill"}}));
}

// --- Buttons ---

void confirmChoice() {
  // Without a chosen id no perk is found, and the press does nothing.
  const Value perk = main::perk->getAll()[screens().screen(kScreen)->state<Banners>().perkId];
  if (!perk) return;
  if (main::perk->buy(perk)) main::sound->run(Value::record({{"id", "skill_approve"}}));
  // More points mean another choice. The row is hung anew in silence, as the purchase has a sound
  // of its own.
  if (main::level->getHeroValue("pointPerk") > 0) return reopen(true);
  main::interface->close(kScreen);
  screens().openCategory("perk_list", "character");
}

void askToRefresh() {
  // The conditions are checked before the question is asked; the function passed along closes this
  // screen.
  if (!main::perk->checkActionEvent("refresh"))
    return shop_looks::tellRefusal("", [] { main::interface->close(kScreen); });
  const auto refresh = [] {
    // The row is replaced if the refresh went through, this time with the opening sound. Otherwise
    // the banners and the choice stay as they are.
    if (main::perk->runActionEvent("refresh")) reopen(false);
  };
  main::interface->ask({.title = tr("perks"), .text = tr("confirmRefreshPerks"), .onConfirm = refresh});
}

// The word, the cap and the price stand in the middle together.
void showPrice(Widget button) {
  const Widget word = button["text"], cap = button["icon"], price = button["price"];
  const double gap = 0.012 * SHK;
  // Set before anything is placed, because the sum of the widths below includes it.
  price.setText(main::perk->getActionCost("refresh"));
  // With widths of 0.1, 0.05 and 0.03 * SHK the whole takes 0.198 * SHK: the word starts at
  // -0.099, the cap at 0.013 and the price at 0.069, which ends at 0.099. The order matters, as
  // cap and price start from the right edge of the one before.
  word.position({.left = -(word.getWidth() + cap.getWidth() + price.getWidth() + 1.5 * gap) / 2});
  cap.position({.left = word.getRight() + gap});
  price.position({.left = cap.getRight() + gap / 2});
}

void defineButtons() {
  const double width = 0.22 * SWK, height = 0.08 * SHK, size = 0.042 * SHK;
  const WidgetDescriptor brown{
      .defaultFile = "caption_brown", .overFile = "caption_yellow", .width = width, .height = height};
  // showPrice finds the word by the id given here.
  const auto word = [&](const std::string& text, const Paint& colour) {
    return WidgetDescriptor{
        .id = "text", .text = text, .color = colour, .fontSize = size, .widthMax = 0.9 * width};
  };
  main::button->init(
      {.id = "perk_selection_confirm",
       .obj = {{.defaultFile = "caption_green", .width = width, .height = height, .overColor = 0.75},
               word(tr("confirm"), "black")},
       .action = confirmChoice});
  main::button->init({.id = "perk_selection_refresh",
                      .obj = {brown,
                              word(tr("refresh"), "beige"),
                              {.id = "icon", .image = "caps1", .width = 0.05 * SHK},
                              {.id = "price", .text = "", .color = "beige", .fontSize = size}},
                      .action = askToRefresh,
                      .create = showPrice});
  main::button->init({.id = "perk_selection_close", .obj = {brown, word(tr("delay"), "beige")}, .action = [] {
                        main::interface->close(kScreen);
                      }});
}

void defineSelection() {
  const double beam = -0.41 * SHK, buttonY = 0.435 * SHK;
  // The banners come first in the list, so the wood and the metal border lie over the upper ends
  // of the ropes. The wood ends 0.015 * SHK below the beam's middle, where the border, 0.05 * SHK
  // high, covers its edge. Removing the screen after closing makes the next opening start without
  // banners or a choice.
  screens().init(
      {.id = kScreen,
       .layer = "ui_top",
       .color = "black",
       .alpha = 0.9,
       .block = true,
       .obj = {{.id = "banners", .group = true},
               {.width = SW,
                .height = SH / 2 + beam + 0.015 * SHK,
                .top = -SH / 2,
                .color = 0.45,
                .texture = "bg_wood"},
               {.metalBorderType = 1, .width = 1.06 * SW, .height = 0.05 * SHK, .y = beam},
               {.id = "title", .text = "", .y = beam - 0.05 * SHK, .color = "beige", .fontSize = 0.052 * SHK},
               {.button = "perk_selection_refresh", .x = -0.3 * SWK, .y = buttonY},
               {.id = "confirm", .button = "perk_selection_confirm", .y = buttonY},
               {.id = "buttonClose", .button = "perk_selection_close", .x = 0.3 * SWK, .y = buttonY}},
       .takes = {"isClearAll", "isNoStartSound"},
       .update = updateBanners,
       .updateAfterOpen = openSelection,
       .updateAfterClose = [] { main::interface->remove(kScreen); }});
}

const ScreenModule module("perk/perk_selection", [] {
  defineBanner();
  defineButtons();
  defineSelection();
});

}  // namespace

}  // namespace vastel
