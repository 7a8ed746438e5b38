/*
 * Keeps the record of paid transactions and store purchases in the profile, and writes game and
 * profile to the disk. A seller asks isDelivered, gives the goods, notes the transaction and then
 * saves; the note is only in memory until that save.
 */
#include "rules/shop/ledger.h"

#include "base/helpers.h"
#include "engine/time.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel::ledger {

bool isDelivered(const Value& transaction) {
  return main::profile->get("transactionTable").has(transaction["identifier"]);
}

void noteDelivered(const Value& transaction) {
  // Only the key counts, the 1 is never read here. A transaction without an identifier leaves no
  // note.
  if (const Key id(transaction["identifier"]); !id.isNone()) main::profile->edit({"transactionTable", id}, 1);
}

void addHistory(const Value& product, const Value& caps) {
  const std::tm now = engine::localTime();
  const std::optional<double> time = main::server->getTime();
  // The time of day is kept as hours with decimals: 14:45 gives 45 / 0.6 = 75, so 14.75. Sunday, 0
  // in tm_wday, becomes 7. Without server time that field stays empty.
  main::profile->edit("inappList",
                      Value::record({{"id", product["id"]},
                                     {"caps", caps},
                                     {"timeServer", time ? Value(*time) : Value()},
                                     {"timeInGame", main::character->get("timeInGame").number()},
                                     {"timeFloat", now.tm_hour + math2::round(now.tm_min / 0.6) / 100},
                                     {"dayWeek", now.tm_wday == 0 ? 7 : now.tm_wday}}),
                      "insert");
}

bool save() {
  const bool isSaved = main::game->saveNow();
  // The profile is written even when the game could not be; the answer speaks for the game alone.
  main::profile->saveNow();
  return isSaved;
}

bool saveDeal() {
  constexpr double kDealTime = 60;
  main::profile->edit("timeInGame", kDealTime, "+");
  main::character->edit("timeInGame", kDealTime, "+");
  return save();
}

}  // namespace vastel::ledger
