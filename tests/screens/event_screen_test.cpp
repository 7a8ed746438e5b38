/*
 * Opens event pages in the running game and measures what is on them, once for each language,
 * since longer texts take more room. Another test gives a page a response with fractions and reads
 * the gains shown under its text.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "rules/survivor/game.h"
#include "shown_game.h"
#include "test_items.h"

namespace vastel {

class EventPage : public testing::TestWithParam<const char*>, protected ShownGame {
 protected:
  EventPage() {
    // Saved before the launch, so that the game starts in this language.
    main::setting->edit("language", GetParam());
    main::setting->save();
    launch();
    main::game->start({.isNew = true, .hardId = "easy"});
    engine::advance(1000);
  }
  // Whether the last row of a list can be brought into its window.
  static bool showsItsEnd(const ScrollWidget& list) {
    const std::vector<Widget> rows = list.rows();
    // An empty list counts as not showing its end. Otherwise the last row's bottom plus half the
    // window must fit into the content, with 1 to spare for rounding: a bottom at 700 in a window
    // of 400 needs a content height of at least 899.
    return !rows.empty() && rows.back().getBottom() + list.getHeight() / 2 <= list.getContentHeight() + 1;
  }
};

TEST_P(EventPage, EveryPageFitsOrScrollsAndItsAnswersStayInTheirRows) {
  for (const Value& event : story::inOrder(main::randomEvent->getAll()))
    for (const Value& page : story::getEpisodeObjList(event)) {
      SCOPED_TRACE(event["id"].str() + " " + page["id"].str());
      screens().open("random_event", Value::record({{"eventObj", event}, {"episodeObj", page}}));
      const ScrollWidget answers(screen("random_event")["choiceList"]);
      EXPECT_TRUE(showsItsEnd(ScrollWidget(screen("random_event")["textArea"])));
      EXPECT_TRUE(showsItsEnd(answers));
      for (const Widget& row : answers.rows()) {
        EXPECT_LE(row["text"].getHeight(), row["bg"].getHeight());
        EXPECT_LE(row["text"].getRight(), row["bg"].getRight());
      }
    }
}
INSTANTIATE_TEST_SUITE_P(Languages, EventPage, testing::Values("ru", "en"));

class EventGains : public testing::Test, protected ShownGame {};

TEST_F(EventGains, OfAMealThatHardlyFitsThePageTellsWholePoints) {
  main::game->start({.isNew = true, .hardId = "easy"});
  const Value event = main::randomEvent->get("road_hut"), page = story::getEpisode(event, 3);
  story::setResponse(page, listOf("{character= {food= 1.36, water= 0.3, energy= -15}}"));
  screens().open("random_event", Value::record({{"eventObj", event}, {"episodeObj", page}}));
  const std::vector<Widget> rows = ScrollWidget(screen("random_event")["textArea"]).rows();
  std::vector<std::string> gains;
  // The gains are the children of the last row. Food of 1.36 is told as +1, water of 0.3 comes to
  // no whole point and gets no icon.
  for (const auto& icon : rows.back().as<engine::Group>()->children())
    gains.push_back(Widget(icon)["text"].getText());
  EXPECT_THAT(gains, testing::ElementsAre("+1", "-15"));
}

}  // namespace vastel
