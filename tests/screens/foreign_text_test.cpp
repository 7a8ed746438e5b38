/*
 * Feeds random text into the online screens and the chat's input field, to see that nothing fails
 * while it is received, edited, laid out and drawn. Noise makes the texts from a seed; the fixture
 * wraps them in protocol events, letters or stored records and sends them along the paths that
 * real ones take. Each round opens one screen, lets a hundred things happen to it, moves the clock
 * on and draws every text on the stage. Since all choices come from one generator, any added or
 * removed draw changes everything that follows it for the same seed.
 */
#include <gtest/gtest.h>

#include <random>

#include "engine/controls.h"
#include "engine/foreign_text.h"
#include "engine/text_layout.h"
#include "online_game.h"
#include "protocol/frame.h"
#include "rules/account/profile.h"
#include "rules/level/level.h"
#include "rules/shop/mail.h"
#include "screens/shown_game.h"

// What strangers, a server of whatever kind and an input method may send, shown and edited in the real
// screens. scripts/fuzz plays this for long: FUZZ_TEXTS tells how many texts, FUZZ_SEED which.
namespace vastel {
namespace {

using namespace std::string_view_literals;

// Text that is no number counts as 0, because atol reports no errors.
long setting(const char* name, long usual) {
  const char* given = std::getenv(name);
  return given ? std::atol(given) : usual;
}

// Words of all scripts, signs that nobody sees, and bytes that are no text.
class Noise {
 public:
  // The standard fixes the output of mt19937, so a seed gives the same numbers on every platform.
  explicit Noise(long seed) : random_(static_cast<uint32_t>(seed)) {}
  // Gives 0 to count - 1. The count must be above 0, as it is the divisor.
  int draw(int count) { return static_cast<int>(random_() % count); }
  template <size_t N>
  std::string_view one(const std::string_view (&list)[N]) {
    return list[draw(N)];
  }
  // Joins up to nine pieces, so the result may be empty. Pieces are put together without regard to
  // character borders, and a cut sequence may meet bytes that happen to complete it.
  std::string text() {
    // The sv suffix keeps the NUL piece one byte long. A view made from the plain literal would
    // end at the NUL and be empty, which the loop below takes as the order for random bytes.
    static constexpr std::string_view kPieces[] = {"a",
                                                   " ",
                                                   "\n",
                                                   "12:30",
                                                   "Ёж",
                                                   "Groß",
                                                   "שלום",
                                                   "مرحبا",
                                                   "می‌خواهم",
                                                   "नमस्ते",
                                                   "ภาษาไทย",
                                                   "안녕",
                                                   "ㅎ",
                                                   "こんに",
                                                   "葛󠄀",
                                                   "👩‍👩‍👧",
                                                   "🏴󠁧󠁢󠁳󠁣󠁴󠁿",
                                                   "❤️",
                                                   "e\u0301\u0302",
                                                   "\u200B",
                                                   "\u200D",
                                                   "\u202E",
                                                   "\u2063",
                                                   "\uFEFF",
                                                   "{0}",
                                                   "<num>",
                                                   "/to ",
                                                   " /m ",
                                                   "[M]",
                                                   "<command_salute>",
                                                   "\xff",
                                                   "\x80\x80",
                                                   "\xc0\x80",
                                                   "\xed\xa0\x80",
                                                   "\xf4\x90\x80\x80",
                                                   "\xe2\x82",
                                                   "\0"sv,
                                                   "\t\r\x1b"};
    std::string text;
    for (int left = draw(10); left > 0; --left) {
      // One time in four the piece stays empty, which stands for a random byte, drawn anew at each
      // repetition.
      const std::string piece(draw(4) ? one(kPieces) : std::string_view());
      // About one piece in fifty is repeated up to 299 times, which gives very long words and
      // piles of combining marks; 0 times drops the piece.
      const int times = draw(50) ? 1 : draw(300);
      for (int time = 0; time < times; ++time)
        text += piece.empty() ? std::string(1, char(draw(256))) : piece;
    }
    return text;
  }

