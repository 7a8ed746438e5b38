/*
 * Reads the lists of units, weapons, enemies and terrain and checks that what they name exists:
 * ids, texts, pictures and sounds. getLists() gives the files and walk() goes through them field
 * by field, while the registries of main::battle give the finished records. The later tests play
 * fights with fixed seeds at chosen levels and count the wins, so a change of the lists or the
 * rules that upsets the balance shows here.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "../folders.h"
#include "../veteran.h"
#include "base/content.h"
#include "base/helpers.h"
#include "battle_links.h"
#include "services/texts/lists.h"

// The lists of all that fights, against each other and against the rest of the game.
namespace vastel::battle {
namespace {

class BattleLists : public testing::Test, protected Veteran {
 protected:
  // Every list of the folder as it is written.
  static Value getLists() {
    Value lists = Value::table();
    for (const std::string& file : contentFiles("battle")) lists.set(Key(file), content(file));
    return lists;
  }

  // Calls for every named field, however deep.
  template <class Visit>
  static void walk(const Value& table, Visit visit) {
    // Positions in a list are not passed to the visitor, but the tables under them are searched. A
    // named field that is itself a table is both passed on and searched, so a visitor sees a list
    // of ids whole before anything inside it.
    for (const auto& [key, part] : table) {
      if (key.isName()) visit(key, part);
      if (part.isTable()) walk(part, visit);
    }
  }
};

TEST_F(BattleLists, EveryIdNamesSomething) {
  const Battle& room = *main::battle;
  const auto links = getLinks();
  const Keys kFactionFields = {"factionId", "factionList", "spawnFactionId", "enemies", "allies"};
  // Checks one field by its name. A field that is in no group gives an empty list of ids and
  // passes, so a new kind of link is only checked once its name is in getLinks() or among the
  // faction fields. A name listed under several registries must be found in each of them.
  const auto check = [&](Key key, const Value& field) {
    for (const Key id : holds(kFactionFields, key) ? getIds(field) : Keys())
      EXPECT_TRUE(room.faction.get(id)) << key.text() << " " << id.text();
    for (const auto& [registry, fields] : links)
      for (const Key id : holds(fields, key) ? getIds(field) : Keys())
        EXPECT_TRUE(registry->table[id]) << key.text() << " " << id.text();
  };
  walk(getLists(), [&](Key key, const Value& field) {
    check(key, field);
    // The same word is used for units, enemies and maps, so finding it in one of the three is
    // enough.
    if (key != Key("template")) return;
    EXPECT_TRUE(room.unit.templates.table[field] || room.enemy.templates.table[field] ||
                room.map.table[field])
        << field.str();
  });
  // Of items and perks only the top fields are checked, not what lies deeper in them.
  for (const Value& others : {main::itemlist->getAll(), main::perk->getAll()})
    for (const auto& [id, record] : others)
      for (const auto& [key, field] : record) check(key, field);

  for (const auto& [itemId, item] : main::itemlist->getAll()) {
    if (!checkTag(item, "weapon")) continue;
    // An item without a weaponId is its own weapon and is looked up by its own id.
    EXPECT_TRUE(room.weapon.table[item["weaponId"] ? item["weaponId"] : item["id"]]) << itemId.text();
    // The weapon of another item would wear that one out, and both together would be one button.
    EXPECT_FALSE(main::itemlist->get(item["weaponId"])) << itemId.text();
  }
}

TEST_F(BattleLists, AllHaveTheirWordsInBothLanguages) {
  for (const std::string language : {"en", "ru"}) {
    const Value texts = shippedTexts(language);
    walk(getLists(), [&](Key key, const Value& field) {
      // Such a field is a path into the texts when it is a table; one of another kind is passed
      // over. The message of a failure shows the last part of the path.
      if (!holds(Keys{"nameId", "textId", "spawnUnitNameId"}, key) || !field.isTable()) return;
      EXPECT_TRUE(texts.get(field.path()).isText()) << language << " " << field[field.length()].str();
    });
    for (const Value& line : content("battle/unit_phrase_list").items())
      EXPECT_TRUE(texts["unitPhrase"][line["textId"] ? line["textId"] : line["id"]]) << line["id"].str();
  }
  const Battle& room = *main::battle;
  for (const Value& all : {room.unit.getAll(), room.effect.getAll(), room.perk.getAll(), room.enemy.getAll()})
    for (const auto& [id, record] : all)
      EXPECT_TRUE(record["name"].isText() && record["name"].str() != id.text()) << id.text();
}

TEST_F(BattleLists, TerrainIsWhatTheHelpOfTheBattleSays) {
  // Works in one direction only: a terrain whose second layer shows one of these pictures must
  // have the trait, but a trait may also stand with a picture that isn't named here.
  const std::pair<Key, Keys> kSaid[] = {
      {"isBarrier", {"bushes1", "tree7", "stump", "stone1", "debris", "boxes", "table"}},
      {"isCover", {"tree1", "sandbags", "lamp"}},
      {"isTrap", {"snake", "trap", "mine"}},
      {"isRangeBonus", {"hill", "tower"}},
      {"isSpawn", {"lair"}}};
  for (const Value& terrain : content("battle/terrains/terrain_list").items())
    for (const Key picture : keysOf(terrain.get("layerList", 2, "imageFile")))
      for (const auto& [trait, pictures] : kSaid)
        EXPECT_TRUE(!holds(pictures, picture) || terrain[trait]) << picture.text() << " " << trait.text();
}

TEST_F(BattleLists, EveryPictureAndSoundIsThere) {
  // Turns a list of rows into a table from id to path, so that a field can be looked up directly.
  const auto byId = [](const std::string& list) {
    Value files = Value::table();
    for (const Value& row : content(list).items()) files.set(row["id"], row["pathFile"]);
    return files;
  };
  const Value images = byId("images/image_list"), sounds = byId("sounds/sound_list");
  const auto expectFile = [](const std::string& file, Key named) {
    EXPECT_TRUE(std::filesystem::is_regular_file(resourcesFolder() + "/" + file))
        << named.text() << " " << file;
  };
  const auto expectIn = [&](const std::string& folder, const Value& names) {
    for (const Key name : keysOf(names))
      expectFile("image/battle/" + folder + "/" + name.text() + ".png", name);
  };
  const Keys kPictures = {"image", "icon", "weaponIcon", "targetIcon", "projectileImagePath"},
             kMoving = {"spriteId",          "flashSpriteId", "engineSpriteId", "projectileSpriteId",
                        "projectileImageId", "tipImageId",    "tipBackImageId", "bodyImageId"},
             kSounds = {"soundId", "soundDestroy", "meetSound", "explosionSoundId"};
  const auto check = [&](Key key, const Value& field) {
    // A picture may be given by its id in the image list or by the path itself. A sound must be an
    // id: an unknown one gives no path and fails.
    if (holds(kPictures, key)) expectFile((images[field] ? images[field] : field).str(), field);
    if (holds(kSounds, key)) expectFile(sounds[field].str(), field);
    if (holds(kMoving, key)) expectIn("animation", field);
    if (key == Key("deathLayer") && field.isTable()) expectIn("terrain", field["imageFile"]);
  };
  const Battle& room = *main::battle;
  for (const Value& all :
       {room.unit.getAll(), room.weapon.getAll(), room.effect.getAll(), room.perk.getAll(),
        room.enemy.getAll(), room.enemy.templates.getAll(), room.terrain.getAll(), content("battle/config")})
    walk(all, check);
  walk(content("battle/anim_config"), check);
  for (const auto& [animation, types] : content("battle/anim_config"))
    for (const auto& [typeId, type] : types) {
      // A type has either a whole path or the name of a picture. The name is looked for among the
      // animations, except for traps, whose pictures lie with the terrain.
      if (type["imagePath"])
        expectFile(type["imagePath"].str(), typeId);
      else
        expectIn(animation == Key("trap") ? "terrain" : "animation", type["imageId"]);
    }
  for (const auto& [id, record] : room.terrain.getAll())
    for (const auto& [place, layer] : record["layerList"]) expectIn("terrain", layer["imageFile"]);
  // The names wall1 to wall16 are put together from numbers, so the walk through the lists can't
  // vouch for them.
  for (int wall = 1; wall <= 16; ++wall) expectIn("terrain", Value("wall" + std::to_string(wall)));
  // Groups that are drawn by chance get their picture from these lists.
  for (const auto& [file, list] : getLists())
    if (file.text().starts_with("battle/enem"))
      walk(list, [&](Key key, const Value& field) {
        if (key == Key("iconFile")) expectIn("unit_icon", field);
      });
}

// Their stories are open from these levels on, and are taken up at whatever level the survivor has.
TEST_F(BattleLists, TheBossesOfTheNewYearAndTheEmbaCanBeBeatenAtEveryLevel) {
  // The first family is tried at levels 20, 30 and so on to 100, the second from 40. Each group is
  // fought with the seeds 1 to 6 on its own map, and half of the fights must be won.
  for (const auto& [family, least] : {std::pair("winter_prop", 20), {"emba_loader", 40}})
    for (int level = least; level <= 100; level += 10) {
      become(level);
      for (const auto& [groupId, record] : main::battle->enemy.getAll()) {
        if (record["template"].text() != family) continue;
        int wins = 0;
        for (uint64_t seed = 1; seed <= 6; ++seed)
          wins +=
              fight(main::battle->enemy.getGroup(groupId), record["mapId"], seed)->outcome == Outcome::win;
        EXPECT_GE(wins, 3) << groupId.text() << " at level " << level;
      }
    }
}

TEST_F(BattleLists, ARungHasWhatItsRoleAndItsFamilyGive) {
  // Reads the finished record, so the tags, faction and name must have arrived there from whatever
  // the record is built on.
  const Value& bandit = main::battle->unit.get("bandit_rifle_2");
  for (const Key tag : {Key("gen_bandit"), Key("bandit_tag"), Key("human_tag")})
    EXPECT_TRUE(checkTag(bandit, tag)) << tag.text();
  EXPECT_EQ(bandit["factionId"].str(), "bandit");
  EXPECT_EQ(bandit["name"].str(), "Bandit sniper");
}

TEST_F(BattleLists, EveryGroupCanBeDrawnAtEveryLevel) {
  // The check gives its findings as one text, so the test searches it for the words of a failure
  // and prints the whole report if they are there.
  const std::string report = main::battle->enemy.checkAllEnemyGeneration();
  EXPECT_EQ(report.find("Can't generate"), std::string::npos) << report;
}

TEST_F(BattleLists, NobodyIsScaledDownToNothing) {
  // The weakest case is put together on purpose: a survivor of level 1 and a parent group that
  // scales its units down. The zombie must keep exactly 1 point, since a unit made with none would
  // be dead before the fight.
  become(1);
  const Value weakest = main::battle->enemy.get("golem_time_medium_2");
  EXPECT_EQ(main::battle->unit.make(Value::record({{"id", "zombie1_0"}}), {.parentEnemy = weakest})->hp, 1);
}

// The holiday is open from level 10, and its contracts are taken at whatever level the survivor has.
TEST_F(BattleLists, TheReapersDebtorsCanBeBeatenAtEveryLevelButNotUnhurt) {
  constexpr int kTries = 6;
  for (int level = 10; level <= 100; level += 10) {
    become(level);
    for (const auto& [groupId, record] : main::battle->enemy.getAll()) {
      if (record["template"].text() != "halloween_debtor") continue;
      int wins = 0, lost = 0;
      for (uint64_t seed = 1; seed <= kTries; ++seed) {
        const auto played = fight(main::battle->enemy.getGroup(groupId), record["mapId"], seed);
        const Unit& hero = *played->hero;
        wins += played->outcome == Outcome::win;
        // Adds up the health and armour lost over all six fights. One scratch in any of them is
        // enough, but a group that never hurts anybody fails.
        lost += hero.hpStart - hero.hp + hero.armorStart - hero.armor;
      }
      EXPECT_GE(wins, kTries / 2) << groupId.text() << " at level " << level;
      EXPECT_GT(lost, 0) << groupId.text() << " at level " << level;
    }
  }
}

TEST_F(BattleLists, UnlivedTimeIsBeatenByThoseWhoHuntIt) {
  // Each group has a level of its own, at which at least three of six fights must be won. No map
  // is named, unlike in the tests of the bosses and debtors.
  for (const auto& [groupId, level] : {std::pair<Key, int>("zombie_pack1", 30),
                                       {"golem_time_medium_2", 30},
                                       {"golem_time_medium_3", 30},
                                       {"golem_time_medium_4", 45},
                                       {"golem_time_medium_5", 55},
                                       {"golem_time_medium_6", 70}}) {
    become(level);
    int wins = 0;
    for (uint64_t seed = 1; seed <= 6; ++seed)
      wins += fight(main::battle->enemy.getGroup(groupId), {}, seed)->outcome == Outcome::win;
    EXPECT_GE(wins, 3) << groupId.text();
  }
}

// `pace sweep` does the same on every map and in every band.
TEST_F(BattleLists, EveryGroupIsFoughtToTheEnd) {
  constexpr int kLevel = 45;
  const Enemies& enemies = main::battle->enemy;
  become(kLevel);
  // Two kinds of groups are gathered: those with a record of their own, and those generated from
  // the band lists for level 45. The survivor is brought to that level first.
  std::vector<EnemyGroup> groups;
  for (const auto& [groupId, record] : enemies.getAll()) groups.push_back(enemies.getGroup(groupId));
  for (const Key list : kBandLists)
    for (const Key groupId : enemies.getGroupAll(list))
      groups.push_back(enemies.generateObj({.id = groupId, .configId = list, .level = kLevel}));
  // Each group gets the next seed, so a run can be repeated exactly. A group added in the middle
  // shifts the seeds of all that follow, and a fault may then show up in a group nobody has
  // touched.
  uint64_t seed = 0;
  for (const EnemyGroup& group : groups)
    EXPECT_EQ(findFault(*fight(group, {}, ++seed)), "") << group.id.text();
}

}  // namespace
}  // namespace vastel::battle
