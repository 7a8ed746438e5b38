#include "ui/catalogue.h"

#include "base/content.h"
#include "base/start_action.h"
#include "engine/log.h"
#include "ui/layers.h"

namespace vastel {

using engine::Folder;
using engine::Picture;
using engine::Ref;
using engine::Sheet;

void ImageCatalogue::initAll() { initList(joinedContent("images/image_list")); }

Value ImageCatalogue::init(Value record) {
  if (!record["pathFile"]) record.set("pathFile", record["serverFile"]);
  return Registry::init(record);
}

// Gives a file that can be opened now. A row without serverFile ships with the game and lies in
// the resources; a served one lies in the caches once it has arrived.
std::optional<PicturePath> ImageCatalogue::getImagePath(Key id) {
  Value record = get(id);
  if (!record) return {};
  const Value& served = record["serverFile"];
  if (!served) return PicturePath{record["pathFile"].str(), Folder::resources};
  // isLoadFile marks a file known to be fetched, and with it set the check is skipped. Otherwise a
  // missing file is queued here.
  if (!record["isLoadFile"]) {
    if (isFetched(record))
      record.set("isLoadFile", true);
    else
      addLoadFile(record);
  }
  if (record["isLoadFile"]) return PicturePath{served.str(), Folder::caches};
  // The replacement goes through the same steps, so it may itself be queued and have a replacement
  // of its own. The chain must end in a row that ships or has no replacement.
  if (record["replacementObjId"]) return getImagePath(record["replacementObjId"]);
  return {};
}

SheetCatalogue::SheetCatalogue() : Registry("imageSheet") {}

void SheetCatalogue::initAll() { initList(joinedContent("images/sheet_list")); }

// The file is taken from pathFile, then serverFile, then a name built from imageFile or the id. A
// row with only the id "cut" gets "image/battle/animation/cut.png".
Value SheetCatalogue::init(Value record) {
  if (!record["pathFile"] && record["serverFile"]) record.set("pathFile", record["serverFile"]);
  if (!record["pathFile"]) {
    const std::string file = record[record["imageFile"] ? Key("imageFile") : Key("id")].str();
    record.set("pathFile", "image/battle/animation/" + file + ".png");
  }
  return Registry::init(record);
}

// The cheap answers come first, and the fetched check is left for a served sheet that is not yet
// made. An unknown id has no serverFile and gives true, so getPreloadResource tests the row before
// it asks.
bool SheetCatalogue::checkFileObj(Key id) const {
  const Value& record = get(id);
  return !record["serverFile"] || made_.contains(id) || isFetched(record);
}

static Ref<Sheet> makeSheet(const Value& record) {
  const Folder folder = record["serverFile"] ? Folder::caches : Folder::resources;
  const Ref<Picture> picture = engine::loadPicture(record["pathFile"].text(), folder);
  if (!picture) return {};
  // Without a frame list the sheet is cut into numFrames frames of one size. With a list, each
  // frame brings its own rectangle, and the sheet's content size is passed along.
  if (!record["frames"])
    return engine::make<Sheet>(picture, record["width"].number(), record["height"].number(),
                               record["numFrames"].whole());
  std::vector<engine::PixelRect> frames;
  for (const Value& frame : record["frames"].items())
    frames.push_back(
        {frame["x"].number(), frame["y"].number(), frame["width"].number(), frame["height"].number()});
  return engine::make<Sheet>(picture, frames, record["sheetContentWidth"].number(),
                             record["sheetContentHeight"].number());
}

Ref<Sheet> SheetCatalogue::getPreloadResource(Key id) {
  const auto made = made_.find(id);
  if (made != made_.end()) return made->second;
  const Value& record = get(id);
  if (!record) return {};
  // The file is queued and nothing is kept, so a later call finds the sheet once the file is
  // there.
  if (!checkFileObj(id)) {
    addLoadFile(record);
    return {};
  }
  const Ref<Sheet> sheet = makeSheet(record);
  // Only a sheet that loaded is kept. After a failure the next call tries again, while the message
  // is meant to appear once.
  if (sheet)
    made_[id] = sheet;
  else
    engine::logOnce("ERROR: the sheet " + id.text() + " cannot be read");
  return sheet;
}

// Start and count default to 1, so a row that gives neither describes a sequence of the first
// frame alone.
static engine::Sequence sequenceOf(const Value& record) {
  engine::Sequence sequence{.name = record["name"].str(),
                            .start = record["start"].whole(1),
                            .count = record["count"].whole(1),
                            .frames = {},
                            .time = record["time"].number(),
                            .loopCount = record["loopCount"].whole()};
  for (const Value& frame : record["frames"].items()) sequence.frames.push_back(frame.whole());
  return sequence;
}

Ref<engine::Sprite> SheetCatalogue::newSprite(Key id) {
  const Ref<Sheet> sheet = getPreloadResource(id);
  if (!sheet) return {};
  std::vector<engine::Sequence> sequences;
  for (const Value& record : get(id, "sequences").items()) sequences.push_back(sequenceOf(record));
  // A sheet without sequences still gives its sprite one default sequence.
  if (sequences.empty()) sequences.emplace_back();
  return engine::make<engine::Sprite>(sheet, std::move(sequences));
}

void SheetCatalogue::preloadBattle() {
  // The results are dropped on purpose: the call fills made_, or queues the files, before a battle
  // needs them.
  for (Key id : {Key("cut"), Key("blood"), Key("sparks"), Key("explosion")}) getPreloadResource(id);
}

TextureCatalogue::TextureCatalogue() : Registry("texture") {}

void TextureCatalogue::initAll() {
  for (const Value& record : joinedContent("images/texture_list").items()) init(record);
}

Value TextureCatalogue::init(Value record) {
  // A missing side takes the other one, so a row with only a height of 64 becomes 64 by 64.
  if (!record["width"]) record.set("width", record["height"]);
  if (!record["height"]) record.set("height", record["width"]);
  if (!record["pathFile"]) record.set("pathFile", record["serverFile"]);
  // Stored before the preload below, which looks the row up by its id. A low twin that stands
  // later in the list is not found at that moment and is loaded on first use instead.
  table.set(record["id"], record);
  if (record["isPreload"]) getPreloadResource(record["id"]);
  return record;
}

bool TextureCatalogue::checkFileObj(Key id) const {
  const Value& record = get(id);
  return !record["serverFile"] || loaded_.contains(id) || isFetched(record);
}

static Ref<Picture> loadTexture(const Value& record) {
  using engine::Wrap;
  const auto wrap = [&](Key repeat) {
    // Mirroring counts only along an axis that repeats: with repeatX and mirrorRepeat, x is
    // mirrored and y is clamped.
    return !record[repeat] ? Wrap::clamp : record["mirrorRepeat"] ? Wrap::mirroredRepeat : Wrap::repeat;
  };
  const engine::Filter filter = record["isNearest"] ? engine::Filter::nearest : engine::Filter::linear;
  const Folder folder = record["serverFile"] ? Folder::caches : Folder::resources;
  return engine::loadPicture(record["pathFile"].text(), folder, {wrap("repeatX"), wrap("repeatY"), filter});
}

// Looks for the low twin, then a picture already loaded, then the file, and last the replacement.
// The record in the result matters as much as the picture, because callers take the size from it.
TextureCatalogue::Resource TextureCatalogue::getPreloadResource(Key id) {
  const Value& record = get(id);
  if (!record) return {};
  // The twin's picture comes with the record of the row that was asked for. While the twin has no
  // picture the result counts as empty, and this row's own replacement is not tried.
  if (record["lowObjId"] && main::graphic->getConfigValue("isLowTexture"))
    return {getPreloadResource(record["lowObjId"]).picture,
            record};  // drawn as large as the one that it replaces
  const auto loaded = loaded_.find(id);
  if (loaded != loaded_.end()) return {loaded->second, record};
  if (checkFileObj(id)) {
    if (const Ref<Picture> picture = loadTexture(record)) {
      loaded_[id] = picture;
      return {picture, record};
    }
    engine::logOnce("ERROR: the texture " + id.text() + " cannot be read");
  } else {
    addLoadFile(record);
  }
  // Reached when the file is missing and when it cannot be read. Here the record is the
  // replacement's own, unlike with the low twin.
  return record["replacementObjId"] ? getPreloadResource(record["replacementObjId"]) : Resource{};
}

// The picture is not entered in loaded_, so the catalogue holds no reference to it.
Ref<Picture> TextureCatalogue::newResourceObj(const PicturePath& path, bool isNearest) {
  engine::Sampling sampling;
  if (isNearest) sampling.filter = engine::Filter::nearest;
  return engine::loadPicture(path.file, path.folder, sampling);
}

// These objects register their actions before main runs. The catalogues are made in step 27% and
// filled in step 33%; within a step the order comes from startSteps(), not from the order of these
// lines.
static const StartAction images("27%", "images", [](StartPause) { main::images.make<ImageCatalogue>(); });
static const StartAction sheets("27%", "imageSheet", [](StartPause) { main::imageSheet.make(); });
static const StartAction textures("27%", "texture", [](StartPause) { main::texture.make(); });
static const StartAction allImages("33%", "images.initAll", [](StartPause) { main::images->initAll(); });
static const StartAction allSheets("33%", "imageSheet.initAll",
                                   [](StartPause) { main::imageSheet->initAll(); });
static const StartAction allTextures("33%", "texture.initAll", [](StartPause) { main::texture->initAll(); });

}  // namespace vastel
