#include "book.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <sstream>
#include <stdexcept>

#include "base/content.h"
#include "base/list_text.h"
#include "icons.h"
#include "noise.h"
#include "words.h"

namespace pictures {
namespace {

namespace fs = std::filesystem;

Value readFile(const fs::path& path) {
  std::ifstream file(path, std::ios::binary);
  std::stringstream text;
  text << file.rdbuf();
  vastel::ListResult result = vastel::readList(text.str());
  if (!result.error.empty())
    throw std::runtime_error(path.string() + ":" + std::to_string(result.line) + ": " + result.error);
  return result.value;
}

Value readJoined(const std::string& file) { return vastel::joinedList(file, readFile); }

// A folder's pictures and what they have in common. A recipe is found by the longest folder that its file's
// path begins with.
struct Group {
  std::string folder;
  Value shared;
};

// Landscapes and rooms that many pictures have in common, by name.
constexpr std::string_view kPlaces = "places";
// What a word in a file's name looks like.
constexpr std::string_view kWords = "words";
// Where other lists name pictures.
constexpr std::string_view kWanted = "wanted";

std::vector<Group> readGroups(const std::string& content) {
  std::vector<fs::path> files;
  for (const auto& entry : fs::directory_iterator(content + "/pictures"))
    if (entry.path().extension() == ".lua" && entry.path().stem() != kPlaces &&
        entry.path().stem() != kWords && entry.path().stem() != kWanted)
      files.push_back(entry.path());
  std::sort(files.begin(), files.end());
  std::vector<Group> groups;
  for (const fs::path& file : files)
    for (const Value& group : readFile(file).items())
      groups.push_back({std::string(group["folder"].text()), group});
  return groups;
}

std::string stem(const std::string& file) { return fs::path(file).stem().string(); }

// The name that a button and its pressed twin share.
std::string plainName(const std::string& file) {
  const std::string name = file.substr(0, file.rfind('.'));
  return name.ends_with("_over") ? name.substr(0, name.size() - 5) : name;
}

// The group that has a recipe for the file, else the one whose folder fits best, unless that `isClosed`.
const Group* groupOf(const std::vector<Group>& groups, const std::string& file) {
  const Group* best = nullptr;
  bool hasRecipe = false;
  for (const Group& group : groups) {
    if (!file.starts_with(group.folder)) continue;
    const std::string rest = file.substr(group.folder.size());
    const bool isNamed = group.shared["files"].has(plainName(rest)) ||
                         group.shared["files"].has(rest.substr(0, rest.rfind('.')));
    if (!isNamed && group.shared["isClosed"]) continue;
    if (!best || (isNamed && !hasRecipe) ||
        (isNamed == hasRecipe && group.folder.size() > best->folder.size())) {
      best = &group;
      hasRecipe = isNamed;
    }
  }
  return best;
}

class Book {
 public:
  explicit Book(const std::string& content)
      : groups_(readGroups(content)),
        places_(readJoined(content + "/pictures/" + std::string(kPlaces) + ".lua")),
        words_(readJoined(content + "/pictures/" + std::string(kWords) + ".lua")) {
    // A place may take its points from a list that the game reads too.
    for (const auto& [name, place] : places_)
      if (place["pointsOf"]) Value(place).set("points", readFile(content + "/" + place["pointsOf"].str()));
    for (const auto& [name, shape] : places_) {
      if (!name.text().starts_with('@')) continue;
      std::vector<Stroke> strokes;
      for (const Value& piece : shape.items())
        if (piece["state"].text() != "broken") strokes.push_back({piece[1].str(), float(piece[3].number())});
      addIcon(name.text(), strokes);
    }
    for (const char* list : {"image_list", "sheet_list", "texture_list"})
      for (const Value& row : readJoined(content + "/images/" + list + ".lua").items()) addRow(row);
    for (const Group& group : groups_) addFiles(group);
    addWanted(content);
  }
  std::vector<Recipe> take() {
    std::vector<Recipe> result;
    for (auto& [file, recipe] : recipes_)
      if (recipe.text("draw") != "elsewhere") result.push_back(std::move(recipe));
    return result;
  }

