/*
 * Keeps a scrolling list of cards in step with the perks the survivor has bought. The work centres
 * on updateList, which compares the bought perks with the cards present and the timers still
 * running, and then refreshes, schedules or removes. A new card arrives by timer, and addCard
 * moves its id from the coming map to the held one. Closing hides the screen without removing it,
 * so emptyList has to stop the timers and take the cards out. A confirmed cancel changes the rules
 * first and then updates the list.
 */
#include <algorithm>
#include <map>

#include "base/text.h"
#include "engine/transition.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "screens/shop/looks.h"
#include "ui/screen.h"

// "perk_list": the survivor's perks as medals on the cloth of their rank. They are laid out one after
// another; while he has points to spend, a card that leads to the choice lies first.
namespace vastel {

namespace {

constexpr Key kScreen = "perk_list";
constexpr double kFirstCard = 30, kNextCard = 40, kFade = 200;  // milliseconds

// Between calls a perk's id is in one map at most: in coming while its timer runs, in held once
// its card exists. The invitation belongs to no perk and is kept apart.
struct Cards {
  std::map<Key, Widget> held;
  std::map<Key, engine::Timer> coming;
  Widget invitation;
};

double panelWidth() { return 0.92 * SWK; }
double panelHeight() { return 0.78 * SHK; }
double cardWidth() { return 0.43 * SWK; }
double cardHeight() { return 0.2 * SHK; }
// Positions on a card count from its middle, so this is 0.125 * SHK in from the left edge.
double medalX() { return 0.125 * SHK - cardWidth() / 2; }
double textLeft() { return medalX() + 0.09 * SHK; }
// Works out at cardWidth() - 0.27 * SHK: 0.215 * SHK stays free on the left for the medal and
// 0.055 * SHK on the right.
double textWidth() { return cardWidth() / 2 - textLeft() - 0.055 * SHK; }

void askToCancel(const Event& event) {
  // The button is a child of the card, and it is the card that remembers the id.
  const Value perk = main::perk->getAll()[event.button().parent()("perkId")];
  // Checked before the question, so that the player is not asked to confirm what would be refused.
  if (!main::perk->checkActionEvent("cancel", perk))
    return shop_looks::tellRefusal("", [] { main::interface->close(kScreen); });
  // Runs once the player has confirmed, when this function has long returned, so it captures the
  // perk by value. The update that follows takes the card away if the perk is no longer held.
  const auto cancel = [perk] {
    main::perk->runActionEvent("cancel", perk);
    main::interface->update(kScreen);
  };
  main::interface->ask({.title = tr("cancelPerk"),
                        .text = tr("confirmCancelPerk"),
                        .textConfirm = Value(main::perk->getCancelCost(perk)).str(),
                        .iconConfirm = "caps_2",
                        .iconConfirmColor = "black",
                        .onConfirm = cancel});
}

void defineCards() {
  const double width = cardWidth(), height = cardHeight(), band = 0.04 * SHK;
  main::button->init(
      {.id = "perk_cancel",
       .notGlobal = true,
       .obj = {{.defaultFile = "circle_button", .overFile = "circle_button_over", .width = 0.07 * SHK},
               {.image = "icon_reload", .width = 0.04 * SHK, .color = "beige"}},
       .action = askToCancel});
  // The flag is one band narrower than the card, so its ends lie under the strips at both sides.
  // Title and divider give up 0.06 * SHK and end 0.115 * SHK from the right edge, just clear of
  // the cancel button, which begins at 0.105 * SHK. The images that depend on the perk are filled
  // in by addCard.
  main::button->initTemplate(
      {.id = "perk_medal",
       .notGlobal = true,
       .obj = {{.id = "flag",
                .width = width - band,
                .height = 0.9 * height,
                .y = -0.005 * SHK,
                .strokeWidth = 3,
                .strokeColor = "black"},
               {.id = "hoist", .width = band, .height = height, .left = -width / 2},
               {.id = "fly", .width = 0.77 * band, .height = height, .right = width / 2},
               {.id = "medal", .width = 0.15 * SHK, .x = medalX()},
               {.id = "icon", .width = 0.095 * SHK, .x = medalX()},
               {.id = "title",
                .text = "",
                .y = -0.058 * SHK,
                .left = textLeft(),
                .color = "beige",
                .fontSize = 0.042 * SHK,
                .widthMax = textWidth() - 0.06 * SHK},
               {.image = "divider_horizontal",
                .width = textWidth() - 0.06 * SHK,
                .height = 0.0035 * SHK,
                .y = -0.031 * SHK,
                .left = textLeft(),
                .color = "beige"},
               {.id = "effects",
                .text = "",
                .width = textWidth(),
                .left = textLeft(),
                .top = -0.022 * SHK,
                .color = "beige",
                .fontSize = 0.027 * SHK,
                .align = "left",
                .heightMax = 0.098 * SHK},
               {.id = "cancel", .button = "perk_cancel", .x = width / 2 - 0.07 * SHK, .y = -0.052 * SHK}}});
  // The transparent rectangle has the full size of a perk card, while the green plate on it is a
  // little lower.
  main::button->initTemplate(
      {.id = "perk_medal_new",
       .notGlobal = true,
       .obj = {{.width = width, .height = height, .alpha = 0},
               {.defaultFile = "caption_green", .width = width, .height = 0.93 * height, .overColor = 0.75},
               {.image = "new_lvl", .width = 0.15 * SHK, .x = medalX()},
               {.id = "text",
                .text = "",
                .x = textLeft() + textWidth() / 2,
                .color = "black",
                .fontSize = 0.052 * SHK,
                .widthMax = textWidth()}},
       .action =
           [] {
             // The categories are closed first, so that the choice does not open over this list.
             screens().closeAllCategories();
             main::interface->open("perk_selection");
           },
       .soundId = "button_menu"});
}

// Sets what may change while a card lies in the list. The images are set once, when the card is
// made.
void updateCard(const Widget& card, Key id) {
  const PerkDescription about = main::perk->getDescription({.id = id});
  card["title"].setText(about.nameLevel);
  card["effects"].setText(about.text);
  card["cancel"]->isVisible = !main::perk->get(id, "notActionCancel");
}

void addCard(Key id) {
  // A timer makes this call, so the screen is looked up by its key at that moment and may be
  // absent.
  Screen* list = screens().screen(kScreen);
  if (!list) return;
  const Value& perk = main::perk->get(id);
  const Widget card =
      main::button->create({.templateId = "perk_medal",
                            .obj = {{.id = "flag", .color = "white", .texture = perk["flagTexture"]},
                                    {.id = "hoist", .image = perk["borderImageList"][1]},
                                    {.id = "fly", .image = perk["borderImageList"][2]},
                                    {.id = "medal", .image = perk["miniImage"]},
                                    {.id = "icon", .image = perk["icon"], .color = perk["perkColor"]}},
                            .alpha = 0});
  // askToCancel reads the id from here, so a card without it could not be cancelled.
  card.remember("perkId", id);
  updateCard(card, id);
  ScrollWidget((*list)["list"]).add(card);
  engine::transit(*card.display(), {{engine::Property::alpha, 1}}, {.time = kFade});
  // From now on updateList refreshes the card itself instead of leaving it to the timer.
  list->state<Cards>().held[id] = card;
  list->state<Cards>().coming.erase(id);
}

void updateInvitation(Screen& list, double points) {
  // A reference, so that the card made below is kept in the screen's state and found at the next
  // update.
  Widget& card = list.state<Cards>().invitation;
  if (points <= 0) return card.remove();
  if (!card) {
    card = main::button->create({.templateId = "perk_medal_new"});
    // Place 1 puts it before the perk cards, even if some are already there.
    ScrollWidget(list["list"]).add(card, 1);
  }
  card["text"].setText(tr("selectPerk") + " (" + Value(points).str() + ")");
}

void keepOnly(Cards& cards, const std::vector<Key>& held) {
  // Serves both maps, as it looks at the key alone. With an empty list of held perks, every entry
  // is gone.
  const auto isGone = [&](const auto& entry) { return std::ranges::find(held, entry.first) == held.end(); };
  for (const auto& entry : cards.held)
    if (isGone(entry)) entry.second.remove();
  // A timer left running would still add a card for a perk that is no longer held.
  for (auto& entry : cards.coming)
    if (isGone(entry)) entry.second.cancel();
  // The entries go last, because the widgets and timers above are reached through them.
  std::erase_if(cards.held, isGone);
  std::erase_if(cards.coming, isGone);
}

void updateList(Screen& list) {
  // A closed list still exists, and an update would otherwise start filling it out of sight.
  if (!list.isOpen) return;
  const std::vector<Key> held = main::level->getPurchasedPerkList();
  const double points = main::level->getHeroValue("pointPerk");
  // The hint stands in for an empty list, so an invitation is enough to hide it.
  list["none"]->isVisible = held.empty() && points <= 0;
  updateInvitation(list, points);
  Cards& cards = list.state<Cards>();
  // Counts the cards scheduled in this call: they come after 70, 110, 150 milliseconds and so on.
  // An id already in coming keeps its timer and needs no refresh, since addCard reads the texts
  // when it runs.
  int waiting = 0;
  for (const Key id : held) {
    if (cards.held.contains(id))
      updateCard(cards.held[id], id);
    else if (!cards.coming.contains(id))
      cards.coming[id] = engine::after(kFirstCard + kNextCard * ++waiting, [id] { addCard(id); });
  }
  keepOnly(cards, held);
  ScrollWidget(list["list"]).update();
}

void emptyList(Screen& list) {
  // The timers stop before the list is cleared, so no card can follow. The invitation is in
  // neither map and goes with the clearing.
  keepOnly(list.state<Cards>(), {});
  ScrollWidget(list["list"]).clear();
}

void closeList(Screen& list) {
  // Done before hiding: the screen stays in existence, and a timer still running would find it and
  // add its card. The background opened along with the list is closed here too.
  emptyList(list);
  list.show(false);
  main::interface->close("bg_inventory");
  screens().setPress({});
}

void defineList() {
  // Places count from the panel's middle, so the heading lies at 0.048 - 0.39 = -0.342 * SHK.
  const double inner = panelWidth() - 0.04 * SWK, headY = 0.048 * SHK - panelHeight() / 2;
  main::button->init({.id = "perk_list_close",
                      .obj = {{.defaultFile = "icon_close", .width = 0.06 * SHK, .defaultColor = "black"}},
                      .action = [] { screens().closeAllCategories(); },
                      .soundId = "button_menu"});
  // The first object is an unseen rectangle of twice the screen's size that catches taps beside
  // the panel. The scroll area begins 0.095 * SHK below the panel's upper edge, just under the
  // divider at 0.084, and ends 0.025 * SHK above the lower edge.
  screens().init(
      {.id = kScreen,
       .layer = "ui_inventory",
       .y = SH / 2 - 0.03 * SHK,  // between the bars
       .notBg = true,
       .obj = {{.width = 2 * SW, .height = 2 * SH, .alpha = 0, .block = true, .isHitTestable = true},
               {.id = "panel", .width = panelWidth(), .height = panelHeight()},
               {.text = tr("perks"), .y = headY, .color = "black", .fontSize = 0.05 * SHK},
               {.image = "divider_horizontal",
                .width = inner,
                .height = 0.0035 * SHK,
                .y = headY + 0.036 * SHK,
                .color = "black"},
               {.id = "none",
                .text = tr("perkNeedLevel"),
                .width = 0.6 * inner,
                .color = "black",
                .fontSize = 0.045 * SHK},
               {.id = "list",
                .scroll = true,
                .width = inner,
                .height = panelHeight() - 0.12 * SHK,
                .bottom = panelHeight() / 2 - 0.025 * SHK,
                .row = 2,
                .spaceY = 0.008 * SHK},
               {.id = "buttonClose", .button = "perk_list_close", .x = inner / 2 - 0.025 * SHK, .y = headY}},
       .create = [](Screen& list) { obj::addLeatherBorder(list["panel"]); },
       .close = closeList,
       .update = updateList,
       .updateAfterOpen =
           [](Screen& list) {
             // Relies on isOpen being set by now, as updateList does nothing on a closed screen.
             updateList(list);
             main::interface->open("bg_inventory");
           },
       .updateBeforeRemove = emptyList});
}

const ScreenModule module("perk/perk_list", [] {
  defineCards();
  defineList();
});

}  // namespace

}  // namespace vastel
