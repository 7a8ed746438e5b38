/*
 * Redeems typed codes: it notes the code with a number in the survivor's save, asks the master
 * server, and turns the returned list of grants into changes of the game. use() checks the wait
 * and the survivor, saves, then calls ask(); a reply goes to redeem(), which removes the note and,
 * if there are grants, applies them and starts the wait. askAgain() sends the codes still noted
 * with their old numbers and shows no messages. A grant is a list counted from 1, with its verb,
 * currency or item first; the table of verbs is searched before the other two.
 */
#include <algorithm>
#include <functional>
#include <map>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/device.h"
#include "protocol/grants.h"
#include "rules/account/master_server.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/job_board.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/migration/version_switch.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/new_year.h"
#include "rules/shop/ledger.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/installation.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr double kCooldown = 43200 + 1;  // seconds; the last one still counts
constexpr int kNumberLength = 16;

// A grant is a list: its verb, then what the verb takes.
using Grant = const Value&;

// In {"exp", 250} the verb is entry 1 and the amount entry 2.
double amount(Grant grant) { return grant[2].number(); }

void edit(Registry& record, Grant grant) {
  // Entry 2 is the path, 3 the operation, "=" when it is missing, and 4 the value. An empty path
  // changes nothing.
  if (const std::vector<Key> path = grant[2].path(); !path.empty())
    record.table.edit(path, grant[4], grant[3].text("="));
}

void addQuest(Grant grant, bool isQuiet) {
  main::quest->addQuest({.id = grant[2], .stepId = grant[3].whole(), .isNew = isQuiet, .notOpen = isQuiet});
}

void takeBarQuest(Grant grant) {
  const Base base = main::baseNpc->getBase(grant[2]);
  const Value job = main::barQuest->table[grant[3]];
  // A job that the table doesn't hold ends here, before the base is touched.
  if (!job) return;
  main::baseNpc->updateObj(base);
  JobBoard(base).takeQuest(job, grant[4].whole());
}

void takeItems(Grant grant) {
  const Value need = Value::list({Value::list({grant[2], grant[3].number(1), true})});
  main::craft->run({.event = Value::record({{"need", need}}), .notInventoryCheck = true});
}

void changeMoney(const Value& id, double change) {
  if (id.isText()) Inventory::addMoney(id, change);
}

// The names must stand in the same order as in protocol::kGrantVerbs, as the assertion below
// compares them pair by pair; a new verb goes into both.
constexpr std::pair<std::string_view, void (*)(Grant)> verbs[] = {
    {"exp", [](Grant g) { main::level->addExp(math2::round(amount(g))); }},
    {"pointPerk", [](Grant g) { main::level->addPointPerk(math2::round(amount(g))); }},
    {"pointRecipe", [](Grant g) { main::level->addPointRecipe(math2::round(amount(g))); }},
    {"editCharacter", [](Grant g) { edit(*main::character, g); }},
    {"editProfile", [](Grant g) { edit(*main::profile, g); }},
    {"editSetting", [](Grant g) { edit(*main::setting, g); }},
    {"addAlly",
     [](Grant g) {
       main::ally->add(NewAlly::of(Value::list({g[2], g[3], g[4], g[5]})));
     }},
    {"offer_start", [](Grant) { main::offer->runGenerateObj("promocode"); }},
    {"exp_boost_time", [](Grant g) { main::level->boost.buy(amount(g)); }},
    {"add_quest",
     [](Grant g) {
       if (main::quest->get(g[2])) addQuest(g, true);
     }},
    {"spend_caps", [](Grant g) { main::profile->spendCaps(amount(g)); }},
    {"add_caps", [](Grant g) { main::profile->addCaps(amount(g)); }},
    {"set_caps", [](Grant g) { main::profile->setCaps(amount(g)); }},
    {"quest_step", [](Grant g) { addQuest(g, false); }},
    {"bar_quest_step", takeBarQuest},
    {"bar_quest_remove", [](Grant g) { main::barQuest->removeFull(g[2]); }},
    {"addBalls", [](Grant g) { main::newYear->addBalls(amount(g)); }},
    {"spendBalls", [](Grant g) { main::newYear->spendBalls(amount(g)); }},
    {"addSnowSign", [](Grant g) { main::newYear->addSnowSign(amount(g)); }},
    {"spendSnowSign", [](Grant g) { main::newYear->spendSnowSign(amount(g)); }},
    {"item_remove", [](Grant g) { main::inventory->removeItem(g[2]); }},
    {"item_need", takeItems},
    {"convertPointRecipes", [](Grant) { VersionSwitch::convertPointRecipes(); }},
    {"addCurrency", [](Grant g) { changeMoney(g[2], g[3].number()); }},
    {"spendCurrency", [](Grant g) { changeMoney(g[2], -g[3].number()); }},
    {"addWeather",
     [](Grant g) {
       main::character->edit("weather", {});
       main::weather->run(g[2]);
     }},
    {"groupShopAB",
     [](Grant g) {
       if (!Key(g[2]).isNone()) main::profile->edit({"groupShopAB", g[2]}, g[3]);
       main::shop->updateCategoryAll();
     }},
    {"addMail",
     [](Grant g) {
       main::mail->addItemInfo({.item = Value::list({g[2], g[3]}), .category = "promocode"});
     }},
};

