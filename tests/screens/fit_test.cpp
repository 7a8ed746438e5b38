/*
 * Builds small pages on the main layer and asks findMisfits() what is wrong with them. A case
 * passes when the list of faults is empty or holds the one expected message.
 */
#include "fit.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "screens/shown_game.h"
#include "ui/layers.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

class FitTest : public testing::Test, protected ShownGame {
 protected:
  const Widget page = obj::create({.parent = engine::Ref(main::graphic->getLayer("ui_main")), .group = true});
  void SetUp() override { page.position({.x = SW / 2, .y = SH / 2}); }
  Widget put(WidgetDescriptor what) const {
    what.parent = page;
    return obj::create(what);
  }
};

TEST_F(FitTest, APictureMustNotHideAPartOfAText) {
  const WidgetDescriptor word{.text = "Bread and salt", .color = "black", .fontSize = 60};
  const WidgetDescriptor picture{.image = "image/items/porridge_can.png", .width = 100, .x = -150};
  // The opaque sheet covers the whole word, which counts as meant, so a picture above it is no
  // fault. The half transparent shade leaves the word visible, and the picture is still reported.
  const WidgetDescriptor sheet{.width = 900, .height = 300, .color = "white"},
      shade{.width = 900, .alpha = 0.5};
  const struct {
    WidgetList shown;
    bool isFault;
  } cases[] = {{{picture, word}, false},
               {{word, picture}, true},
               {{word, shade, picture}, true},
               {{word, sheet, picture}, false},
               {{word, word}, false}};
  for (const auto& [shown, isFault] : cases) {
    // Parts of the case before would otherwise lie over or under the new ones.
    page.as<engine::Group>()->removeChildren();
    for (const WidgetDescriptor& part : shown) put(part);
    if (isFault)
      EXPECT_THAT(findMisfits(), ElementsAre(HasSubstr("\"Bread and salt\" lies under")));
    else
      EXPECT_THAT(findMisfits(), IsEmpty());
  }
}

TEST_F(FitTest, APageThatScrollsMustShowAButton) {
  const ScrollWidget list(put({.scroll = true, .width = 600, .height = 200}));
  list.add(obj::create({.width = 500, .height = 180, .color = "beige"}));
  // The rows need 180 + 70 = 250 in a list 200 high, so the button's lower part is cut off until
  // the row is marked to stay in sight.
  list.add(obj::create({.defaultFile = "caption_green", .width = 300, .height = 70}));
  list.update();
  EXPECT_THAT(findMisfits(), ElementsAre(HasSubstr("out of sight")));
  list.rows()[1].remember("staysInSight", true);
  list.update();
  EXPECT_THAT(findMisfits(), IsEmpty());
}

}  // namespace
}  // namespace vastel
