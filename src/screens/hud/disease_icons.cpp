/*
 * Keeps a row of icon groups in step with the list of conditions that the disease rules report.
 * Each update reuses the group stored under a condition's id, creates missing ones, moves them
 * into their places and removes those no longer listed. A group holds up to five overlapping
 * copies for a stacked condition, and a tap opens the list with the data last remembered on the
 * group.
 */
#include <algorithm>

#include "rules/survivor/disease.h"
#include "screens/animation/animation.h"
#include "screens/hud/navigator.h"

// The row of what the survivor suffers and enjoys, beside the buttons for a pause and for help.
namespace vastel {

using namespace hud;

namespace {

constexpr size_t kMostGroups = 20;
constexpr int kMostCopies = 5;

double iconSize() { return 0.032 * SWK; }

void tapDisease(const Event& event) {
  screens().openCategory(Value::record({{"id", "disease_list"},
                                        {"diseaseInfo", event.widget("diseaseData")["info"]},
                                        {"isChooseDisease", true}}),
                         "character");
}

// One more copy behind the others, a little lower.
void addCopy(const Widget& group, const Value& record, int position) {
  const Widget icon = obj::create({.parent = group,
                                   .image = "image/battle/effect/" + record["iconFile"].str() + ".png",
                                   .width = iconSize(),
                                   .height = iconSize(),
                                   .y = 0.15 * iconSize() * position,
                                   .alpha = 0});
  icon->toBack();
  effect::fade(icon, 1, {.time = 300});
  group.remember(position + 1, icon.asValue());
}

// Copies sit under the keys 1 to kMostCopies, so index i is stored at i + 1. A stack of 7 is shown
// as 5; one that falls from 3 to 2 loses the icon under key 3.
void updateGroup(const Widget& group, const Value& data) {
  const Value record = data["obj"];
  const int copies = std::min(data["stack"].whole(1), kMostCopies);
  group.remember("diseaseData", data);
  const bool isDulled = main::disease->checkTraumaPainkiller(record);
  for (int i = 0; i < kMostCopies; ++i) {
    const Widget icon(group(i + 1));
    if (i >= copies)
      icon.remove();
    else if (!icon)
      addCopy(group, record, i);
    // Read again from the group, since addCopy may just have stored a new icon. Set on every pass,
    // so that icons which stay also follow a change in the painkiller's effect.
    if (i < copies) Widget(group(i + 1)).setFilter(isDulled ? Value("filter.greyscale") : Value());
  }
}

}  // namespace

void hud::updateDiseaseAll(Screen& navigator) {
  std::vector<Value> held = main::disease->getHaveIconGroupList();
  if (held.size() > kMostGroups) held.resize(kMostGroups);
  auto& groups = navigator.state<NavigatorState>().diseases;
  std::map<Key, Widget> due;
  double x = edge() + 2 * circleSize() + 0.01 * SHK + 0.75 * iconSize() - SW / 2;
  for (const Value& data : held) {
    Widget group = groups[data["id"]];
    if (!group)
      group = obj::create(
          {.parent = navigator.group, .group = true, .action = tapDisease, .soundId = "button_interface"});
    updateGroup(group, data);
    group->x = x, group->y = topEdge() + 0.6 * iconSize() - SH / 2;
    x += 1.1 * iconSize();
    due[data["id"]] = group;
  }
  for (const auto& [id, group] : groups)
    if (!due.contains(id)) group.remove();
  groups = std::move(due);
}

}  // namespace vastel