 private:
  void addRow(const Value& row) {
    std::string file(row[row.has("serverFile") ? Key("serverFile") : Key("pathFile")].text());
    if (file.empty()) file = "image/battle/animation/" + std::string(row["id"].text()) + ".png";
    // A sheet's width and height are those of one frame.
    const bool isSheet = row.has("numFrames") || row.has("frames");
    int width = isSheet ? row["sheetContentWidth"].whole() : row["width"].whole();
    int height = isSheet ? row["sheetContentHeight"].whole() : row["height"].whole(width);
    if (isSheet && !width) {  // as many frames side by side as a graphics card takes well
      const int frames = row["numFrames"].whole(1),
                across = std::min(frames, std::max(1, 2048 / row["width"].whole(1)));
      width = across * row["width"].whole(), height = (frames + across - 1) / across * row["height"].whole();
    }
    add(file, width, height, row);
  }

  void addFiles(const Group& group) {
    // With hasAll= a group has every file of the one that it is like.
    const auto like = std::ranges::find(groups_, group.shared["like"].text(), &Group::folder);
    const Group& listing = group.shared["hasAll"] && like != groups_.end() ? *like : group;
    for (const auto& [name, own] : listing.shared["files"]) {
      const std::string file = group.folder + name.text();
      const Value& ending = own.has("ending") ? own["ending"] : group.shared["ending"];
      // The catalogue may have it already, with an ending and a size of its own.
      if (!recipes_.contains(file + ".png") && !recipes_.contains(file + ".jpg"))
        add(file + "." + std::string(ending.text("png")));
    }
  }

  // What the other lists of the game name.
  void addWanted(const std::string& content) {
    const Value rules = readJoined(content + "/pictures/" + std::string(kWanted) + ".lua");
    std::vector<fs::path> lists;
    for (const auto& entry : fs::recursive_directory_iterator(content)) {
      const std::string path = fs::relative(entry.path(), content).string();
      if (entry.path().extension() == ".lua" && !path.starts_with("pictures/") &&
          !path.starts_with("images/") && !path.starts_with("texts/"))
        lists.push_back(entry.path());
    }
    std::sort(lists.begin(), lists.end());
    for (const fs::path& list : lists) {
      const std::string path = fs::relative(list, content).string();
      const Value value = readFile(list);
      std::vector<Value> fitting;
      for (const Value& rule : rules.items())
        if (path.find(rule["lists"].text()) != std::string::npos) fitting.push_back(rule);
      search(value, "", fitting);
    }
  }

  void search(const Value& value, std::string_view within, const std::vector<Value>& rules) {
    for (const auto& [key, part] : value) {
      if (part.isTable()) {
        search(part, key.isName() ? key.name() : within, rules);
        continue;
      }
      const std::string text(part.text());
      if (text.empty()) continue;
      if (text.starts_with("image/") && text.find('.') != std::string::npos) add(text);
      for (const Value& rule : rules) {
        if (key.name() != rule["field"].text() || within != rule["within"].text()) continue;
        if (rule.has("unless") && value.has(rule["unless"])) continue;
        const std::string start = std::string(rule["folder"].text()) + text,
                          ending = "." + std::string(rule["ending"].text("png"));
        add(start + ending);
        if (rule.has("twin")) add(start + std::string(rule["twin"].text()) + ending);
      }
    }
  }

