/*
 * Turns one way on from a quest step into plain data and then into widgets. describe() flattens
 * the quest, its step and the next step into a record; create() stacks text, hint and item grid
 * from that record, and createTarget() builds the row that leads to the map. The parts of the
 * panel are chained by height: each takes the bottom of the one above and returns its own, so they
 * must be added from top to bottom. Horizontal places are measured from the middle of the panel,
 * which spans width() / 2 to either side. The map button keeps just the id of the next step and
 * looks up the rest when pressed.
 */
#include "screens/quests/step_panel.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/quests/quest.h"
#include "screens/common/event_cells.h"
#include "screens/craft/looks.h"
#include "screens/items/panels.h"

namespace vastel::step_panel {

namespace {

constexpr int kColumns = 7;
// The order here is the order on screen: the first group that has entries starts at the right
// edge, and the later ones follow to its left.
constexpr Key kGroups[] = {"giveAll", "needAll", "needBuyerSell", "needEventItemSpend"};

double gap() { return 0.02 * SHK; }
double iconSize() { return 0.055 * SHK; }
double buttonWidth() { return 0.17 * SWK; }

// The final fallback covers "needEventItemSpend", so a key added to kGroups would get that label
// too unless it has a branch here.
std::string labelOf(Key group) {
  if (group == Key("giveAll")) return tr("reward");
  if (group == Key("needAll")) return tr("events.need");
  return group == Key("needBuyerSell") ? tr("needToSell") : tr("needToTransfer");
}

// An entry of a group as the cells of action cards take it.
Value cellOf(Key group, const Value& entry) {
  if (group == Key("giveAll")) return entry;
  // Entries of "needAll" hold the item and its amount at 1 and 2, those of the other two needs at
  // 2 and 3. Reading from the wrong offset would pair the amount with something else.
  const int item = group == Key("needAll") ? 1 : 2;
  return Value::list({entry[item], entry[item + 1], true}).set("countAll", entry["countAll"].number());
}

// The quest is looked up at the moment of the press, and the id remembered on the button is
// resolved against that quest, so no step object is kept in the widget.
void viewOnMap(const Event& event) {
  const Value info = main::quest->getCurrentQuest(), quest = main::quest->getQuestObj(info);
  const Value next = quests::getStepObj(quest, event.button()("nextId").whole());
  const auto point = quests::getTargetXY(quest, {.info = info, .stepObjNext = next});
  // With no place to show, the open categories stay as they are; they are closed only once the
  // arrow has been sent.
  if (!point) return;
  main::map->moveArrow(Value::record({{"x", point->x}, {"y", point->y}}));
  main::interface->closeAllCategories();
}

// Each of these puts its part below `top` and answers where it ends.

double addWords(const Widget& panel, const Value& text, double top) {
  // The text wraps at the full width, so its end is known only after it is built. That is why the
  // bottom is measured here and handed on.
  return obj::create({.id = "text",
                      .parent = panel,
                      .text = text,
                      .width = width(),
                      .left = -width() / 2,
                      .top = top,
                      .color = "black",
                      .fontSize = 0.034 * SHK,
                      .align = "left"})
      .getBottom();
}

// A picture with words beside it, on a shaded strip.
double addNote(const Widget& panel, Key id, const WidgetDescriptor& note, double spare, double top) {
  // `spare` is room kept free at the right: the words end one gap plus `spare` before the panel's
  // edge, which createTarget() uses for its button.
  const double left = gap() / 2 - width() / 2;
  // Made before the words so that it lies behind them. Its height of 1 is provisional, since the
  // real one depends on how the words wrap.
  const Widget strip =
      obj::create({.parent = panel, .width = width(), .height = 1, .color = {0, 0, 0, 0.08}});
  const Widget words = obj::create({.id = id,
                                    .parent = panel,
                                    .text = note.text,
                                    .width = width() - iconSize() - 2 * gap() - spare,
                                    .left = left + iconSize() + gap() / 2,
                                    .color = "black",
                                    .fontSize = 0.031 * SHK,
                                    .align = "left"});
  // The lower limit of 0.066 SHK keeps the strip taller than the picture of 0.055 SHK when the
  // words take a single line.
  const double height = std::max(words.getHeight(), 0.066 * SHK) + gap(), y = top + height / 2;
  strip.scaling(width(), height);
  strip->y = words->y = y;
  obj::create({.parent = panel, .image = note.image, .width = iconSize(), .y = y, .left = left});
  return top + height;
}

// Labels from the right to the left: two that overlap move apart, the left one further.
void spreadLabels(const std::vector<Widget>& labels) {
  // The shares 0.75 and 0.25 add up to the whole overlap, so the pair ends exactly one gap apart.
  // With an overlap of 8 the left label goes 6 to the left and the right one 2 to the right.
  for (size_t at = 1; at < labels.size(); ++at) {
    const double overlap = labels[at].getRight() + gap() - labels[at - 1].getLeft();
    if (overlap <= 0) continue;
    labels[at]->x -= 0.75 * overlap;
    labels[at - 1]->x += 0.25 * overlap;
  }
  // The first pass may push a label past the right edge or back against its right neighbour. This
  // one goes from the edge leftwards and moves labels only to the left, until each ends a gap
  // before the last.
  double edge = width() / 2;
  for (const Widget& label : labels) {
    label.position({.right = std::min(label.getRight(), edge)});
    edge = label.getLeft() - gap();
  }
}

// Needs at least one group, because size() - 1 is unsigned and would wrap at zero; create() checks
// this before the call. Each group is a block of its own columns, filled from the right, row by
// row.
double addItems(const Widget& panel, const Value& about, double top) {
  const std::vector<ItemGroup> groups = getStepParamList(about);
  // The gaps between groups are taken off first, so that seven columns and those gaps together fit
  // the width.
  const double pitch = (width() - gap() * static_cast<double>(groups.size() - 1)) / kColumns;
  const double labelHeight = 0.045 * SHK, rowHeight = 0.145 * SHK;
  std::vector<Widget> labels;
  double right = width() / 2, bottom = top;
  for (const auto& [key, count, columns] : groups) {
    for (int place = 0; place < count; ++place) {
      // Entries count from 1 and are taken from the last to the first, so a row reads in list
      // order from left to right. Five entries in two columns give 5 and 4 from the right, then 3
      // and 2, then 1.
      const Widget cell = createEventCell({.parent = panel, .entry = cellOf(key, about[key][count - place])});
      cell.position({.x = right - (place % columns + 0.5) * pitch,
                     .top = top + labelHeight + (place / columns) * rowHeight});
      bottom = std::max(bottom, cell.getBottom());
    }
    // The label is centred over the cells in use, not over all the columns granted: one entry in a
    // block of three has its label above the rightmost column.
    const double used = std::min(count, columns) * pitch;
    labels.push_back(obj::create({.parent = panel,
                                  .text = caption(labelOf(key)),
                                  .x = right - used / 2,
                                  .top = top,
                                  .color = looks::kFaint,
                                  .fontSize = 0.03 * SHK}));
    // The next group starts after the full block, even where its columns are partly empty.
    right -= columns * pitch + gap();
  }
  spreadLabels(labels);
  return bottom;
}

// One definition serves all target rows, since what differs between them is remembered on each
// row's own button.
const ScreenModule stepPanelModule("quests/step_panel", [] {
  main::button->init({.id = "quest_view_on_map",
                      .notGlobal = true,
                      .obj = panels::metalButton(tr("viewOnMap"), buttonWidth(), true),
                      .action = viewOnMap,
                      .soundId = "button_click"});
});

}  // namespace

Value describe(const Value& quest, const Value& info, const Value& next, int stepTextId) {
  const Value& current = quests::getStepObj(quest, quests::getCurrentStepId(info));
  // A quest without a current step is described by its completion step instead.
  const Value step = current ? current : quests::getStepObjComplete(quest);
  const bool isExtra = static_cast<bool>(next["isExtraQuest"]);
  const QuestDescription told = quests::getDescription(quest, {.info = info,
                                                               .stepObj = step,
                                                               .stepObjNext = next,
                                                               .stepTextId = stepTextId,
                                                               .isExtraQuest = isExtra,
                                                               .rewardId = quests::getRewardId(quest, step)});
  // The flag of the next step takes precedence over the quest's own.
  const Value flag = next["flagIcon"] ? next["flagIcon"] : quest["flagIcon"];
  return Value::record({{"text", told.text},
                        {"hint", told.hint},
                        {"giveAll", told.giveAll},
                        {"needAll", told.needAll},
                        {"needBuyerSell", told.needBuyerSell},
                        {"needEventItemSpend", told.needEventItemSpend},
                        {"target", told.areaId ? Value(told.target) : Value()},
                        {"flag", quests::getFlagImage(flag, isExtra)},
                        {"nextId", next["id"]}});
}

// Shares the columns in proportion to the counts. Groups without entries are left out, and the
// result keeps the order of kGroups.
std::vector<ItemGroup> getStepParamList(const Value& description) {
  std::vector<ItemGroup> groups;
  // A double, so that the share below is not cut down by integer division.
  double total = 0;
  for (const Key key : kGroups)
    if (const int count = description[key].length()) {
      groups.push_back({key, count});
      total += count;
    }
  // Pointers are sorted in place of the groups, which keeps the order on screen. They stay valid
  // because `groups` no longer grows after this point.
  std::vector<ItemGroup*> fewestFirst;
  for (ItemGroup& group : groups) fewestFirst.push_back(&group);
  std::ranges::stable_sort(fewestFirst, {}, &ItemGroup::count);
  int free = kColumns;
  // Small groups choose first, so a large one can't use up the columns before them. With counts 1
  // and 20 the shares round to 0 and 7; the first is raised to 1, and the second is cut to the 6
  // still free.
  for (ItemGroup* group : fewestFirst) {
    const int share = static_cast<int>(math2::round(group->count / total * kColumns));
    // The minimum of one column also matters to addItems(), which divides by this number.
    group->columns = std::max(std::min(share, free), 1);
    free -= group->columns;
  }
  return groups;
}

Widget create(const Value& about) {
  const Widget panel = obj::create({.group = true, .anchorChildren = Choice::yes});
  // A transparent rectangle that gives the group its full width and the gap at the bottom, even
  // when the text is short. It is stretched at the end, when the height is known, and then set to
  // start at 0.
  const Widget room = obj::create({.parent = panel, .width = width(), .height = 1, .color = {0, 0}});
  double bottom = addWords(panel, about["text"], gap() / 2);
  if (!about["hint"].text().empty())
    bottom = addNote(panel, "hint", {.text = about["hint"], .image = "icon_quest_hint"}, 0, bottom + gap());
  if (!getStepParamList(about).empty()) bottom = addItems(panel, about, bottom + gap());
  room.scaling(width(), bottom + gap());
  room.position({.top = 0});
  return panel;
}

Widget createTarget(const Value& about) {
  const Widget row = obj::create(
      {.group = true, .anchorChildren = Choice::yes, .data = Value::record({{"staysInSight", true}})});
  // The strip starts at 0, so its bottom is also its height and half of it is the middle line for
  // the button.
  const double bottom =
      addNote(row, "target", {.text = about["target"], .image = about["flag"]}, buttonWidth(), 0);
  obj::create({.id = "quest_view_on_map",
               .parent = row,
               .button = "quest_view_on_map",
               .y = bottom / 2,
               .right = (width() - gap()) / 2})
      .remember("nextId", about["nextId"]);
  return row;
}

}  // namespace vastel::step_panel
