/*
 * Chooses the tip for this launch and shows its text and picture on the loading screen. The four
 * actions of step 9% at the end make the object, fill it from the content, ask for missing
 * pictures and show the tip. The count of launches in the settings decides which tip is next, so
 * the settings must be there before.
 */
#include "start/loading_tip.h"

#include "base/content.h"
#include "base/random.h"
#include "services/storage/setting.h"

namespace vastel {

LoadingTip::LoadingTip() : Registry("loading_tip") {}

void LoadingTip::initAll() {
  config_ = content("start/loading_tip_list");
  initList(config_["tipList"]);
}

Value LoadingTip::init(Value record) {
  if (!record["text"]) {
    // A textId is either a table of up to three keys or a single key, looked up under "loadingTip"
    // and, failing that, among all strings. A table that leads to no text gives an empty one.
    const Value& textId = record["textId"];
    const Value& listed =
        textId.isTable() ? strings.get(textId[1], textId[2], textId[3]) : strings.get("loadingTip", textId);
    record.set("text", listed.isText() ? listed : textId.isTable() ? Value("") : strings[textId]);
  }
  if (!record["pathFile"]) record.set("pathFile", record["serverFile"]);
  return Registry::init(record);
}

std::optional<LoadingTip::Picture> LoadingTip::getImagePath(Key id) {
  const Value& tip = get(id);
  if (!tip["serverFile"]) {
    const bool isRussian = main::setting->get("language") == Value("ru") && tip["pathFileRu"];
    const Value& file = tip[isRussian ? Key("pathFileRu") : Key("pathFile")];
    if (!file) return {};
    return Picture{file.str(), engine::Folder::resources};
  }
  // A picture not fetched yet is asked for, and the replacement tip's is used meanwhile.
  // Replacements must not lead round in a circle, or the calls would not end.
  if (isFetched(tip)) return Picture{tip["serverFile"].str(), engine::Folder::caches};
  addLoadFile(tip);
  if (tip["replacementObjId"]) return getImagePath(tip["replacementObjId"]);
  return {};
}

void LoadingTip::verifyImageFiles() {
  // The answers are dropped; the calls matter because they ask for what hasn't been fetched.
  for (const auto& [id, tip] : table) getImagePath(id);
}

Value LoadingTip::getNextTipObj() const {
  const Value& ordered = config_["orderedTipList"];
  // The ordered list counts from 1: launchNum 0 gives its first entry. Past its end a tip is drawn
  // at random.
  const int launch = main::setting->get("launchNum").whole() + 1;
  if (ordered[launch]) return get(ordered[launch]);
  const std::vector<Value> all = getList();
  return all.empty() ? get(ordered[1]) : get(chance::looks.pick(all));
}

void LoadingTip::run(const Value& tip, StartPause pause) {
  // Without a tip, neither the count nor the pause is touched.
  if (!tip) return;
  main::setting->edit("launchNum", 1, "+");
  main::setting->save();
  main::loading->setTitle(tip["text"].text());
  const auto picture = getImagePath(tip["id"]);
  if (picture)
    main::loading->setBg(picture->file, picture->folder, pause);
  else
    main::loading->setBg(config_["defaultBgFile"].text(), engine::Folder::resources, pause);
}

void LoadingTip::verifyAll(StartPause pause) { run(getNextTipObj(), pause); }

static const StartAction made("9%", "loadingTip", [](StartPause) { main::loadingTip.make(); });
static const StartAction filled("9%", "loadingTip.initAll", [](StartPause) { main::loadingTip->initAll(); });
static const StartAction fetched("9%", "loadingTip.verifyImageFiles",
                                 [](StartPause) { main::loadingTip->verifyImageFiles(); });
static const StartAction shown("9%", "loadingTip.verifyAll",
                               [](StartPause pause) { main::loadingTip->verifyAll(pause); });

}  // namespace vastel
