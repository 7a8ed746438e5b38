/*
 * Runs two screens from one set of functions, which a Kind tells apart: a workshop with production
 * and repairs, and a laboratory. Opening stores the workshop's id in the screen's Visit and asks
 * for an update; from then on refresh builds a new Workshop from that id, fetches the rows and
 * shows strips, level and cards. New cards are dealt out one by one through timed calls, and
 * Visit::waiting tells which of them have arrived. Taps find their row again by the product's id,
 * because the rows are replaced with each refresh.
 */
#include <algorithm>
#include <map>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/items/itemlist.h"
#include "screens/animation/animation.h"
#include "screens/bases/work_room.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"

// "npc_workshop" and "npc_workshop_lab" {workshopObj}: what a master makes or mends, as cards, and beside
// them his level with the button that raises it. A laboratory only makes, and calls its levels research.
namespace vastel {

using namespace base_frame;
using namespace work_room;

namespace {

constexpr double kCardDelay = 90;  // milliseconds from one new card to the next

// Button and screen actions hold a reference to their Kind, so a Kind must live as long as the
// program, as the two constants below do.
struct Kind {
  Key id;
  const char* prefix;  // of its buttons
  int columns;
  bool isLaboratory;
  Key named(const std::string& name) const { return prefix + name; }
};
constexpr Kind kWorkshop{"npc_workshop", "nw_", 2, false}, kLaboratory{"npc_workshop_lab", "nwl_", 3, true};

double gap() { return 0.02 * SHK; }
// Each column gives up 1.5 gaps, which matches the list's border of 0.75 at either side and leaves
// 1.5 between neighbours. With an offer of 1035 and a gap of 20, two columns give cards of 487.5.
double cardWidth(const Kind& kind) { return offerWidth() / kind.columns - 1.5 * gap(); }
double cardHeight() { return 0.16 * SHK; }
double levelY() { return bottom() - 0.16 * SHK; }

struct Visit {
  Key workshopId;  // none when the screen was opened without one
  Key categoryIdOld;
  std::vector<WorkshopRow> rows;
  // The cards come one after the other. Each that is on its way waits under a number; 0 once it is there.
  std::map<Key, int> waiting;
  // It only rises, so a number is not used twice in a visit. If a card got 3, was dropped and came
  // back with 9, the call planned for 3 finds 9 and leaves it alone.
  int lastNumber = 0;
};

bool isRepair(const Screen& screen) { return Key(screen("categoryId")) == Key("repair"); }

// --- A card ---

Widget makeCard(const Screen& screen, const Kind& kind, const WorkshopRow& row, Key currencyId) {
  const Value& item = main::itemlist->get(row.itemId);
  const double wide = cardWidth(kind), high = cardHeight(), side = (kind.isLaboratory ? 0.72 : 0.86) * high;
  // The icon's left side lies 0.1 of the height inside the card, and the text begins 0.06 of the
  // icon's side to the right of it.
  const double iconX = 0.1 * high + (side - wide) / 2, left = iconX + 0.56 * side,
               right = wide / 2 - (kind.isLaboratory ? 0.1 : 0.16) * high;
  const std::string rank = "workshop_rare" + std::to_string(main::itemlist->getRank(item));
  const Widget card =
      main::button->create({.templateId = kind.named("item_" + screen("categoryId").str()),
                            .obj = {{.id = "bg", .image = kind.isLaboratory ? "workshop_lab_bg" : rank}}});
  card->name = kind.prefix + std::string("item:") + row.id.text();
  // A tap finds its row through this id. A position in the list would go wrong as soon as the rows
  // changed.
  card.remember("productId", row.id);
  if (kind.isLaboratory)
    obj::create({.parent = card, .image = rank, .width = side, .height = side, .x = iconX});
  createItemIcon({.parent = card, .obj = item, .width = side, .notBg = true, .notAction = true, .x = iconX});
  obj::create({.parent = card,
               .text = item["name"],
               .width = right - left - (kind.isLaboratory ? 0.03 * SHK : 0),
               .y = -0.19 * high,
               .left = left,
               .color = "beige",
               .fontSize = (kind.isLaboratory ? 0.027 : 0.033) * SHK,
               .align = "left",
               .heightMax = 0.44 * high});
  if (isRepair(screen)) {
    WidgetDescriptor bar = panels::durabilityBar(1.2 * side);
    bar.parent = card, bar.x = iconX - 0.44 * side, bar.y = 0;
    obj::create(bar);
  }
  // The two badges share one line: the price has a fixed width at the right, and the level takes
  // what is left of the text's width after a small space.
  const double price = 0.145 * SHK, level = right - left - price - 0.01 * SHK, y = 0.2 * high;
  createBadge(card, {"level", kind.isLaboratory ? Value("icon_lab") : Value(), level, left + level / 2, y});
  createBadge(card, {"price", getCurrencyIcon(currencyId), price, right - price / 2, y});
  // The lock is made last, so that a workshop's veil lies over the whole card; a laboratory has
  // just a small sign in the corner. updateCard shows or hides either under the same id.
  if (kind.isLaboratory)
    obj::create({.id = "lock",
                 .parent = card,
                 .image = "icon_lock2",
                 .width = 0.04 * SHK,
                 .x = right - 0.012 * SHK,
                 .y = -0.26 * high,
                 .color = "trader_red"});
  else
    obj::create({.id = "lock",
                 .parent = card,
                 .image = "trader_locked",
                 .width = wide,
                 .height = high,
                 .alpha = 0.55});
  return card;
}

void updateCard(const Widget& card, const Kind& kind, const WorkshopRow& row, const Workshop& workshop) {
  const bool isBeyond = workshop.getLevel() < row.workshopLevel;
  // A balance equal to the price is enough and shows green.
  showBadge(card["price"], row.price,
            workshop.getBalance() < row.price ? Key("trader_red") : Key("trader_light_green"));
  showBadge(card["level"],
            kind.isLaboratory ? std::to_string(row.workshopLevel) : getLevelText(row.workshopLevel),
            isBeyond            ? Key("trader_red")
            : kind.isLaboratory ? Key("trader_light_green")
                                : Key("beige"));
  if (!isBeyond) card["level"].find("icon").setFillColor("white");
  // makeCard adds the bar only for repairs, yet this line runs for production cards too. A
  // depreciation of 30 shows as 70.
  card.find("durability").setValue(100 - row.depreciation);
  card["lock"]->isVisible = !row.access;
}

// The pointer leads into visit.rows and is good only until updateItemList replaces them; it is
// null for a product that is no longer listed.
const WorkshopRow* rowOf(const Visit& visit, Key id) {
  const auto found = std::ranges::find(visit.rows, id, &WorkshopRow::id);
  return found == visit.rows.end() ? nullptr : &*found;
}

void tapCard(const Kind& kind, const Widget& card) {
  Screen& screen = *screens().screen(kind.id);
  const WorkshopRow* row = rowOf(screen.state<Visit>(), card("productId"));
  if (!row) return;
  // A locked product still opens its recipe, which is told of the lock through `isBlock`. A repair
  // is done on the spot and so needs both checks granted first.
  if (!isRepair(screen))
    return main::interface->open("recipe_craft",
                                 Value::record({{"eventObj", row->eventObj}, {"isBlock", !row->access}}));
  Workshop workshop(screen.state<Visit>().workshopId);
  if (!isGranted(row->access) || !isGranted(workshop.checkRepair(*row))) return;
  // The row is handed over as a copy, because the original lies in the visit's rows, which a
  // refresh during the repair would replace.
  workshop.repair(WorkshopRow(*row));
  main::interface->update(kind.id);
}

// --- The list ---

// A line under each row of a workshop; dots between the cards of a laboratory.
void showOrnaments(Screen& screen, const Kind& kind) {
  const ScrollWidget list(screen["list"]);
  // Rounded up, so a row that is not full counts: five products in two columns make three rows.
  // Cards still on their way are included, and the ornaments do not wait for them.
  const int rows = (static_cast<int>(screen.state<Visit>().rows.size()) + kind.columns - 1) / kind.columns;
  panels::KeptWidgets kept(screen.group, kind.isLaboratory ? Key("dotTable") : Key("lineTable"));
  for (int row = 1; row <= rows; ++row) {
    // Counted from the middle of the list, half a gap below the row. With SHK 1000 the first cards
    // end 180 below the top, the next begin at 200, and the line lies at 190.
    const double under = row * (cardHeight() + gap()) + gap() / 2 - (bottom() - top()) / 2;
    if (!kind.isLaboratory) {
      kept.take(row, [&] {
        return obj::create({.parent = list.body(),
                            .width = offerWidth() - gap(),
                            .height = 0.002 * SHK,
                            .y = under,
                            .color = {0, 0.3}});
      });
      continue;
    }
    for (const int place : {1, 2})
      kept.take(std::to_string(row) + "_" + std::to_string(place), [&] {
        // The dots stand a sixth of the width left and right of the middle, on the borders of
        // three columns, and halfway down the cards.
        return obj::create({.parent = list.body(),
                            .image = "brown_dot",
                            .width = 2 * gap(),
                            .x = (place - 1.5) * offerWidth() / 3,
                            .y = under - (cardHeight() + gap()) / 2});
      });
  }
  // Ornaments not taken in this pass go: when three rows shrink to two, the third line is removed.
  kept.removeRest();
}

void showCards(Screen& screen, const Kind& kind) {
  const Visit& visit = screen.state<Visit>();
  const Workshop workshop(visit.workshopId);
  std::vector<Value> ids;
  // Each row needs its entry in `waiting` by now, as `at` throws without one; updateItemList adds
  // the entries first. The ids passed on come from the same rows, so rowOf finds each of them
  // below.
  for (const WorkshopRow& row : visit.rows)
    if (visit.waiting.at(row.id) == 0) ids.emplace_back(row.id);
  const ScrollWidget list(screen["list"]);
  list.show(
      ids,
      [&](const Value& id) { return makeCard(screen, kind, *rowOf(visit, id), workshop.getCurrencyId()); },
      [&](const Widget& card, const Value& id) { updateCard(card, kind, *rowOf(visit, id), workshop); });
  list.update();
}

void updateItemList(Screen& screen, const Kind& kind, const Workshop& workshop) {
  Visit& visit = screen.state<Visit>();
  visit.rows = !isRepair(screen)                ? workshop.getProductCraftList()
               : workshop.record["isNotRepair"] ? std::vector<WorkshopRow>()
                                                : workshop.getProductRepairList();
  // A product that has left the list is forgotten, so that it is dealt in anew if it returns.
  std::erase_if(visit.waiting, [&](const auto& card) { return !rowOf(visit, card.first); });
  int place = 0;
  for (const WorkshopRow& row : visit.rows) {
    // Places count cards that are already there as well, so a new card in third place comes after
    // 270 ms wherever the others stand.
    ++place;
    if (visit.waiting.contains(row.id)) continue;
    const int number = visit.waiting[row.id] = ++visit.lastNumber;
    // The id is copied, since the row itself may be replaced before the call comes.
    effect::after(screen.group, kCardDelay * place, [&screen, &kind, id = row.id, number] {
      auto& waiting = screen.state<Visit>().waiting;
      const auto card = waiting.find(id);
      // The card may have left the list meanwhile, or been queued again under a later number; that
      // later call then brings it.
      if (card == waiting.end() || card->second != number) return;
      card->second = 0;
      showCards(screen, kind);
    });
  }
  showOrnaments(screen, kind);
  // Cards that have arrived get their new prices and locks at once. After a change of category
  // none has, so the list is given no ids until the first call.
  showCards(screen, kind);
}

// --- The level ---

void showLevel(const Screen& screen, const Kind& kind, const Workshop& workshop) {
  if (kind.isLaboratory)
    showBadge(screen["research"], getResearchText(workshop), "trader_light_green");
  else
    for (int level = 1; level <= workshop.getLevel(); ++level)
      screen["levels"][segmentOf(level)].setFillColor("trader_light_green");
  screen["level"].setText(kind.isLaboratory ? caption(tr("researchProgress"))
                                            : getLevelText(workshop.getLevel()));

  const Widget button = screen["upgrade"], lock = button["lock"], error = button["error"];
  // There is no next step at the highest level. The button then shows "ap_max" without a lock,
  // while a step that is still closed shows the lock and the reputation it needs.
  const Value& step = workshop.getLevelObj(workshop.getLevel());
  const bool isOpen = workshop.checkAccessUpgrade().isAllowed;
  button.setPress(!isOpen);
  button["text"]->isVisible = isOpen;
  lock->isVisible = step && !isOpen;
  error.setText(isOpen ? ""
                : step ? caption(tr("reputation"), converter::arabicToRoman(step["reputationLevel"]))
                       : tr("ap_max"));
  // The text moves right by half the lock and the lock is set against its left side, so the pair
  // is centred. With a lock of 40 and a text of 100 they span -70 to 70. The text must be set
  // first, as its width decides where the lock goes.
  error->x = lock->isVisible ? lock.getWidth() / 2 : 0;
  lock.position({.right = error.getLeft()});
}

void tapUpgrade(const Kind& kind) {
  const Workshop workshop(screens().screen(kind.id)->state<Visit>().workshopId);
  if (!isGranted(workshop.checkAccessUpgrade())) return;
  main::interface->open("npc_workshop_upgrade",
                        Value::record({{"eventObj", workshop.getUpgradeEvent(workshop.getLevel())},
                                       {"workshopObj", workshop.record}}));
}

// --- The screen ---

void refresh(Screen& screen, const Kind& kind, const Parameters& parameters) {
  Visit& visit = screen.state<Visit>();
  const Workshop workshop(visit.workshopId);
  // Covers an update of a screen that was opened without a workshop.
  if (!workshop.record) return;
  if (!workshop.checkAccess()) return main::interface->close(kind.id);
  updateStrips(screen);
  showLevel(screen, kind, workshop);
  const ScrollWidget list(screen["list"]);
  const Key category = screen("categoryId");
  // The old category is empty at first, so the first refresh counts as a change too.
  const bool isOtherList = std::exchange(visit.categoryIdOld, category) != category;
  // A product can be in both lists, but its card is built from the category's own template;
  // without the clearing it would count as already dealt.
  if (isOtherList) visit.waiting.clear();
  updateItemList(screen, kind, workshop);
  if (isOtherList || parameters["isScrollTop"]) list.scrollTop();
  if (!kind.isLaboratory)
    for (const Key id : {Key("production"), Key("repair")}) showCategory(screen, id);
}

void open(Screen& screen, const Kind& kind, const Parameters& parameters) {
  const Workshop workshop(parameters["workshopObj"]["id"]);
  // Returns before anything is built when there is no base to show or the screen already has one,
  // so the strips are not made twice.
  if (!workshop.getBaseNpc() || baseOf(screen)) return;
  screen.state<Visit>().workshopId = workshop.id();
  createStrips(screen, {.base = workshop.getBaseNpc(),
                        .npc = workshop.getNpcObj(),
                        .image = workshop.record["image"],
                        .name = tr("npc.default.name.2"),
                        .notCurrency = true,
                        .notBanner = kind.isLaboratory});
  const double y = levelY() + 0.052 * SHK;
  if (kind.isLaboratory) {
    Widget(screen("playerStrip"))["reputation"]->isVisible = false;
    createBadge(screen.group, {"research", "icon_lab", 0.16 * SHK, columnX(), y});
  } else {
    createLevelRow(screen.group, workshop, columnWidth()).position({.x = columnX(), .y = y});
    screen["repair"]->isVisible = !workshop.record["isNotRepair"];
  }
  // The category must be set before the update, because refresh chooses the list, and makeCard the
  // template, by it.
  screen.remember("categoryId", "production");
  screen.update({});
}

void close(Screen& screen) {
  // Both windows work on what this screen shows, so they are closed before it is left.
  main::interface->close("npc_workshop_upgrade");
  main::interface->close("recipe_craft");
  returnToSquare(screen);
}

void defineButtons(const Kind& kind) {
  const ButtonDefinition card{
      .notGlobal = true,
      .obj = {{.id = "bg", .width = cardWidth(kind), .height = cardHeight(), .tap = true}},
      .anchorChildren = Choice::no,
      .action = [&kind](const Event& event) { tapCard(kind, event.button()); },
      .soundId = "button_menu"};
  // The two templates differ in name alone, which gives each category cards of its own.
  for (const char* name : {"item_production", "item_repair"}) {
    ButtonDefinition named = card;
    named.id = kind.named(name);
    main::button->initTemplate(std::move(named));
  }
  WidgetList face =
      panels::metalButton(kind.isLaboratory ? tr("research") : tr("ubgrade"), columnWidth(), true);
  face[0].overFile = "button1";
  // showLevel looks for these two and for "text" by name, and shows them in place of each other.
  face.push_back({.id = "lock",
                  .image = "icon_lock2",
                  .width = 0.04 * SHK,
                  .color = "trader_dark_red",
                  .isVisible = Choice::no});
  face.push_back({.id = "error",
                  .text = "",
                  .color = "trader_dark_red",
                  .fontSize = 0.031 * SHK,
                  .widthMax = 0.74 * columnWidth()});
  main::button->init({.id = kind.named("update"),
                      .obj = std::move(face),
                      .action = [&kind] { tapUpgrade(kind); },
                      .soundId = "button_menu"});
}

void define(const Kind& kind) {
  // The buttons come first, as the screen below names them by id.
  defineButtons(kind);
  // The background stands before the list, with the same place and size, so that the cards are
  // drawn over it.
  WidgetList all{{.width = offerWidth(),
                  .height = bottom() - top(),
                  .rectRadius = 0.01 * SHK,
                  .x = offerX(),
                  .top = top(),
                  .color = kind.isLaboratory ? Paint{0.345, 0.251, 0.149} : Paint{0, 0.12}},
                 {.id = "list",
                  .scroll = true,
                  .width = offerWidth(),
                  .height = bottom() - top(),
                  .x = offerX(),
                  .top = top(),
                  .row = kind.columns,
                  .spaceY = gap(),
                  .border = Value::record({{"left", 0.75 * gap()}, {"right", 0.75 * gap()}, {"top", gap()}})},
                 {.id = "level",
                  .text = "",
                  .x = columnX(),
                  .y = levelY(),
                  .color = "black",
                  .fontSize = 0.033 * SHK,
                  .widthMax = columnWidth()},
                 {.id = "upgrade", .button = kind.named("update"), .x = columnX(), .bottom = bottom()}};
  if (!kind.isLaboratory) {
    all.push_back(defineCategory(kind.id, "nw_category",
                                 {"production", "nw_production", tr("production"), "icon_master1"}, 0));
    all.push_back(
        defineCategory(kind.id, "nw_category", {"repair", "nw_repair", tr("repairItem"), "icon_master2"}, 1));
  }
  ScreenDefinition screen = serviceScreen(kind.id, kind.named("close"), std::move(all));
  screen.takes = {"workshopObj", "baseId", "isScrollTop"};
  // `open` runs once the screen's widgets exist, since it hides some of them, and ends with an
  // update that leads into refresh.
  screen.updateAfterOpen = [&kind](Screen& opened, const Parameters& parameters) {
    open(opened, kind, parameters);
  };
  screen.update = [&kind](Screen& shown, const Parameters& parameters) { refresh(shown, kind, parameters); };
  screen.close = close;
  screens().init(std::move(screen));
}

const ScreenModule module("bases/workshop", [] {
  define(kWorkshop);
  define(kLaboratory);
});

}  // namespace

}  // namespace vastel