 private:
  std::mt19937 random_;
};

class ForeignTexts : public testing::Test, protected ShownGame {
 protected:
  ForeignTexts() {
    // The fonts are defined before the fallback list names them. russo_one is defined but is not
    // among the fallbacks.
    for (const char* name : {"freemono", "russo_one", "hangul", "kana", "freeserif"})
      engine::defineFont(name, "fonts/" + std::string(name) + ".ttf");
    engine::setFallbackFonts({"freemono", "hangul", "kana", "freeserif"});
    engine::setDefaultFont("freemono");
    startOnlineGame();
    main::level->editHeroValue("levelMax", 20);
    main::profile->edit("rulesWasRead", 1);
  }

  // As a server sends it that lets everything pass.
  template <class Event>
  void tell(const Event& event) {
    // Counts 1001, 1002 and so on up to 30000, then begins again at 1; 0 is not used.
    index_ = index_ % 30000 + 1;
    const std::string frame = protocol::serializeBinary(event, index_);
    // A text that makes the frame too long is dropped here without a word, so some events of a
    // round may not arrive.
    if (frame.size() <= protocol::kLargestFrame)
      main::multiplayer->Engine.handleRequestBinary(
          protocol::cipherFrame(frame, ownServer().deployment.gameKey));
  }
  // As it is read from a file or an answer.
  Value stored(std::initializer_list<Key> fields) {
    // Each field becomes text two times in three, otherwise a number from 0 to 98, so that readers
    // also meet the wrong type. The way through JSON and back leaves what a real file or answer
    // could hold.
    Value record = Value::table();
    for (const Key field : fields)
      record.set(field, noise.draw(3) ? Value(noise.text()) : Value(noise.draw(99)));
    return fromJson(toJson(record));
  }

  void hearLine() {
    using namespace protocol;
    // One line in ten comes from the system user, and half of those carry the ban notice in place
    // of noise. Other senders have the ids 2 to 31, few enough for the same one to return under
    // another name.
    const int sender = noise.draw(10) ? noise.draw(30) + 2 : kSystemUser;
    const std::string text = sender == kSystemUser && noise.draw(2) ? "[system_ban_info]" : noise.text();
    tell(NetChatInfoEvent{.messages = {{++number_, sender, noise.text(), noise.draw(5), text,
                                        std::vector{noise.text(), noise.text()}}}});
  }
  void seeSomebody() {
    // The stranger stands exactly where the hero is, so distance cannot keep him out of view.
    tell(protocol::NetPlayersLocationEvent{
        .players = {{noise.draw(30) + 2, static_cast<float>(heroAt("x")), static_cast<float>(heroAt("y")), 0,
                     noise.text(), noise.text(), noise.text()}}});
  }
  void getGift() {
    const Value entry = Value::list({noise.draw(3) ? Value("wood") : Value(noise.text()), 1 + noise.draw(9)});
    // One gift in five has noise where the list of items belongs, which tests the parser itself.
    // Braces are evaluated from left to right, so the store entry sees the number already raised
    // for the gift and refers to the same one.
    tell(protocol::NetGiftInfoEvent{
        .gifts = {{++number_, noise.text(), noise.draw(5) ? toJson(Value::list({entry})) : noise.text()}},
        .store = {{number_, noise.draw(2) ? "1700009999" : noise.text(), ""}}});
  }
  void beCalled() {
    tell(protocol::NetHelpInfoEvent{.queryId = ++number_,
                                    .senderId = noise.draw(30) + 2,
                                    .senderName = noise.text(),
                                    .senderData = noise.text()});
  }
  void getLetter() {
    const int id = static_cast<int>(main::multiplayer->hero.getUserId());
    local::Accounts& accounts = ownServer().accounts();
    // The old letters go first, so the mailbox does not grow from call to call; the loop below
    // then adds one to five.
    for (const Value& old : accounts.getLetters(id)) accounts.removeLetter(id, old["id"]);
    for (int left = noise.draw(5); left >= 0; --left)
      accounts.addLetter(id, noise.text(), noise.draw(9), ownServer().getSeconds());
    main::mail->verifyLoadServer();
  }
  void meetCloudSave() {
    main::interface->open(
        "cloud_sync",
        Value::record({{"dataServer", stored({"hardId", "seconds", "sessionTime", "version", "name"})}}));
  }

