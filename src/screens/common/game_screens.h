#pragma once

#include "ui/screen.h"

namespace vastel {

// The screens as the game arranges them: those that stay over the map, and the categories of the bottom bar,
// of which one is open at a time.
class GameScreens final : public ScreenRegistry {
 public:
  GameScreens();
  ~GameScreens() override;

  void createAll() override;
  void closeAll(const std::vector<Key>& kept = {}) override;
  void afterChangeProfile() override;

  void openCategory(const Value& idOrRecord, Key category) override;
  bool checkOpenCategory(Key screen, Key category) override;
  void closeAllCategories() override;
  void setPress(Key category) override;

 protected:
  void tick() override;  // the darkness of the night

 private:
  Value groups_;
  bool isCreated_ = false, isMinimised_ = false;
  int listener_ = 0;
};

}  // namespace vastel
