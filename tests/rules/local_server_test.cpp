/*
 * Runs the account server inside the test process and talks to it through answer(), with no
 * network between. A request is a record enciphered with the shared key; the server works on files
 * in folders of its own, and the helpers unpack the reply. Where a request is not enough, tests
 * reach into the Accounts behind it, change the database by hand or open a second Accounts over
 * the same file to see what was really stored. The last test drives the limiter of senders alone,
 * with a clock it sets itself.
 */
#include "../server/local_server.h"

#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>

#include "base/json.h"
#include "engine/codec.h"
#include "own_folders.h"
#include "protocol/master.h"

namespace vastel::local {
namespace {

// The same key goes into deployment.json and enciphers the requests, so the two must match or the
// server could read none of them. The fixed bytes of the first test hold for this key only.
constexpr const char* kKey = "0123456789abcdef0123456789abcdef";

class LocalServerTest : public testing::Test {
 protected:
  LocalServerTest() {
    // Both files must exist before the server is built, as it reads its keys when it starts. The
    // receiptKey signs the purchases further down.
    engine::writeFile("deployment.json",
                      toJson(Value::record({{"masterKey", kKey}, {"receiptKey", "test"}})));
    engine::writeFile("public/map.png", "pixels");
    // The clock stands still, so replies that carry the time can be compared byte for byte. Tests
    // that need time to pass move switches.timeShift instead.
    server = std::make_unique<LocalServer>(
        LocalServer::Options{.publicFolder = engine::pathOf("public", engine::Folder::documents),
                             .clock = [] { return 1700000000123.0; }});
  }
  // Returns only the data part of the reply. A refusal has none, so it comes back as an empty
  // value that reads as false. The reply is parsed as plain JSON, which works while
  // switches.isCiphered is off.
  Value post(const std::string& path, const Value& record) {
    return fromJson(server->answer({"POST", path, protocol::writeRequest(record, kKey)}).body)["data"];
  }
  Value ask(const std::string& path, const char* json) { return post(path, fromJson(json)); }
  // Unlike post(), this gives the whole reply, so callers look for error or id at its top level.
  Value get(const std::string& path) { return fromJson(server->answer({"GET", path, ""}).body); }
  // An upload without a save is enough to open an account. Ids count up from 1 in the order of
  // first sign-in, and a login seen before gets its old id back; tests rely on both.
  Value signIn(const char* login) {
    return post("/save_2.0",
                Value::record({{"account_uid", login}, {"device_uid", "d"}, {"name", "Ann"}}))["user_id"];
  }

