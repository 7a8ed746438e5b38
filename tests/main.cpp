#include <gmock/gmock.h>

#include "afresh.h"
#include "base/kept_lists.h"
#include "folders.h"

namespace {

class Housekeeper : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override { vastel::startAfresh(); }
  void OnTestProgramEnd(const testing::UnitTest&) override { vastel::endGame(); }
};

}  // namespace

int main(int count, char** arguments) {
  testing::InitGoogleMock(&count, arguments);
  testing::UnitTest::GetInstance()->listeners().Append(new Housekeeper);
  vastel::keepListsBelow(resourcesFolder() + "/content/");
  vastel::keepListsBelow(projectFolder() + "/content/");
  return RUN_ALL_TESTS();
}