// The server's operator is told of a verb that no game knows.
static_assert(std::ranges::equal(verbs, protocol::kGrantVerbs, {},
                                 [](const auto& verb) { return verb.first; }));

// What is no verb may be money or an item.
void apply(Grant grant) {
  const Value id = grant[1];
  if (!id.isText()) return;
  // Verbs come first and return at once, so one named like an item would hide that item, and the
  // animation below isn't reached for them. What matches neither verb, money nor item is passed
  // over.
  for (const auto& [name, run] : verbs)
    if (id == Value(name)) return run(grant);
  if (Inventory::isMoney(id))
    Inventory::addMoney(id, amount(grant));
  else if (main::itemlist->get(id))
    main::inventory->addItemInfo(grant);
  else
    return;
  // Items and caps get the animation; other money is added without it.
  if (id == Value("caps") || !Inventory::isMoney(id)) main::animation->addItem(grant);
}

// The dead take nothing. And who has chosen an empty slot in the menu still has the last survivor in memory,
// but doesn't mean him.
bool isSomebodyThere() {
  const int slot = main::setting->get("slot").whole(1);
  const Character& survivor = *main::character;
  // A survivor without a slotId counts as the chosen slot's own.
  return survivor.get("inventory") && !survivor.get("isDead") && survivor.get("slotId").whole(slot) == slot;
}

void refuse(const std::string& text) { main::interface->tell(tr("error"), text); }

// A code is noted in the save, under a number of its own, before the server hears of it. Whoever shows that
// number again gets the same present: a game that ended before it had the gift asks once more at its next
// start.
constexpr Key kAsked = "promoTable";

void redeem(const std::string& code, const Value& grants) {
  // The note is removed in the same run that applies the gifts, ahead of the save, so that later
  // starts don't ask for them again.
  main::character->edit({kAsked, code}, {});
  // A code that gives nothing is forgotten without starting the twelve-hour wait.
  if (grants.length() == 0) return main::game->save();
  for (const Value& grant : grants.items()) apply(grant);
  main::profile->edit("timePromo", main::server->getOfflineTime());
  ledger::saveDeal();
  main::setting->save();
}

// Without an answer the code stays noted.
void ask(const std::string& code, const std::function<void(bool isGiven)>& done) {
  const Value number = main::character->get(kAsked, code);
  main::masterServer->promocode(code, number.text(), [=](const Value& reply) {
    const Value grants = fromJson(reply["present"].text());
    const bool isOurs =
        main::character->get(kAsked, code) == number;  // no other survivor has taken his place
    // An empty reply leaves the note for askAgain(). A changed survivor gets nothing either: the
    // number noted in his table isn't this one.
    if (reply && isOurs) redeem(code, grants);
    if (done) done(grants.length() > 0);
  });
}

}  // namespace

void MasterPromocodeController::use(std::string_view code) {
  // A pasted one often brings blanks along.
  code.remove_prefix(std::min(code.find_first_not_of(' '), code.size()));
  // "  AB " has become "AB " by now, and its last blank goes: 3 - (1 + 1) = 1. With blanks alone
  // the view is already empty, npos + 1 wraps to 0 and nothing is removed.
  code.remove_suffix(code.size() - (code.find_last_not_of(' ') + 1));
  if (code.empty()) return;
  const ServerConfig& config = main::server->config;
  // Handled before the time is asked for, so these two codes need no server time and don't start a
  // wait.
  if (code == config.getSecret("codeLiftWait")) return main::profile->edit("timePromo", {});
  if (code == config.getSecret("codeShowAppId")) return refuse(engine::device().appId);
  const std::optional<double> time = main::server->getTime();
  if (!time) return refuse(tr("notAccessToServer"));
  if (!TEST_BUILD && isLasting(main::profile->get("timePromo"), kCooldown, *time))
    return refuse(tr("notTimePromocode"));
  // With nobody to take them, the gifts would be lost.
  if (!isSomebodyThere()) return refuse(tr("promocodeNeedsGame"));
  const std::string asked(code);
  // A code typed again after a lost answer keeps its number, for which the server gives the same
  // present.
  if (!main::character->get(kAsked, asked)) main::character->edit({kAsked, asked}, randomKey(kNumberLength));
  // The note must be saved before the server hears of the code; if that fails, nothing is sent.
  if (!main::game->saveNow()) return;
  main::interface->open("loading");
  ask(asked, [](bool isGiven) {
    main::interface->close("loading");
    if (!isGiven) refuse(tr("notExistPromocode"));
  });
}

void MasterPromocodeController::askAgain() {
  if (!main::server->getTime() || !isSomebodyThere()) return;
  // A copy is walked, since redeem() removes codes from the table itself. The wait isn't checked
  // here: use() did that before it noted the code.
  const Value asked = main::character->get(kAsked).copy();
  for (const auto& [code, number] : asked) ask(code.text(), {});
}

}  // namespace vastel
