/*
 * Shows the treatments of a base's nurse as cards and carries out the one that is tapped. Opening
 * remembers the nurse's id, builds the strips and calls the refresh, which lays out the cards and
 * leaves on each the event record with its price. A tap reads that record back, checks it, runs it
 * and asks for an update, which goes through the refresh again, so prices and access follow the
 * treatment.
 */
#include "base/text.h"
#include "rules/bases/nurse.h"
#include "screens/bases/work_room.h"
#include "screens/items/panels.h"

// "npc_medic" {nurseObj, baseId}: the treatments side by side, each at what it costs now.
namespace vastel {

using namespace base_frame;
using namespace work_room;

namespace {

double cardWidth() { return 0.31 * offerWidth(); }
double cardHeight() { return 0.53 * SHK; }

Nurse nurseOf(const Screen& screen) { return Nurse(screen("nurseId"), baseOf(screen).id()); }

void heal(const Event& event) {
  const Widget card = event.button();
  Nurse nurse = nurseOf(*screens().screen("npc_medic"));
  const Value treatment = card("eventObj");  // at the price that the card shows
  // The general check comes before the nurse's own, and the second is skipped if the first
  // refuses, so the player gets at most one warning.
  if (!isGranted(Nurse::checkAccessEvent(treatment)) || !isGranted(nurse.checkCraftEvent(treatment))) return;
  nurse.runCraftEvent(treatment);
  main::interface->update("npc_medic");
}

Widget makeCard(const Screen& screen, const HealRow& row, Key currencyId) {
  // The template holds sizes and places under the same ids; a card adds just its picture and name.
  const Widget card =
      main::button->create({.templateId = "nm_item_heal",
                            .parent = screen.group,
                            .obj = {{.id = "image", .image = row.image}, {.id = "name", .text = row.name}}});
  card["healAction"]->name = "nm_heal:" + row.id.text();
  createBadge(card, {"price", getCurrencyIcon(currencyId), 0.5 * cardWidth(), 0, 0.21 * cardHeight()});
  return card;
}

void refresh(Screen& screen) {
  const Nurse nurse = nurseOf(screen);
  if (!nurse.record) return;
  updateStrips(screen);
  showCategory(screen, "heal");
  panels::KeptWidgets cards(screen.group, "actionTable");
  // Starts at -1 so that three cards stand around the middle, at -1.08, 0 and 1.08 card widths.
  // With cards of 0.31 of the offer's width they span 3.16 * 0.31, about 0.98 of it; a fourth
  // would stick out on the right.
  int place = -1;
  for (const HealRow& row : nurse.getProductCraftList()) {
    // Cards are kept by treatment id and made on first need; place, record, access and price are
    // set anew below.
    const Widget card = cards.take(row.id, [&] { return makeCard(screen, row, nurse.getCurrencyId()); });
    card.position({.x = offerX() + place++ * 1.08 * cardWidth(), .y = (top() + bottom()) / 2});
    card.remember("eventObj", row.eventObj);
    card["healAction"].setPress(!row.access);
    showBadge(card["price"], row.price, row.access ? Key("black") : Key("trader_dark_red"));
  }
  cards.removeRest();
}

void open(Screen& screen, const Parameters& parameters) {
  const Nurse nurse(parameters["nurseObj"]["id"], parameters["baseId"]);
  const Base base = nurse.getBaseNpc();
  // A screen that already remembers a base has been built, so a repeated opening does not add a
  // second set of strips.
  if (!nurse.record || !base || baseOf(screen)) return;
  // Has to come before the refresh, which finds the nurse through this id and gives up without a
  // record.
  screen.remember("nurseId", nurse.id());
  screen.remember("categoryId", "heal");
  createStrips(screen, {base, base.getServiceNpcObj("nurseNpcId"), nurse.record["image"], tr("nurse")});
  refresh(screen);
}

const ScreenModule module("bases/medic", [] {
  const double wide = cardWidth(), high = cardHeight();
  main::button->initTemplate({.id = "nm_item_heal",
                              .notGlobal = true,
                              .obj = {{.image = "nurse_bg", .width = wide, .height = high},
                                      {.id = "image", .width = 0.38 * high, .y = -0.23 * high},
                                      {.id = "name",
                                       .width = 0.84 * wide,
                                       .y = 0.06 * high,
                                       .color = "black",
                                       .fontSize = 0.035 * SHK,
                                       .align = "center"},
                                      {.id = "healAction",
                                       .defaultFile = "button1_green",
                                       .overFile = "button1_over",
                                       .width = 0.78 * wide,
                                       .height = 0.07 * SHK,
                                       .y = 0.36 * high},
                                      {.text = tr("diseases.healAction"),
                                       .y = 0.36 * high,
                                       .color = "black",
                                       .fontSize = 0.033 * SHK,
                                       .widthMax = 0.68 * wide}},
                              .anchorChildren = Choice::no,
                              .action = heal});
  ScreenDefinition screen =
      serviceScreen("npc_medic", "nm_close",
                    {defineCategory("npc_medic", "nm_category",
                                    {"heal", "nm_heal", tr("diseases.healValuePlus"), "hp_icon"}, 0)});
  screen.takes = {"nurseObj", "baseId", "isScrollTop"};
  screen.updateAfterOpen = open;
  screen.update = refresh;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