  // Declared before the server, so the folders are set up first and go away only after the server
  // has closed its files.
  OwnFolders folders;
  std::unique_ptr<LocalServer> server;
};

TEST_F(LocalServerTest, BothSidesSpeakTheAgreedBytes) {
  // These bytes are fixed on purpose. Encoding and decoding with the same changed code would still
  // agree, while the other side of the protocol would no longer understand it.
  const char* request = "data=RsGEfoaUffZSB6tbzigco37lIN32MU7_uTseX3FrJfE=";
  const char* reply = "wPXjNHn2Ohu92O7Mayd1G7luXxg0Crjx2Li5EKnTtnaMsG24kssRJTWRZK25HkZm";
  EXPECT_EQ(protocol::writeRequest(Value::record({{"code", "TEST"}}), kKey), "data=Z5UNlMlJ_HmxGvHfkcpHGg==");
  EXPECT_EQ(protocol::writeRequest(Value::record({{"code", "promo"}}), kKey), request);
  EXPECT_EQ(protocol::readReply(reply, kKey).get("data", "time").number(), 1700000000123);
  EXPECT_FALSE(protocol::readReply(R"( {"result":1})", kKey));

  // The last argument is how often the code may be used, so the same request succeeds once and is
  // then refused.
  server->accounts().addCode("promo", "[]", 1);
  EXPECT_EQ(server->answer({"POST", "/promocode", request}).body, R"({"result":1,"data":{"present":"[]"}})");
  EXPECT_EQ(server->answer({"POST", "/promocode", request}).body, R"({"result":0})") << "used up";
  server->switches.isCiphered = true;
  EXPECT_EQ(server->answer({"GET", "/time", ""}).body, reply);
}

TEST_F(LocalServerTest, ACodeIsTheSameInCapitals) {
  server->accounts().addCode("Katya", "[]");
  // The second code replaces the first, as they differ only in case. Its present and its single
  // use both apply, so the next try finds nothing left.
  server->accounts().addCode("KATYA", "[1]", 1);
  EXPECT_EQ(server->accounts().useCode("katya").str(), "[1]");
  EXPECT_FALSE(server->accounts().useCode("Katya"));
}

// A game forgets a code that is refused for good, and with it what it was for.
TEST_F(LocalServerTest, ACodeThatComesTooSoonIsRefusedForNowOnly) {
  server->accounts().addCode("promo", "[]", 1);
  const auto statusOf = [&](const char* code) {
    const std::string form = protocol::writeRequest(Value::record({{"code", code}}), kKey);
    return server->answer({"POST", "/promocode", form, "10.0.0.1"}).status;
  };
  // A wrong code is still answered with status 200, which the game takes as final. After ten of
  // them the eleventh request gets another status although its code is right, and a minute later
  // the same code is heard again.
  for (int count = 0; count < 10; ++count) EXPECT_EQ(statusOf("guess"), 200);
  EXPECT_NE(statusOf("promo"), 200);
  server->switches.timeShift = 60'000;
  EXPECT_EQ(statusOf("promo"), 200);
}

TEST_F(LocalServerTest, RefusesWhatItCannotUseAndGoesOn) {
  signIn("a"), signIn("b");
  const auto form = [](const char* json) { return protocol::writeRequest(fromJson(json), kKey); };
  // Covers text that can't be deciphered, a form cut short, a body five bytes over kLargestBody,
  // fields of the wrong type or size, another player's id, paths that climb out of the public
  // folder, plain and escaped, and a wrong method. All must get the same short refusal, with no
  // hint of the reason.
  const Request requests[] = {
      {"POST", "/save_2.0", "data=nonsense"},
      {"POST", "/save_2.0", form(R"({"account_uid":"a","device_uid":"d"})").substr(0, 27)},
      {"POST", "/save_2.0", "data=" + std::string(kLargestBody, 'A')},
      {"POST", "/save_2.0", form(R"({"account_uid":"","device_uid":"d"})")},
      {"POST", "/save_2.0", form(R"({"account_uid":7,"device_uid":"d"})")},
      {"POST", "/save_2.0", form(R"({"account_uid":"a","device_uid":"d","slot":1e300,"data":"{}"})")},
      {"POST", "/save_2.0", form(R"({"account_uid":"a","device_uid":"d","slot":1,"data":"{\"data\":5}"})")},
      {"POST", "/load_2.0", form(R"({"account_uid":"a","user_id":2})")},
      {"POST", "/load_2.0", form(R"({"account_uid":"' OR 1=1 --","user_id":""})")},
      {"POST", "/name_2.0", form(R"({"account_uid":"a","user_id":1,"name":"x\"; DROP TABLE users"})")},
      {"POST", "/post/list/guess", form(R"({"account_uid":"a","user_id":1})")},
      {"GET", "/public/resources/../deployment.json", ""},
      {"GET", "/public/resources/%2E%2E%2Fdeployment.json", ""},
      {"GET", "/security/retrive/1/", ""},
      {"GET", "/save_2.0", ""}};
  // The loop variable refers into the array, so the subtraction gives the index of the request
  // that failed.
  for (const Request& request : requests)
    EXPECT_EQ(server->answer(request).body, R"({"result":0})") << &request - requests << request.target;
  EXPECT_EQ(server->answer({"GET", "/public/resources/map.png", ""}).body, "pixels");
  // None of the refused requests may have added or changed an account, so b still has id 2 as at
  // its first sign-in.
  EXPECT_EQ(signIn("b").number(), 2);
}

TEST_F(LocalServerTest, TheLongerPlayedSaveStaysUnlessForced) {
  // Uploads into slot 2, then loads all slots at once and returns the time that was kept. The
  // empty slot 1 must come back as an empty text, not be left out.
  const auto keptAfter = [&](int time, bool isForced) {
    post("/save_2.0", fromJson(R"({"account_uid":"a","device_uid":"d","slot":2})")
                          .set("force", isForced)
                          .set("data", R"({"data":{"timeInGame":)" + std::to_string(time) + "}}"));
    const Value whole = fromJson(ask("/load_2.0", R"({"account_uid":"a","user_id":""})")["save"].text());
    EXPECT_EQ(whole["data1"], Value(""));
    return whole.get("data2", "timeInGame").number();
  };
  // 50 is stored, 40 is shorter and changes nothing, and 30 gets in only by force.
  EXPECT_EQ(keptAfter(50, false), 50);
  EXPECT_EQ(keptAfter(40, false), 50);
  EXPECT_EQ(keptAfter(30, true), 30);
}

TEST_F(LocalServerTest, WhoseGameWasNotKeptForAnotherOneIsToldSo) {
  const auto isAcknowledged = [&](const char* game, int time, bool isForced) {
    const Value save = Value::record({{"gameId", game}, {"timeInGame", time}});
    return post("/save_2.0", fromJson(R"({"account_uid":"a","device_uid":"d","slot":1})")
                                 .set("force", isForced)
                                 .set("data", toJson(Value::record({{"data", save}}))))
        .isTable();
  };
  // An upload may be acknowledged without being stored. With 50 kept, the same game's 40 is fine
  // because the longer save holds its progress. The second game's 60 is refused although it is
  // longer, since another game has the slot, and only force replaces it.
  EXPECT_TRUE(isAcknowledged("first", 50, false));
  EXPECT_TRUE(isAcknowledged("first", 40, false)) << "the longer one of the same game is there";
  EXPECT_FALSE(isAcknowledged("second", 60, false));
  EXPECT_TRUE(isAcknowledged("second", 10, true));
}

TEST_F(LocalServerTest, KilledInTheMiddleOfItsWorkItHasEverySaveThatItAcknowledged) {
  // The large filler makes each upload take a while, so that the kill has a chance to land in the
  // middle of a write.
  const std::string ballast(100'000, 'x');
  const auto upload = [&](int time) {
    const Value save = Value::record({{"timeInGame", time}, {"ballast", ballast}});
    return post("/save_2.0", fromJson(R"({"account_uid":"a","device_uid":"d","slot":1})")
                                 .set("data", toJson(Value::record({{"data", save}, {"profile", save}}))));
  };
  int acknowledged = 0;
  for (int round = 0; round < 8; ++round) {
    int ends[2];
    ASSERT_EQ(pipe(ends), 0);
    const pid_t child = fork();
    ASSERT_GE(child, 0);
    if (child == 0) {
      close(ends[0]);
      // The child reports a time only after the server acknowledged it, so whatever the parent
      // reads must be in the database afterwards.
      for (int time = acknowledged + 1; upload(time) && write(ends[1], &time, sizeof time) > 0;) ++time;
      // Leaves at once without running the cleanup of the test program, which belongs to the
      // parent.
      _exit(1);
    }
    // The parent must give up its own writing end, or the reading loop below would wait for ever
    // after the child is dead.
    close(ends[1]);
    const auto hear = [&] { return read(ends[0], &acknowledged, sizeof acknowledged) > 0; };
    EXPECT_TRUE(hear());
    usleep(round * 700);  // each round at another point of the next upload
    kill(child, SIGKILL);
    // Waits until the child is really gone, then reads what is left in the pipe, so that
    // acknowledged holds the last time reported.
    waitpid(child, nullptr, 0);
    while (hear()) continue;
    close(ends[0]);

    // Opens the file afresh, as a restarted server would. The kept time may be greater than the
    // reported one, because the kill can fall between storing and reporting, but never smaller.
    Accounts kept(engine::pathOf("accounts.db", engine::Folder::documents));
    const Value save = kept.getSave(1, 1);
    EXPECT_GE(save["timeInGame"].number(), acknowledged);
    EXPECT_EQ(save["ballast"].text().size(), ballast.size());
    // Slot 0 holds the profile. It came with the save in one upload, so the two must be stored
    // together or not at all.
    EXPECT_EQ(kept.getSave(1, 0)["timeInGame"], save["timeInGame"]) << "the profile of the same upload";
  }
}

TEST_F(LocalServerTest, AGamesOwnServerOutlivesDamagedAccounts) {
  signIn("a");
  // Closes the database first, so that the file read next is complete and nothing writes over the
  // damaged one.
  server.reset();
  const std::string whole = *engine::readFile("accounts.db"), junk(whole.size() / 2, 'x');
  // Tries two kinds of damage: a file of nearly full length whose second half is junk, and one
  // that is junk from its first byte. With startsAnew set, the server begins an empty database
  // both times, so b becomes player 1.
  for (const std::string& damaged : {whole.substr(0, junk.size()) + junk, junk}) {
    engine::writeFile("accounts.db", damaged);
    server = std::make_unique<LocalServer>(LocalServer::Options{.startsAnew = true});
    EXPECT_EQ(signIn("b").number(), 1);
    server.reset();
  }
  engine::writeFile("accounts.db", junk);
  // Without startsAnew the server still comes up but signs nobody in, and the damaged file stays
  // as it was, so that it can be examined or restored.
  server = std::make_unique<LocalServer>(LocalServer::Options{});
  EXPECT_FALSE(signIn("b"));
  EXPECT_EQ(engine::readFile("accounts.db"), junk) << "an operator decides for himself";
}

TEST_F(LocalServerTest, ANameBelongsToOnePlayer) {
  signIn("a"), signIn("b");
  // Both signed in as Ann. The later one gets its id added after a # sign, which keeps names apart
  // without refusing the sign-in.
  EXPECT_EQ(server->accounts().find(Accounts::By::id, 2)["name"].text(), "Ann#2");
  // With is_check_name the name is only asked about, not taken. Capitals don't make it another
  // name.
  EXPECT_EQ(
      ask("/name_2.0", R"({"account_uid":"b","user_id":2,"name":"ann","is_check_name":true})")["available"],
      Value(false));
  EXPECT_FALSE(ask("/name_2.0", R"({"account_uid":"b","user_id":2,"name":"Ann"})")["name_updated"]);
  EXPECT_TRUE(ask("/name_2.0", R"({"account_uid":"b","user_id":2,"name":"Bob"})")["name_updated"]);
}

TEST_F(LocalServerTest, OnlyAPaidPurchaseGetsAnOrderAndAlwaysTheSame) {
  const std::string facts = R"({"orderId":"t1","productId":"caps1"})";
  const auto order = [&](const char* sku, const char* key) {
    // The signature covers the facts text exactly as sent. The fallback of -1 tells a reply
    // without any order_id from an order refused with 0.
    return post("/purchases/validate",
                fromJson(R"({"store":"google","transaction_id":"t1"})")
                    .set("sku", sku)
                    .set("payload", facts + "\n" + engine::hmacSha512(facts, key)))["order_id"]
        .number(-1);
  };
  EXPECT_EQ(order("caps1", "test"), 1);
  EXPECT_EQ(order("caps1", "test"), 1);
  // The signature is right here, but it was given for caps1, so it doesn't pay for another
  // product.
  EXPECT_EQ(order("caps9", "test"), 0);
  EXPECT_EQ(order("caps1", "forged"), 0);

  engine::writeFile("products.json", R"({"caps1":{"price":99,"currency":"RUB"}})");
  // Both receipts are signed correctly. The sum in the signed receipt is held against
  // products.json, so 1.00 fails against 99, and the price of 1 that the request itself claims
  // doesn't help.
  for (const std::string paid : {"99.00", "1.00"}) {
    Value card = fromJson(R"({"store":"yookassa","transaction_id":"p","product_id":"caps1","price":1})");
    card.set("purchase_data", R"({"id":"p","amount":{"currency":"RUB","value":")" + paid + R"("},"token":")" +
                                  engine::hmacSha512("p " + paid + " RUB", "test") + "\"}");
    EXPECT_EQ(post("/purchases/validate", card)["succesfull"], Value(paid == "99.00"));
  }
}

TEST_F(LocalServerTest, AModeratorsKeyOpensNoLoginAndEndsWithHisPin) {
  server->accounts().setModerator(signIn("a"), 1, "1234");
  signIn("b");
  const auto keyFor = [&](const std::string& pin) {
    // The key is only for holders of the master key, so this reply is enciphered even while
    // switches.isCiphered is off.
    const std::string reply = server->answer({"GET", "/security/retrive/1/" + pin, ""}).body;
    EXPECT_FALSE(reply.starts_with(R"({"result":1)")) << "for everybody to read";
    return protocol::readReply(reply, kKey).get("data", "key").str();
  };
  const std::string search = "/search/id/2/" + keyFor("1234");
  const Value found = get(search);
  EXPECT_EQ(found["id"].number(), 2);
  // The search doesn't give away b's login. The uid found in its place lets the moderator rename
  // player 2 and nobody else, and it can't load a save.
  EXPECT_NE(found["account_uid"], Value("b"));
  const auto rename = [&](int userId) {
    return post("/name_2.0",
                Value::record({{"account_uid", found["account_uid"]}, {"user_id", userId}, {"name", "Bob"}}));
  };
  EXPECT_FALSE(rename(1));
  EXPECT_TRUE(rename(2)["name_updated"]);
  EXPECT_FALSE(post("/load_2.0", Value::record({{"account_uid", found["account_uid"]}, {"user_id", 2}})));

  EXPECT_TRUE(get("/search/id/2/")["error"]);
  // A new pin ends the keys made with the old one, and setting the level to 0 ends the last key as
  // well.
  server->accounts().setModerator(1, 1, "another");
  EXPECT_TRUE(get(search)["error"]);
  const std::string next = "/search/id/2/" + keyFor("another");
  EXPECT_FALSE(get(next)["error"]);
  server->accounts().setModerator(1, 0, "");
  EXPECT_TRUE(get(next)["error"]);
}

TEST_F(LocalServerTest, WrongPinsCostAWaitThatGrowsForWhoGuesses) {
  server->accounts().setModerator(signIn("a"), 1, "1234");
  const auto isTaken = [&](const char* pin, const char* sender) {
    return server->answer({"GET", std::string("/security/retrive/1/") + pin, "", sender}).body !=
           R"({"result":0})";
  };
  double waited = 0;
  // Three wrong pins are free, and the next ones cost 2, 4 and 8 seconds. The waits add up to 2, 6
  // and 14 seconds on the clock. One millisecond before each end even the right pin is refused,
  // and that try doesn't lengthen the wait.
  for (const int seconds : {0, 0, 0, 2, 4, 8}) {
    EXPECT_FALSE(isTaken("0000", "10.0.0.1"));
    if (seconds == 0) continue;
    server->switches.timeShift = (waited += seconds) * 1000 - 1;
    EXPECT_FALSE(isTaken("1234", "10.0.0.1")) << seconds;
    server->switches.timeShift += 1;
  }
  EXPECT_TRUE(isTaken("1234", "10.0.0.1"));
  EXPECT_FALSE(isTaken("0000", "10.0.0.1"));
  // The wait belongs to the sender, so the owner of the pin can still get in from elsewhere while
  // somebody guesses.
  EXPECT_TRUE(isTaken("1234", "10.0.0.2"));
}

TEST_F(LocalServerTest, TheKeysOfTheGameServerAreForThoseWhoHaveTheMasterKey) {
  const std::string reply = server->answer({"GET", "/settings/2.0/client", ""}).body;
  // Looks through the raw reply first: the key must not stand there in plain text, and appears
  // only after deciphering.
  EXPECT_EQ(reply.find(server->deployment.gameKey), reply.npos);
  EXPECT_EQ(protocol::readReply(reply, kKey).get("data", "servers", 1, "encryption_key"),
            Value(server->deployment.gameKey));
}

TEST_F(LocalServerTest, ANameLooksLikeNobodyElses) {
  // The lists below hold views into these strings, so they must live as long as the lists. 24
  // letters are the most a name may have, and 25 are refused.
  const std::string longest(24, 'x'), tooLong(25, 'x'), heavy = "M" + std::string(90, '\x80');
  const std::vector<std::string_view> names = {
      "Ann",        "Bob Lee",    "O. Бендер",  "דוד",        "สมชาย",          "안녕",
      "🙂",       "(R2)",       longest,      "น้ำ",         "ㅋㅋ",           "Änne",
      "D'Artagnan", "O’Brien",    "Jean-Luc 2", "xX_Вася_Xx", "DJ Ёжик!",       "São João",
      "Iñaki",      "Groß",       "김Kim",      "佐々木",     "タロー・ヤマダ", "さくら♪",
      "ДимаPRO",    "xXВасяXx",   "¡Olé!",      "«Волк»",     "Я — волк",       "„Wilk”",
      "GROẞ",       "Anna❤️", "☢Зона☢",     "🇩🇪Hans",     "がんばれ！",     "「影」﨑山",
      "ｻｸﾗ",        "†騎士†"};
  for (const std::string_view name : names) EXPECT_TRUE(Accounts::isName(name)) << name;
  // Mixing scripts is not refused as such: ДимаPRO and 김Kim passed above, while Bоss with a
  // Cyrillic о among Latin letters fails. Ann#2 is refused because the server itself builds such
  // names for players whose name was taken.
  const std::vector<std::string_view> refused = {
      "",           " Ann",           "Ann ",         "Ann  Lee", "Ann\u00A0Lee", "Ann\u200B",
      "Ann\u200D",  "A\nB",           "Ann\xFF",      "[M]Boss",  "［M］Boss",    "Vastel",
      "VASTEI",     "Vаstеl",         "Ann#2",        tooLong,    heavy,          "Ａnn",
      "𝐀nn",        "A\u0308nne",     "〚M〛Boss",    "Ѵαsteł",   "Vas\u0335tel", "Boss\uFFF0",
      "Bo\u2065ss", "Boss\U000E0080", "葛\U000E0100", "Bоss",     "Bסss",         "Ꭰan",
      "ㅤ"};
  for (const std::string_view name : refused) EXPECT_FALSE(Accounts::isName(name)) << name;
  EXPECT_FALSE(Accounts::isName("Boss: yes")) << "the chat has a name and a colon before each line";
}

TEST_F(LocalServerTest, AModeratorRenamesNobodyOfAHigherLevel) {
  for (const char* login : {"a", "b", "c"}) signIn(login);
  Accounts& accounts = server->accounts();
  // Player 1 is a moderator of level 1, player 2 of level 2, and player 3 is none. A moderator's
  // key thus works on 3 and on the lower moderator, but not upwards from 1 to 2.
  accounts.setModerator(1, 1, "123456"), accounts.setModerator(2, 2, "654321");
  const std::string low = accounts.getKey(1, "123456"), high = accounts.getKey(2, "654321");
  EXPECT_TRUE(accounts.isStandIn(3, Accounts::standInFor(3, low)));
  EXPECT_TRUE(accounts.isStandIn(1, Accounts::standInFor(1, high)));
  EXPECT_FALSE(accounts.isStandIn(2, Accounts::standInFor(2, low)));
}

TEST_F(LocalServerTest, NobodyTakesANameThatReadsAsAnothers) {
  signIn("a"), signIn("b");
  Accounts& accounts = server->accounts();
  ASSERT_TRUE(accounts.rename(1, "Bill"));
  // Only the first pair spells out its type, and the list takes its element type from it. Names
  // are compared by their look, so even two different smileys count as the same.
  for (const auto& [his, like] : {std::pair{"O'Brien", "O’Brien"},
                                  {"DRAGL", "ᎠᎡᎪᏀᏞ"},
                                  {"Змей", "3мей"},
                                  {"Максим Кротов", "МАКСИМ КРОТОВ"},
                                  {"Anna", "Aппa"},
                                  {"Anna❤️", "Anna❤"},
                                  {"サクラ", "ｻｸﾗ"},
                                  {"Jean-Luc", "Jean–Luc"},
                                  {"น้ำ", "น้้ำ"},
                                  {"Max🙂", "Max🙃"}})
    EXPECT_EQ(Accounts::lookOf(his), Accounts::lookOf(like)) << his;
  for (const char* name : {"BiII", "Вill", "Віll"}) {
    EXPECT_FALSE(accounts.isNameFree(name, 2)) << name;
    EXPECT_FALSE(accounts.rename(2, name)) << name;
  }
  for (const char* name : {"Вилл", "Bíll", "Bille"}) EXPECT_TRUE(accounts.rename(2, name)) << name;
  accounts.database.change("UPDATE users SET name = 'Лев' WHERE id = 1");  // as earlier servers did
  // The name was changed past rename(), so the new Accounts must go by what the table says now:
  // Лев is taken, also when written with a Latin e, and Bill is free again.
  Accounts now(engine::pathOf("accounts.db", engine::Folder::documents));
  EXPECT_FALSE(now.isNameFree("Лeв", 2));
  EXPECT_TRUE(now.isNameFree("Bill", 2));
}

TEST_F(LocalServerTest, WhatAnEarlierServerTookHarmsNobodyAnyMore) {
  signIn("a"), signIn("b"), signIn("c"), signIn("d"), signIn("e");
  server->accounts().rename(4, "Bess");
  Database& old = server->accounts().database;
  old.change("UPDATE users SET name = ? WHERE id = 1", {"M" + std::string(32'000, '\x80')});
  old.change("UPDATE users SET name = ? WHERE id = 2", {"[M]Boss"});
  old.change("INSERT INTO messages (id, message) VALUES (1, ?), (2, ?)", {"good \xFF morning", "Obey\u2063"});
  old.change("UPDATE users SET name = ? WHERE id = 3", {"Bess\uFFF0"});
  old.change("UPDATE users SET name = ? WHERE id = 5", {"Веss\uFFF0"});
  // Marks the file as one from before the present rules, so that the next Accounts to open it goes
  // over the stored names and messages.
  old.change("PRAGMA user_version = 0");
  Accounts now(engine::pathOf("accounts.db", engine::Folder::documents));
  EXPECT_LT(now.find(Accounts::By::id, 1)["name"].text().size(), 200u);
  // A name that would be refused today stays if it can be shown without harm, while the overlong
  // one is cut down.
  EXPECT_EQ(now.find(Accounts::By::id, 2)["name"].text(), "[M]Boss");
  // Without the invisible sign the name is Bess, which player 4 already has, so the id is added.
  // The Cyrillic spelling of player 5 reads the same and is treated alike.
  EXPECT_EQ(now.find(Accounts::By::id, 3)["name"].text(), "Bess#3");
  EXPECT_EQ(now.find(Accounts::By::id, 5)["name"].text(), "Веss#5");
  EXPECT_EQ(now.database.row("SELECT message FROM messages")["message"].text(), "good \uFFFD morning");
  EXPECT_EQ(now.database.row("SELECT message FROM messages WHERE id = 2")["message"].text(), "Obey\u2063");
}

TEST_F(LocalServerTest, ASaveIsKeptAsItCameButForBrokenBytes) {
  const char* name = "a name that nobody here has ever read";
  const auto loaded = [&](const std::string& data) {
    post("/save_2.0", fromJson(R"({"account_uid":"a","device_uid":"d","slot":1})").set("data", data));
    return ask("/load_2.0", R"({"account_uid":"a","user_id":"","load_slot":1})")["save"].str();
  };
  // The save is awkward on purpose: a second timeInGame lies deeper inside, and a text holds an
  // escaped quote and unmatched brackets. Whoever cuts the save out by counting brackets must skip
  // what stands in texts.
  const std::string save = R"({"timeInGame":5,"x":{"timeInGame":9},")" + std::string(name) + R"(":"[\"}"})";
  EXPECT_EQ(loaded(R"({"profile" : [] , "data" : )" + save + " }"), R"({"data":)" + save + "}");
  // The time is 6, one more than in the first upload, or the earlier save would be kept and this
  // one never seen. The broken byte becomes the replacement character, and the rest stays as it
  // came.
  const std::string start = R"({"data":{"timeInGame":6,"name":")", end = R"("}})";
  EXPECT_EQ(loaded(start + '\xFF' + end), start + "\uFFFD" + end);
  // The field name must not be used as a Key anywhere else, since this asks whether handling the
  // save has registered it.
  EXPECT_TRUE(Key::passing(name).name().empty()) << "it has been kept for ever";
}

TEST_F(LocalServerTest, KeysThatCannotBeReadAreNeverMadeAnew) {
  const std::string damaged = R"({"masterKey":"0123)";
  server.reset();
  // Builds a server only to learn why it won't start. An empty text means that it did start, which
  // fails both searches below.
  const auto reasonNow = [] {
    try {
      LocalServer({});
    } catch (const std::exception& fault) {
      return std::string(fault.what());
    }
    return std::string();
  };
  engine::writeFile("deployment.json", damaged);
  EXPECT_NE(reasonNow().find("deployment.json is damaged"), std::string::npos) << reasonNow();
  EXPECT_EQ(engine::readFile("deployment.json"), damaged);
  engine::removeFile("deployment.json");
  // A folder of that name exists but can't be read as a file, which must not be taken for a
  // missing one. The reason given differs from that for damaged text.
  engine::makeFolder("deployment.json");
  EXPECT_NE(reasonNow().find("deployment.json can't be read"), std::string::npos) << reasonNow();
}

TEST(Senders, MayDoEverythingButNotWithoutEnd) {
  double now = 1e12;
  Senders senders([&] { return now; });
  // Counts the lines let through before the first wait, and gives up at 100 so that a sender
  // without a limit ends the loop too.
  const auto countLines = [&](const char* sender) {
    int count = 0;
    while (count < 100 && senders.getWait(sender, Senders::Deed::line) == 0) ++count;
    return count;
  };
  EXPECT_EQ(countLines("10.0.0.1"), 20);
  EXPECT_EQ(countLines("10.0.0.2"), 20);
  EXPECT_EQ(countLines(""), 100) << "the game that carries the server";
  // The clock runs in milliseconds, but the wait is given in seconds. Calls are counted apart from
  // lines, so they are still free.
  EXPECT_EQ(senders.getWait("10.0.0.1", Senders::Deed::line), 2);
  EXPECT_EQ(senders.getWait("10.0.0.1", Senders::Deed::call), 0);
  // One line comes back every 2 seconds, so 4 seconds allow two. The refused tries in between have
  // not used anything up.
  now += 4000;
  EXPECT_EQ(countLines("10.0.0.1"), 2);
  now -= 1e11;
  // The wait may not grow with the jump of the clock. Its bound of 40 seconds is the full
  // allowance of 20 lines at 2 seconds each.
  EXPECT_LE(senders.getWait("10.0.0.1", Senders::Deed::line), 40) << "a clock that was set back";
}

}  // namespace
}  // namespace vastel::local
