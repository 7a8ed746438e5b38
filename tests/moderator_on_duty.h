#pragma once

#include "online_game.h"
#include "rules/online/moderator.h"

namespace vastel {

// An online game of a moderator who has given his PIN.
inline void startAsModerator(int level) {
  ownServer().accounts().setModerator(static_cast<int>(main::multiplayer->hero.getUserId()), level, "1234");
  startOnlineGame();
  main::masterServer->pincode.set("1234");
  main::masterServer->pincode.validate([](bool) {});
  engine::advance(100);
}

// So many players, "P1" and on, who were banned by that moderator; the last of them heads the list.
inline void banCrowd(int count, int authorId) {
  local::Database& database = ownServer().accounts().database;
  database.transaction([&] {
    for (int number = 1; number <= count; ++number) {
      const std::string name = "P" + std::to_string(number);
      const Value user =
          database.row("INSERT INTO users (account_uid, name) VALUES (?1, ?1) RETURNING id", {name});
      database.change(
          "INSERT INTO punishments (action, user_id, author_id, reason, time) VALUES ('baned', ?, ?, 'spam', "
          "60)",
          {user["id"], authorId});
    }
  });
}

}  // namespace vastel