  void arrive() {
    // To add a kind of arrival, put its method here; the draw follows the size of the table.
    static constexpr void (ForeignTexts::*kArrivals[])() = {
        &ForeignTexts::hearLine, &ForeignTexts::seeSomebody, &ForeignTexts::getGift,
        &ForeignTexts::beCalled, &ForeignTexts::getLetter,   &ForeignTexts::meetCloudSave};
    (this->*kArrivals[noise.draw(std::size(kArrivals))])();
  }

  // Works on the input field of the chat, so that screen must be open; the test calls it on no
  // other.
  void edit() {
    static constexpr std::string_view kKeys[] = {"left",      "right",  "up", "down", "home", "end",
                                                 "backspace", "delete", "a",  "x",    "c",    "v"};
    auto* field = screen("chat")["input"].as<engine::TextField>();
    const engine::Point middle = obj::getObjXY(screen("chat")["input"]);
    switch (noise.draw(5)) {
      case 0:
        return engine::typeText(noise.text());
      case 1:
        return engine::composeText(noise.text());
      case 2:
        // From 300 left of the middle to 299 right of it, so that the caret lands at various
        // places in the text.
        return tapAt({middle.x + noise.draw(600) - 300, middle.y});
      case 3:
        return field->focus();
      default:
        field->focus();
        engine::pressKey(
            {.key = noise.one(kKeys), .isShift = noise.draw(3) == 0, .isControl = noise.draw(3) == 0});
    }
    // The other actions have returned by now. What they left in the field is judged here after a
    // later key press, when deleting or cutting may have split a character.
    EXPECT_FALSE(isBroken(field->text()));
  }

  static bool isBroken(std::string_view text) {
    for (size_t at = 0; at < text.size();) {
      const engine::Character character = engine::characterAt(text, at);
      if (character.code == 0xFFFD && character.length == 1) return true;
      at += character.length;
    }
    return false;
  }

  static void draw(engine::Group& group) {
    // Walks over a copy of the list, so a change to the group's children does not upset the loop.
    for (const auto& child : std::vector(group.children())) {
      if (const auto* text = dynamic_cast<engine::Text*>(child.get())) engine::drawText(*text, 0.3);
      if (auto* inner = dynamic_cast<engine::Group*>(child.get())) draw(*inner);
    }
  }

  Noise noise{setting("FUZZ_SEED", 1)};

 private:
  int index_ = 1000, number_ = 0;  // beyond those that the server itself gives
};

TEST_F(ForeignTexts, HarmNobodyWhoReadsOrEditsThem) {
  constexpr int kInSight = 100;
  // The chat stands here three times in six and so gets half of the rounds, as it is the screen
  // with an input field.
  static constexpr std::string_view kScreens[] = {"chat", "chat", "chat", "gift", "player_choose", "shop"};
  // Counts in whole rounds: 1000 texts make 10 rounds, and 1050 make 11.
  for (long left = setting("FUZZ_TEXTS", 1000); left > 0; left -= kInSight) {
    main::interface->closeAll();
    const Key open(noise.one(kScreens));
    main::interface->open(open, open == Key("shop") ? Value::record({{"categoryId", "mail"}}) : Value());
    for (int i = 0; i < kInSight; ++i) open == Key("chat") && noise.draw(2) ? edit() : arrive();
    engine::advance(400);
    draw(engine::stage());
    // The checks in edit() do not stop the test by themselves; this ends it after the round in
    // which one failed.
    ASSERT_FALSE(HasFailure()) << left << " texts before the end";
  }
}

}  // namespace
}  // namespace vastel
