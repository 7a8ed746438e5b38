/*
 * Turns received links into gifts and offers, and pays the gifts out when the player takes them. A
 * link moves from the game's list to the profile's, and verifyDeeplinkAll later matches it to a
 * record and runs it once a character is ready. Running may add an offer at once, while a gift
 * goes into the character's pending list with a digest of its contents. verifyOpenUI shows a card
 * for a pending gift, and takeReward removes the gift from the list and grants it. The pending
 * list is therefore the state shared by the second half of the work.
 */
#include "rules/shop/deeplink.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "engine/codec.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/shop/ledger.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"

namespace vastel {

namespace {

constexpr const char* kCard = "deeplink_reward";
// The order matters: digestOf joins the fields in this sequence. Adding, removing or moving one
// changes the digest, so gifts already waiting in a saved character would no longer match theirs.
constexpr const char* kGiftFields[] = {"exp", "give", "addCurrency", "addSeasonExp"};

const Value& pending() { return main::character->get("deeplinkRewardList"); }
Value getAddOfferObj(const Value& record) { return main::offer->table[record.get("addOffer", "id")]; }

std::string_view pathOf(std::string_view link) {
  const size_t scheme = link.find("://"), begin = scheme == link.npos ? 0 : scheme + 3;
  const size_t end = std::min(link.find('?'), link.size());
  return end < begin ? std::string_view() : link.substr(begin, end - begin);
}

// Lists and numbers only, so it reads the same after a save and a load.
std::string digestOf(const Value& rewardInfo) {
  // Missing fields are written as null so that the others keep their places: a gift of 50 exp
  // alone gives "[50,null,null,null]". The id, objId and timeAdd are not part of it, so gifts with
  // the same contents share a hash.
  std::string text;
  for (const char* field : kGiftFields)
    text += (text.empty() ? "[" : ",") + (rewardInfo[field] ? toJson(rewardInfo[field]) : "null");
  return engine::sha1(text + "]");
}

// Removes the first entry with this hash and stops there, since removal shifts the positions that
// follow. The result tells takeReward whether the gift was still waiting.
bool removePending(const Value& hash) {
  for (int at = 1; at <= pending().length(); ++at) {
    if (pending().get(at, "hash") != hash) continue;
    pending().tableOrNull()->removeAt(at);
    return true;
  }
  return false;
}

std::string itemLine(const Value& items) {
  std::string line;
  for (const Value& item : items.items())
    line += (line.empty() ? "" : ", ") + getCountedName(item[1], item[2].number(1));
  return line + "\n";
}

}  // namespace

static const StartAction deeplinkMade("40%", "deeplink", [](StartPause) { main::deeplink.make(); });
static const StartAction deeplinkFilled("45%", "deeplink.initAll",
                                        [](StartPause) { main::deeplink->initAll(); });
// The player may leave from the menu, before the shop has ever ticked.
static const StartAction kept("95%", "deeplink.keepReceived",
                              [](StartPause) { main::deeplink->keepReceived(); });

Deeplinks::Deeplinks() : Registry("deeplink") {
  defaults = Value::record({{"deeplinkLimit", 1},
                            {"bgImage", "image/shop/offer/offer_stash.jpg"},
                            {"bgMask", "image/shop/offer/offer_stash_mask.jpg"}});
}

void Deeplinks::initAll() {
  const Value lists = content("shop/deeplink_list");
  initList(fromTemplates(lists["links"], lists["templates"]));
}

// ---- From a link to its record

bool Deeplinks::checkDeeplinkWeb(const Value& record, std::string_view link) {
  // A record without needDeeplink accepts any link that is not empty; otherwise the link's path
  // must be among those it lists.
  return !link.empty() && (!record["needDeeplink"] || indexOf2(record["needDeeplink"], pathOf(link)));
}

// With a limit of 1, a count of 0 passes and a count of 1 does not. A record without a limit
// passes whatever the count. The count belongs to the character and is raised in run.
bool Deeplinks::checkLimit(const Value& record) {
  return !record["deeplinkLimit"] ||
         main::character->get("deeplinkCountTable", record["id"]).number() < record["deeplinkLimit"].number();
}

bool Deeplinks::checkObjList(const Value& filter) const {
  const Value &record = filter["obj"], &link = filter["deeplinkWeb"];
  return record && (!link || checkDeeplinkWeb(record, link.text())) && checkLimit(record);
}

void Deeplinks::keepReceived() const {
  // A link already in the profile is not added again, so opening the same link twice before it is
  // handled leaves one entry.
  for (const Value& link : main::game->get("deeplinkWebList").items())
    if (!indexOf2(main::profile->get("deeplinkList"), link)) main::profile->addDeplink(link);
  main::game->edit("deeplinkWebList", {});
}

// Links stay in the profile until the profile allows them, an inventory exists and no tutorial is
// running. After that the whole list is emptied, including links that matched no record.
void Deeplinks::verifyDeeplinkAll() const {
  keepReceived();
  if (!main::profile->checkDeeplink() || !main::character->get("inventory") || Tutorial::checkTutorialRun())
    return;
  for (const Value& link : main::profile->get("deeplinkList").items()) {
    const std::vector<Value> records =
        getObjList(Value::record({{"deeplinkWeb", link}, {"sortId", "objNum"}}));
    // Several records may fit one link; only the last in objNum order is run.
    if (!records.empty()) run(records.back());
  }
  main::profile->edit("deeplinkList", {});
  ledger::save();
}

// Only records with needDeeplink are counted towards their limit. The count rises whether or not
// the offer proves available, and the gift is merely queued here, to be granted by takeReward.
void Deeplinks::run(const Value& record) const {
  if (record["needDeeplink"]) main::character->edit({"deeplinkCountTable", record["id"]}, 1, "+");
  if (const Value offer = getAddOfferObj(record); offer && main::offer->checkAvailable(offer, true))
    main::offer->add(offer);
  if (const Value reward = newInfoReward(record, main::server->getOfflineTime()))
    main::character->edit("deeplinkRewardList", reward, "insert");
}

// ---- Gifts that wait

Value Deeplinks::newInfoReward(const Value& record, double time) {
  if (!record["eventForReward"]) return {};
  Value reward = Value::record({{"id", record["id"]}, {"objId", record["id"]}, {"timeAdd", time}});
  // Copies keep the waiting gift apart from the record's own tables. The hash is set after this
  // loop because it is computed from these fields.
  for (const char* field : kGiftFields) reward.set(field, record.get("eventForReward", field).copy());
  reward.set("hash", digestOf(reward));
  return reward;
}

Value Deeplinks::checkTakeReward() const { return pending()[1]; }

// Describes what the player will see, not all that is granted: exp is left out at the highest
// level, and season exp when the season is unknown or has no info. If the record is no longer in
// the table, name, text and pictures come from the defaults.
Value Deeplinks::getRewardInfoDesc(const Value& rewardInfo) const {
  if (!rewardInfo) return {};
  Value shown = Value::table();
  if (rewardInfo["exp"] && !main::level->checkLevelMax()) shown.push(Value::list({"exp", rewardInfo["exp"]}));
  for (const Value& entry : rewardInfo["addSeasonExp"].items()) {
    const Value season = main::seasonEvent->get(entry[1]);
    if (!season || !main::seasonEvent->getSeasonInfo(entry[1])) continue;
    shown.push(
        Value::list({season["expItemId"] ? season["expItemId"] : Value("exp_" + entry[1].str()), entry[2]}));
  }
  for (const Value& item : rewardInfo["give"].items()) shown.push(item.copy());

  const Value& record = table[rewardInfo["objId"]];
  Value description = Value::record({{"deeplinkObj", record}, {"giveAll", shown}});
  for (const Key field : {"name", "text", "bgImage", "bgMask"})
    description.set(field, record[field] ? record[field] : defaults[field]);
  return description;
}

void Deeplinks::takeReward(const Value& rewardInfo) const {
  const Value reward = rewardInfo;  // which may be a place in the list
  // Removing the gift before anything is granted means a second call with the same gift finds
  // nothing and pays nothing, unless an equal one is waiting. A gift whose digest does not match
  // its contents is dropped from the list without being paid.
  if (!reward || !removePending(reward["hash"]) || reward["hash"].text() != digestOf(reward)) return;
  // Worked out before the exp is added, because reaching the highest level would make
  // getRewardInfoDesc leave the exp out of the animation.
  const Value shown = getRewardInfoDesc(reward)["giveAll"];
  if (reward["exp"]) main::level->addExp(reward["exp"].number());
  if (const Value& money = reward["addCurrency"]) main::level->addCurrency(money[1], money[2].number());
  for (const Value& entry : reward["addSeasonExp"].items())
    main::seasonEvent->addSeasonExp(entry[1], entry[2].number());
  for (const Value& item : reward["give"].items()) main::inventory->addItemInfo(item.copy());
  for (const Value& entry : shown.items()) main::animation->addItem(entry);
  ledger::save();
}

// Opens at most one card per call. When a card is already open or the map is covered it returns
// without marking anything, so a later call tries again. The mark is kept by objId, so two gifts
// from one record share a single showing.
void Deeplinks::verifyOpenUI() const {
  for (const Value& reward : pending().items()) {
    if (!table[reward["objId"]] || main::cache->get("openDeeplinkUITable", reward["objId"])) continue;
    if (main::interface->isOpen(kCard) || !main::map->isUncovered()) return;
    main::cache->edit({"openDeeplinkUITable", reward["objId"]}, true);
    return main::interface->open(kCard, Value::record({{"rewardInfo", reward}}));
  }
}

void Deeplinks::exportFile() const {
  std::string text;
  for (const Value& record : getObjList()) {
    if (!text.empty()) text += "\n";
    // The printed link uses the first path in needDeeplink.
    text += ">- " + record["id"].str() + "\ndeeplink= vastelsurvival://" +
            record.get("needDeeplink", 1).str() + "\n";
    if (const Value offer = getAddOfferObj(record))
      text += "offer= " + offer["id"].str() + " tier_id= " + std::string(offer["tierId"].text("nil")) + "\n" +
              itemLine(offer["itemList"]);
    if (const Value& gifts = record.get("eventForReward", "give"); gifts.length() > 0)
      text += "Бесплатная награда:\n" + itemLine(gifts);
  }
  main::file->save("_deeplink_list.txt", text);
}

}  // namespace vastel
