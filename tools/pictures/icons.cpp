/*
 * Keeps a set of named SVG fragments in one map and turns them into masks of any size. loadIcons()
 * and addIcon() fill the map, iconFor() picks a name out of it, and icon() measures the ink of an
 * entry on first use and then draws it so that the ink, not the view box, is centred and scaled.
 * Nothing locks the map itself, so it has to be filled before several threads draw from it.
 */
#include "icons.h"

#include <librsvg/rsvg.h>
#include <rapidjson/document.h>
#include <rapidjson/filereadstream.h>

#include <algorithm>
#include <cstdio>
#include <map>
#include <mutex>
#include <numbers>
#include <stdexcept>

namespace pictures {
namespace {

constexpr float kViewBox = 512;

// The once_flag makes this type impossible to copy or move, so entries are created in place in the
// map.
struct Drawing {
  std::string body;
  float left = 0, top = 0, right = kViewBox, bottom = kViewBox;  // what is inked
  std::once_flag measured;
};
std::map<std::string, Drawing, std::less<>> set;

Mask render(const Drawing& drawing, int width, int height, const std::function<void(cairo_t*)>& place) {
  const std::string text =
      "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"512\" height=\"512\">" + drawing.body + "</svg>";
  return drawn(width, height, [&](cairo_t* pen) {
    GError* error = nullptr;
    RsvgHandle* handle =
        rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(text.data()), text.size(), &error);
    if (!handle) throw std::runtime_error(error->message);
    // The placing must be set on the pen before rendering, since cairo applies the transformation
    // in force when something is drawn.
    place(pen);
    const RsvgRectangle all = {0, 0, kViewBox, kViewBox};
    rsvg_handle_render_document(handle, pen, &all, nullptr);
    g_object_unref(handle);
  });
}

// Draws at a quarter of the scale, so one pixel stands for 4 units. Ink in columns 10 to 99 gives
// left 40 and right 400, because right is one past the last inked column.
void measure(Drawing& drawing) {
  constexpr int kSize = 128;
  const Mask small = render(drawing, kSize, kSize,
                            [](cairo_t* pen) { cairo_scale(pen, kSize / kViewBox, kSize / kViewBox); });
  int left = kSize, top = kSize, right = 0, bottom = 0;
  for (int y = 0; y < kSize; ++y)
    for (int x = 0; x < kSize; ++x)
      if (small.at(x, y) > 0.3f) {
        left = std::min(left, x), right = std::max(right, x + 1);
        top = std::min(top, y), bottom = std::max(bottom, y + 1);
      }
  // A drawing without ink keeps the full view box, which also keeps place() from dividing by zero.
  if (right <= left) return;
  const float unit = kViewBox / kSize;
  drawing.left = float(left) * unit, drawing.right = float(right) * unit;
  drawing.top = float(top) * unit, drawing.bottom = float(bottom) * unit;
}

Mask place(const Drawing& drawing, int width, int height, const Placing& placing) {
  const float inkWidth = drawing.right - drawing.left, inkHeight = drawing.bottom - drawing.top;
  // Ink 360 wide and 200 high at size 0.9 in a picture of 100 by 200 gets a scale of 90 / 360 =
  // 0.25.
  const float scale = placing.size * float(std::min(width, height)) / std::max(inkWidth, inkHeight);
  return render(drawing, width, height, [&](cairo_t* pen) {
    // Cairo applies the last call first: the middle of the ink moves to the origin, is scaled and
    // mirrored, then turned, then moved to its place.
    cairo_translate(pen, placing.x * float(width), placing.y * float(height));
    cairo_rotate(pen, placing.turn * std::numbers::pi / 180);
    cairo_scale(pen, placing.isMirrored ? -scale : scale, scale);
    cairo_translate(pen, -(drawing.left + drawing.right) / 2, -(drawing.top + drawing.bottom) / 2);
  });
}

std::string inked(std::string_view path, float pen) {
  const std::string line =
      "fill=\"none\" stroke=\"black\" stroke-linecap=\"round\" stroke-linejoin=\"round\" stroke-width=\"" +
      std::to_string(pen) + "\" ";
  return "<path transform=\"scale(5.12)\" " + (pen > 0 ? line : "") + "d=\"" + std::string(path) + "\"/>";
}

}  // namespace

void loadIcons(const std::string& path) {
  std::FILE* file = std::fopen(path.c_str(), "rb");
  if (!file) throw std::runtime_error("the icon set is not installed: " + path);
  std::vector<char> buffer(1 << 16);
  rapidjson::FileReadStream stream(file, buffer.data(), buffer.size());
  rapidjson::Document document;
  document.ParseStream(stream);
  std::fclose(file);
  if (document.HasParseError() || !document.HasMember("icons"))
    throw std::runtime_error("the icon set is damaged: " + path);
  for (const auto& entry : document["icons"].GetObject())
    set[entry.name.GetString()].body = entry.value["body"].GetString();
}

bool hasIcon(std::string_view name) { return set.find(name) != set.end(); }

// Replaces the body of an existing name. This belongs before the first drawing of that name,
// because the ink is measured only once.
void addIcon(const std::string& name, const std::vector<Stroke>& strokes) {
  std::string& body = set[name].body;
  body.clear();
  for (const Stroke& stroke : strokes) body += inked(stroke.path, stroke.pen);
}

std::string iconFor(std::string_view fileName) {
  // The words of the name, without numbers.
  std::vector<std::string> words(1);
  for (const char one : fileName)
    if (one == '_')
      words.emplace_back();
    else if (one < '0' || one > '9')
      words.back() += one;
  std::string whole;
  for (const std::string& word : words) whole += (whole.empty() ? "" : "-") + word;
  if (hasIcon(whole)) return whole;
  // Otherwise the last word that any icon has; the plainest of those icons.
  for (auto word = words.rbegin(); word != words.rend(); ++word) {
    if (word->size() < 3) continue;
    if (hasIcon(*word)) return *word;
    std::string best;
    // The added hyphens allow whole words only: "axe" is found in "battle-axe" but not in
    // "axeman". Between names of equal length the first in the map's order stays.
    for (const auto& [name, drawing] : set)
      if (("-" + name + "-").find("-" + *word + "-") != std::string::npos &&
          (best.empty() || name.size() < best.size()))
        best = name;
    if (!best.empty()) return best;
  }
  return "uncertainty";
}

Mask icon(std::string_view name, int width, int height, const Placing& placing) {
  const auto found = set.find(name);
  if (found == set.end()) throw std::runtime_error("no icon is named " + std::string(name));
  Drawing& drawing = found->second;
  // Threads asking for the same icon wait here until one has measured it; if measuring throws, the
  // next call tries again.
  std::call_once(drawing.measured, [&] { measure(drawing); });
  return place(drawing, width, height, placing);
}

Mask outline(std::string_view path, float pen, int width, int height, const Placing& placing) {
  Drawing drawing;
  // This drawing is not measured, so the whole square of 100 is centred and scaled, and any empty
  // rim in the path counts.
  drawing.body = inked(path, pen);
  return place(drawing, width, height, placing);
}

}  // namespace pictures
