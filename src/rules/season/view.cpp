/*
 * Gathers what a season's screens show: the time left, level and gifts, the warning and its
 * colour, the hint that suits the story, and the goods and lootboxes on offer. The answers come
 * from the season's record, the survivor's state and conditions put to main::craft. The preview
 * and complete windows also write: opening one leaves a mark per season in the character, which
 * the matching check reads so that it can be offered just once.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "rules/account/server.h"
#include "rules/bases/npc.h"
#include "rules/bases/workshop.h"
#include "rules/craft/craft.h"
#include "rules/quests/quest.h"
#include "rules/season/season.h"
#include "rules/shop/lootbox2.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "services/texts/language.h"

// What the screens of a season show and offer.
namespace vastel {

namespace {

constexpr int kReaperUnmaskedStep = 13;

// A season without an end counts as 0 left. While more than `timeHideDateEnd` is left the texts
// stay unset: with 86400, a season with 90000 to go shows none. Without that field the limit is
// `left` itself, so the texts are filled.
void describeTime(SeasonDescription& view, const Season& season) {
  const double now = main::server->getOfflineTime();
  const double left = std::max(season.getWindow(now).end.value_or(now) - now, 0.0);
  if (left > season["timeHideDateEnd"].number(left)) return;
  view.dateEndShortText = converter::getTextTime(left);
  view.dateEndText = replaceAll(tr("seasonalEventEndTime"), "<num>", *view.dateEndShortText);
}

// `shownTable` of the character remembers it.
bool isWindowDue(const Season& season, Key screenField, Key shownTable, bool isOnlyOne) {
  return season.checkDate() && season[screenField] && !main::character->get("tutorial") &&
         !(isOnlyOne && main::character->get(shownTable, season.id()));
}

void openWindow(const Season& season, Key screenField, Key shownTable) {
  if (!season[screenField]) return;
  // This is the mark that isWindowDue looks for under `isOnlyOne`, so both must be given the same
  // `shownTable`.
  main::character->edit({shownTable, season.id()}, 1);
  main::interface->open(season[screenField]);
}

bool suitsStory(const Value& hint) {
  return main::craft->check({.event = Value::record({{"needQuestState", hint["needQuestState"]}})}).isAllowed;
}

}  // namespace

std::optional<SeasonDescription> Season::getDescription() const {
  // A season that does not run for the survivor has nothing to describe.
  if (!getObjInfo()) return {};
  SeasonDescription view;
  describeTime(view, *this);
  const int level = getLevel();
  const Value &step = getLevelStepObj(level), &next = getLevelStepObj(level + 1);
  // Steps hold the total experience at which they begin, so both figures count from the current
  // step: with steps at 100 and 250 and 130 earned, the screen gets 30 of 150.
  if (step) view.expValue = std::max(getExp() - step["exp"].number(), 0.0);
  if (step && next) view.expNext = std::max(next["exp"].number() - step["exp"].number(), 0.0);
  // At the top level there is no next step, and `expNext` and `nextLevelItemList` keep their
  // defaults.
  view.isLevelMax = !next;
  view.contractLevel = getContractLevel();
  view.giftDataList = getGiftDataList();
  view.choiceGiftDataList = getChoiceGiftList();
  view.productCraftList = record["productCraftList"].copy();
  if (next) view.nextLevelItemList = getLevelGiftItemList(level + 1);
  view.imageEventBoss = main::quest->getStepId("halloween2022") >= kReaperUnmaskedStep ? Key("grim_reaper2")
                                                                                       : Key("grim_reaper");
  view.hint = getHintData();
  return view;
}

bool Season::checkNeedUI(Key uiId) const {
  // A screen without an entry is refused, whereas a lootbox without `eventForAccess` is offered.
  const Value& condition = record["uiNeedEventTable"][uiId];
  return condition && main::craft->check({.event = condition});
}

bool Season::checkVisibleShop() const { return record && passes("visibleShopEvent"); }
bool Season::checkVisibleLevelUp() const { return record && passes("visibleLevelUpEvent"); }

Season::Warning Season::checkWarningUI() const {
  if (!record) return {};
  // Until the season runs for the survivor the question is whether it can start; after that,
  // whether its dates still hold.
  if (!getObjInfo()) return checkStart() ? Warning{.isShown = true} : Warning{.code = Warning::cannotStart};
  return checkDate() ? Warning{.isShown = true} : Warning{.code = Warning::isOver};
}

Value Season::getWarningColorUI() const {
  if (!record) return {};
  // A new contract outranks a level-up that is ready.
  if (checkNewContract()) return Value::list({0.5, 1, 0});
  return checkVisibleLevelUp() && checkItemLevelUp() ? Value::list({0, 1, 1}) : Value::list({1, 0.5, 0});
}

bool Season::checkPreviewUI(bool isOnlyOne) const {
  return isWindowDue(*this, "previewUiId", "openPreviewTable", isOnlyOne);
}

// The preview goes first. Under `isOnlyOne` it stops standing in the way once openPreviewUI has
// marked it.
bool Season::checkCompleteUI(bool isOnlyOne) const {
  return isWindowDue(*this, "completeUiId", "openCompleteTable", isOnlyOne) && !checkPreviewUI(isOnlyOne) &&
         passes("completeUiRequirement");
}

void Season::openPreviewUI() const { openWindow(*this, "previewUiId", "openPreviewTable"); }
void Season::openCompleteUI() const { openWindow(*this, "completeUiId", "openCompleteTable"); }

// Hints count from 1 and the search runs back from the last, so the latest that suits the story
// wins. The first is taken unchecked: if 4, 3 and 2 do not suit, `num` is 1.
SeasonHint Season::getHintData() const {
  const Value& hints = record["hintList"];
  int at = hints.length();
  if (at == 0) return {};
  while (at > 1 && !suitsStory(hints[at])) --at;
  const Value hint = inheritance(Value::table(), {hints[at], record["hintDefaults"]});
  const Value& textId = hint["textId"];
  // A text written in the hint wins; the id is looked up only when there is none.
  const Value& words = hint["text"] || !textId ? hint["text"] : strings.get(textId.path());
  const Workshop workshop(hint["targetWorkshopId"]);
  return {.num = at,
          .text = std::string(words.text()),
          .need = hint["need"].copy(),
          .npcObj = main::npc->table[hint["npcId"]],
          .progress = hint["progress"],
          .target = workshop.record ? workshop.getBaseNpcAreaObj()["id"] : Value(),
          .targetLocation = hint["targetLocationId"]};
}

std::vector<Value> Season::getShopObjList(Key configId) const {
  std::vector<Value> goods;
  // Ids that the catalogue lacks are dropped; the others keep the order of the list.
  for (const Value& goodsId : record[configId].items())
    if (const Value& found = main::shop->table[goodsId]) goods.push_back(found);
  return goods;
}

std::vector<Value> Season::getLootboxObjList() const {
  std::vector<Value> boxes;
  for (const Value& boxId : record["lootboxList"].items()) {
    const Value &box = main::lootbox2->table[boxId], &access = box["eventForAccess"];
    if (box && (!access || main::craft->check({.event = access}))) boxes.push_back(box);
  }
  return boxes;
}

}  // namespace vastel