  void add(const std::string& file, int width = 0, int height = 0, const Value& row = {}) {
    if (recipes_.contains(file)) return;
    const Group* group = groupOf(groups_, file);
    if (!group) throw std::runtime_error("no recipe and no group fits the picture " + file);
    Recipe recipe;
    recipe.file = file, recipe.row = row;
    recipe.shared = group->shared;
    recipe.isFetched = recipe.flag("isFetched");
    const std::string rest = file.substr(group->folder.size());
    std::string name = rest.substr(0, rest.rfind('.'));
    const Value& files = group->shared["files"];
    // A pressed twin needs no recipe: it is its button, pushed in and lit.
    if (!files.has(name) && name.ends_with("_over")) {
      name.resize(name.size() - 5);
      recipe.isPressed = true;
    }
    recipe.own = group->shared["hasWords"] ? words_.find(name, files) : files[name];
    // A group may look like another one where it has nothing of its own.
    if (const Value& like = group->shared["like"]; !files.has(name) && like)
      for (const Group& other : groups_)
        if (other.folder == like.text()) recipe.own = words_.find(name, other.shared["files"]);
    // A recipe that is only a text names the icon.
    if (recipe.own.isText()) recipe.own = Value::list({recipe.own});
    findShape(recipe.own, file);
    for (const Value& layer : recipe.own["with"].items()) findShape(layer, file);
    if (const std::string place = recipe.text("place"); !place.empty()) {
      recipe.place = places_[place];
      if (recipe.place.isNothing()) throw std::runtime_error(file + ": there is no place named " + place);
    }
    if (recipe.text("state") == "open") openModels(recipe.own["things"]);
    for (const Key part : {Key("layers"), Key("things"), Key("front")}) findModels(recipe.get(part), file);
    for (Value frame : recipe.get("frames").items()) {  // a film's, each a scene of its own
      frame.set("placed", places_[frame["place"]]);
      for (const Value& scene : {frame, Value(frame["placed"])})
        for (const Key part : {Key("layers"), Key("things"), Key("front")}) findModels(scene[part], file);
    }
    recipe.width = width ? width : int(recipe.number("width", 128));
    recipe.height = height ? height : int(recipe.number("height", float(recipe.width)));
    recipe.seed = seedOf(name.c_str()) + uint32_t(recipe.number("seed"));
    recipes_[file] = recipe;
  }

  // What a lock was made of stands open, where there is such a model.
  void openModels(const Value& things) const {
    for (Value thing : things.items())
      if (const Key open = thing["model"].str() + "_open"; places_.has(open)) thing.set("model", open);
  }

  // Gives the models and the crowds that stand in a landscape what they are made of.
  void findModels(const Value& layers, const std::string& file) const {
    for (Value layer : layers.items()) {
      if (layer.has("model")) {
        const std::string model(layer["model"].text());
        if (!places_.has(model)) throw std::runtime_error(file + ": there is no model " + model);
        layer.set("parts", places_[layer["model"]]["parts"]);
      }
      findShape(layer, file);
      for (const Value& worn : layer["wears"].items()) findShape(worn, file);
      if (layer[1].text() == "crowd") layer.set("people", places_["townsfolk"]["people"]);
    }
  }

  // A shape of our own in place of an icon.
  void findShape(Value layer, const std::string& file) const {
    const std::string shape(layer[1].text(layer["icon"].text()));
    if (!shape.starts_with('@')) return;
    if (!places_.has(shape)) throw std::runtime_error(file + ": there is no shape " + shape);
    layer.set("pieces", places_[shape]);
  }

  std::vector<Group> groups_;
  Value places_;
  Words words_;
  std::map<std::string, Recipe> recipes_;
};

void digest(uint64_t& sum, const Value& value, bool isGroup = false) {
  const auto add = [&](std::string_view text) {
    for (unsigned char one : text) sum = (sum ^ one) * 1099511628211u;
    sum = (sum ^ 255) * 1099511628211u;
  };
  if (!value.isTable()) return add(value.str());
  for (const auto& [key, part] : value) {
    if (isGroup && key == Key("files")) continue;  // the other pictures of the group
    add(key.text());
    digest(sum, part);
  }
}

}  // namespace

std::string Recipe::name() const { return stem(file); }

std::vector<Recipe> readBook(const std::string& content) { return Book(content).take(); }

uint64_t fingerprint(const Recipe& recipe) {
  uint64_t sum = 14695981039346656037u ^
                 (uint64_t(recipe.width) << 33 | uint64_t(recipe.height) << 1 | recipe.isPressed);
  digest(sum, recipe.own);
  digest(sum, recipe.shared, true);
  digest(sum, recipe.row);
  digest(sum, recipe.place);
  return sum;
}

}  // namespace pictures
