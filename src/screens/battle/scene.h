#pragma once

#include <optional>

#include "screens/battle/field.h"
#include "screens/battle/queue.h"
#include "screens/battle/token.h"

namespace vastel::battle {

// What the weapon in hand would do to the chosen target: its blast or cone, the chances, the line of the shot
// and what stands in its way.
void showPreview(Unit& unit, Unit* target, Cell* cell);
void hidePreview();

// What a tap on a cell means: the first one chooses, the second one acts.
void cellTap(Spot spot);

// A battle on the screen: the field, a token for each unit, the two columns of "battle_ui", and the queue
// that plays what the rules tell. Between battles it holds nothing.
class Scene final : public Stage {
 public:
  ~Scene() override { group.remove(); }

  Widget group;
  std::optional<Field> map;
  Queue animation;
  Widget warning;  // the one that is shown

  // Null for a unit that has none.
  Token* getToken(int unitId);
  Widget getTokenGroup(int unitId);
  void setScreenBlock(bool isOn) const { group["top"]["screenBlock"]->isHitTestable = isOn; }

  void create() override;
  void firstRound() override;
  void remove() override;
  void createUnit(const Unit& unit, bool isVisible) override;
  void update() override;
  void attackSelect(const Unit& unit, const Unit* target, const Cell* cell, bool isAttack) override;
  void attackDeselect() override;
  void show(const Event& event, const Props& props) override;
  bool isPlaying() const override { return animation.isPlaying(); }

 private:
  std::map<int, Token> tokens_;
  std::vector<engine::Ref<engine::Picture>> pictures_;  // kept ready
};

Scene& scene();

}  // namespace vastel::battle
