/*
 * Prepares the cutscene records and hands them to the viewer screen. initAll() fills the pictures
 * with shared defaults and passes each record to init(), which resolves texts and image paths
 * before registering it; run() then opens a registered record by its id.
 */
#include "rules/tutorial/cutscene.h"

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"

namespace vastel {

void Cutscenes::initAll() {
  const Value list = content("tutorial/cutscene_list");
  for (const Value& record : list.items()) {
    for (const Value& episode : record["episodeTable"].items())
      for (Value picture : episode["imageList"].items()) {
        // The usual movement would take the place of its own.
        if (picture["transitionLoop"] && !picture["transition"]) picture.set("transition", false);
        inheritance3(picture, list["picture"]);
      }
    init(record);
  }
}

Value Cutscenes::init(Value record) {
  for (const auto& [number, held] : record["episodeTable"]) {
    Value episode = held;
    episode.set("id", number).set("parentId", record["id"]);
    // A text given directly stays unless an id names another.
    for (const auto& [field, path] : {std::pair<Key, Key>{"text", "textId"}, {"actionText", "actionTextId"}})
      if (episode[path]) episode.set(field, strings.get("cutscenes", episode[path]));
    for (Value picture : episode["imageList"].items())
      if (!picture["image"] && picture["imageFile"])
        picture.set("image", "image/cutscene/" + picture["imageFile"].str() + ".jpg");
  }
  return Registry::init(record);
}

bool Cutscenes::run(Key cutsceneId, const Value& onComplete) const {
  const Value record = get(cutsceneId);
  // Nothing is opened here, so `onComplete` isn't passed on and the caller has to go on by itself.
  if (cutsceneId.isNone() || !record) return false;
  main::interface->open("cutscene", Value::record({{"cutsceneObj", record}, {"onComplete", onComplete}}));
  return true;
}

static const StartAction made("50%", "cutscene", [](StartPause) { main::cutscene.make(); });
// Fills the object that the entry above makes, so it must run after it.
static const StartAction filled("50%", "cutscene.initAll", [](StartPause) { main::cutscene->initAll(); });

}  // namespace vastel
