/*
 * Opens the screens about diseases, each with data made for it. The two list pages need an ill
 * survivor, whom fallIll prepares before the screen opens; the others pass a record from the
 * disease table straight to the screen.
 */
#include "page.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// The survivor's ailments on their screens.
namespace vastel {
namespace {

// The new character and the empty cache come before the diseases are added, and the tick of 40
// hours, in seconds, comes last, so that it acts on them all.
void fallIll(std::initializer_list<Key> diseases) {
  main::character->createNew({});
  main::cache->clear();
  for (const Key disease : diseases) main::disease->add({.id = disease});
  main::disease->tick(40 * 3600);
}

const GalleryPage list("disease_list", [](engine::Group&) {
  // The arm is given twice on purpose of the list: it has to deal with the same disease occurring
  // again.
  fallIll(
      {"bullet_wound_leg", "luxation_arm", "luxation_arm", "smoke_addiction", "energy_max_1", "speed_walk"});
  main::interface->open("disease_list");
});
const GalleryPage buff("disease_list_buff", [](engine::Group&) {
  fallIll({"max_hp_1", "christmas_mood"});
  main::interface->open("disease_list");
});

const GalleryPage note("disease_info", [](engine::Group& page) {
  // The note is opened with a target, so a widget has to exist first; it belongs to the page and
  // goes away with it.
  const Widget icon =
      obj::create({.parent = &page, .image = "warning_disease", .width = 80, .x = 1200, .y = 900});
  main::interface->open(Value::record(
      {{"id", "disease_info"}, {"obj", main::disease->get("acid_burn_head")}, {"target", icon.asValue()}}));
});
const GalleryPage onset("disease_begin", [](engine::Group&) {
  main::interface->open("disease_begin", Value::record({{"diseaseObj", main::disease->get("rad_disease1")}}));
});
// The treatment is a key of the disease's healTable: "heal" and "heal2" open the same screen with
// different events.
void openTreatment(Key disease, Key treatment) {
  const Value& record = main::disease->get(disease);
  main::interface->open("disease_craft", Value::record({{"diseaseInfo", Value::record({{"objId", disease}})},
                                                        {"event", record["healTable"][treatment]}}));
}
const GalleryPage stitches("disease_craft",
                           [](engine::Group&) { openTreatment("bullet_wound_arm", "heal"); });
const GalleryPage iron("disease_craft_impact",
                       [](engine::Group&) { openTreatment("bullet_wound_arm", "heal2"); });

}  // namespace
}  // namespace vastel
