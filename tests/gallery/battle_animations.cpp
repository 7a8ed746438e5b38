/*
 * Plays battle animations and lays captures of the screen side by side, so that a row shows one
 * animation over time. getEntries gathers the weapons whose looks differ, and the instances of
 * drawStrips take ten of them apiece by page number. For each row a fresh Duel is played and the
 * clock moved on step by step, with a capture after each step.
 */
#include <set>

#include "base/json.h"
#include "duel.h"
#include "engine/window.h"
#include "page.h"
#include "rules/survivor/character.h"

// Every look that a weapon's use has, as a strip of frames; ten to a page.
namespace vastel::battle {
namespace {

constexpr int kStrips = 10, kFrames = 8;

std::vector<Value> getEntries() {
  std::vector<Value> entries;
  std::set<std::string> seen;
  for (const auto& [id, record] : main::battle->weapon.table) {
    const Value& table = record["animTable"];
    const Value& entry = table[record["isHeal"]     ? Key("onHeal")
                               : record["isSummon"] ? Key("onSummon")
                                                    : Key("onAttack")];
    // The key is the animation's id, its type and whether the force is above 1; weapons that share
    // all three are shown once, by the first one met.
    if (seen.insert(toJson(Value::list({idOf(entry), entry["type"], record["explosionForce"].number() > 1})))
            .second)
      entries.push_back(Value::record({{"id", id}}));
  }
  // Those that no weapon has yet.
  for (const char* id : {"dracula_beam", "reaper_scythe", "ball_summon"})
    entries.push_back(Value::record({{"id", "fist"}, {"animTable", Value::record({{"onAttack", id}})}}));
  return entries;
}

// The page number is a template parameter because GalleryPage::Draw is a plain function pointer
// and can't carry a value.
template <int number>
void drawStrips(engine::Group& page) {
  main::character->createNew({});
  const std::vector<Value> entries = getEntries();
  const double wide = SW / kFrames, high = SH / kStrips;
  const Widget sheet = obj::create({.parent = engine::Ref<engine::Group>(&page), .group = true});
  for (int row = 0; row < kStrips && number * kStrips + row < std::ssize(entries); ++row) {
    const Value& entry = entries[number * kStrips + row];
    const Duel duel;
    duel.use(entry);
    for (int frame = 0; frame < kFrames; ++frame) {
      // Short steps first: the captures fall at 130, 260, 390 and 520, then at 820 and so on up to
      // 1720.
      engine::advance(frame < 4 ? 130 : 300);
      const Widget shot = obj::create({.parent = sheet,
                                       .width = wide - 2,
                                       .height = high - 2,
                                       .x = (frame + 0.5) * wide,
                                       .y = (row + 0.5) * high,
                                       .color = "white"});
      engine::Fill& fill = *shot->paint();
      fill.picture = engine::captureScreen();
      // A cell is SW / 8 by SH / 10, flatter than the screen, so the height takes 2.2 * 10 / 8 =
      // 2.75 to keep the picture's proportions.
      fill.scaleX = 2.2, fill.scaleY = 2.2 * wide / high * SH / SW;
    }
    obj::create({.parent = sheet,
                 .emText = entry["id"],
                 .left = 4,
                 .top = row * high,
                 .color = "white",
                 .fontSize = 20});
  }
  scene().remove();
}

const GalleryPage pages[] = {{"battle_animations_1", drawStrips<0>}, {"battle_animations_2", drawStrips<1>},
                             {"battle_animations_3", drawStrips<2>}, {"battle_animations_4", drawStrips<3>},
                             {"battle_animations_5", drawStrips<4>}, {"battle_animations_6", drawStrips<5>}};

}  // namespace
}  // namespace vastel::battle
