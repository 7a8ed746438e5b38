/*
 * Runs the tests and turns every logged error into a failure unless the running test has announced
 * it. failAt, hooked to engine::onError, looks for any announced part within the message.
 * Housekeeper empties that list and starts afresh before each test, so an announcement never
 * carries over to the next.
 */
#include <gmock/gmock.h>

#include <algorithm>

#include "afresh.h"
#include "base/kept_lists.h"
#include "engine/log.h"
#include "errors.h"
#include "folders.h"

namespace {

std::vector<std::string> expected;

void failAt(std::string_view error) {
  const auto names = [error](const std::string& part) { return error.find(part) != std::string_view::npos; };
  if (std::ranges::none_of(expected, names)) ADD_FAILURE() << "The log says: " << error;
}

class Housekeeper : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    expected.clear();
    vastel::startAfresh();
  }
  void OnTestProgramEnd(const testing::UnitTest&) override { vastel::endGame(); }
};

}  // namespace

void vastel::expectError(std::string part) { expected.push_back(std::move(part)); }

int main(int count, char** arguments) {
  testing::InitGoogleMock(&count, arguments);
  // The listener list takes ownership and deletes the Housekeeper itself.
  testing::UnitTest::GetInstance()->listeners().Append(new Housekeeper);
  engine::onError = failAt;
  vastel::keepListsBelow(resourcesFolder() + "/content/");
  vastel::keepListsBelow(projectFolder() + "/content/");
  return RUN_ALL_TESTS();
}
