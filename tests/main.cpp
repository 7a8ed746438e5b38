#include <gmock/gmock.h>

#include "afresh.h"

namespace {

class Housekeeper : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override { vastel::startAfresh(); }
  void OnTestProgramEnd(const testing::UnitTest&) override { vastel::endGame(); }
};

}  // namespace

int main(int count, char** arguments) {
  testing::InitGoogleMock(&count, arguments);
  testing::UnitTest::GetInstance()->listeners().Append(new Housekeeper);
  return RUN_ALL_TESTS();
}
