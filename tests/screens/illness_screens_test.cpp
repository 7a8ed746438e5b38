/*
 * Checks the list of illnesses and the card from which a treatment is started. Both tests give the
 * survivor an illness through the Patient fixture, open the screen, and press its buttons as a
 * player would. The illness records are then changed by healing or by passing time, and the screen
 * has to follow at its next update.
 */
#include "base/registry.h"
#include "rules/patient.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

class IllnessScreenTest : public Patient<ShownGame> {
 protected:
  // Gives the headings as well as the entries, in the order shown.
  static Ids rows() {
    Ids texts;
    for (const Widget& row : ScrollWidget(screen("disease_list")["list"]).rows())
      texts.push_back(row.getText());
    return texts;
  }
  static std::string name(Key disease) { return main::disease->get(disease, "name").str(); }
  static void tap(const Widget& button) { main::button->run(button); }
};

TEST_F(IllnessScreenTest, TheListFollowsWhatTheSurvivorHas) {
  // The good effect is caught first, yet the list must put it last, under its own heading.
  for (const Key id : {Key("speed_walk"), Key("luxation_arm"), Key("dysentery")}) catchIt(id);
  main::interface->open("disease_list");
  const std::string bad = strings["disesas_and_traumas"].str(), good = strings["buff"].str();
  EXPECT_EQ(rows(), (Ids{bad, name("luxation_arm"), name("dysentery"), good, name("speed_walk")}));
  // With nothing chosen yet, the first entry below the heading is shown, not the heading itself.
  EXPECT_EQ(screen("disease_list")["title"].getText(), name("luxation_arm"));
  EXPECT_TRUE(main::button->getObj("disease_healing")->isVisible);
  EXPECT_FALSE(main::button->getObj("disease_state")->isVisible);

  // Row 0 is the heading and row 1 the arm, so row 2 is dysentery.
  tap(ScrollWidget(screen("disease_list")["list"]).rows()[2]);
  EXPECT_EQ(screen("disease_list")["title"].getText(), name("dysentery"));
  EXPECT_FALSE(main::button->getObj("disease_healing")->isVisible);
  EXPECT_TRUE(main::button->getObj("disease_state")->isVisible);

  main::disease->removeDiseaseAll("dysentery");
  main::interface->update("disease_list");
  // The chosen illness is gone, so the choice falls back to the first one left.
  EXPECT_EQ(screen("disease_list")["title"].getText(), name("luxation_arm"));
  main::disease->skipAll({.day = 365});
  main::interface->update("disease_list");
  EXPECT_FALSE(main::interface->isOpen("disease_list")) << "there is nothing to show";
}

TEST_F(IllnessScreenTest, ATreatmentBeginsFromItsCard) {
  // The record stays tied to the illness, so the progress read from it below is up to date.
  const Value wound = catchIt("bullet_wound_arm");
  const Value& treatment = main::disease->get("bullet_wound_arm", "healTable", "heal2");
  main::interface->open("disease_craft", Value::record({{"diseaseInfo", wound}, {"event", treatment}}));
  EXPECT_EQ(screen("disease_craft")["title"].getText(), treatment["name"].text());
  EXPECT_TRUE(screen("disease_craft")["impact"]->isVisible);
  // The things that the treatment needs must be there before the start button is pressed.
  provide(treatment);
  tap(screen("disease_craft")["start"]);
  EXPECT_FALSE(main::interface->getObj("disease_craft"));
  // Exactly the time of the treatment passes, after which one step of healing is counted.
  main::character->tickStats(treatment["spendTime"].number());
  EXPECT_EQ(wound["progressHealing"].number(), 1);

  main::interface->open("disease_craft");
  tap(screen("disease_craft")["start"]);
  EXPECT_FALSE(main::interface->getObj("disease_craft"));
}

}  // namespace
}  // namespace vastel
