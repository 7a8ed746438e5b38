/*
 * Fills a note about one disease from top to bottom. showNote gets the description from
 * main::disease and hands its parts in reading order to a Column, which places each one and keeps
 * track of where the next begins. Parts without content are skipped together with their dividing
 * line. The bottom edge reached in the end goes to placeNote along with the target.
 */
#include "base/text.h"
#include "base/wording.h"
#include "rules/survivor/disease.h"
#include "screens/common/event_cells.h"
#include "ui/note.h"

// "disease_info" {obj, target}: the note that tells what a disease would do, wherever an action may bring it.
namespace vastel {

namespace {

double noteWidth() { return 0.42 * SWK; }
double inside() { return 0.9 * noteWidth(); }

// Puts the sections below one another, each under a line of its own.
class Column {
 public:
  explicit Column(const Widget& paper) : paper_(paper) {}
  void add(const Widget& section) {
    if (bottom_ > 0) {
      const Widget line = obj::create({.parent = paper_,
                                       .image = "divider_horizontal",
                                       .width = inside(),
                                       .height = 0.0035 * SHK,
                                       .top = bottom_ + 0.008 * SHK,
                                       .color = "black"});
      bottom_ = line.getBottom() + 0.01 * SHK;
    }
    section.position({.top = bottom_});
    bottom_ = section.getBottom();
  }
  void addText(const Value& text) {
    if (text.text().empty()) return;
    add(obj::create({.parent = paper_,
                     .text = text,
                     .width = inside(),
                     .color = "black",
                     .fontSize = 0.03 * SHK,
                     .align = "left"}));
  }
  void addStates(const Value& changes) {
    if (!changes.count()) return;
    // Label and icons share one group, so that the column can place them as a single section. The
    // icons start at the label's right edge, and only then is the whole row moved to the left
    // margin.
    const Widget row = obj::create({.parent = paper_, .group = true, .anchorChildren = Choice::yes});
    const Widget label = obj::create({.parent = row,
                                      .text = caption(tr("effectPerHour")),
                                      .left = 0,
                                      .color = "black",
                                      .fontSize = 0.03 * SHK});
    createStateIcons(row, changes, {.y = 0, .left = label.getRight() + 0.01 * SWK});
    row.position({.left = -inside() / 2});
    add(row);
  }
  double bottom() const { return bottom_; }

 private:
  Widget paper_;
  double bottom_ = 0;
};

void showNote(Screen& note, const Parameters& parameters) {
  const Value& record = parameters["obj"];
  // Without a record the column is never built and the height passed on is 0.
  if (!record) return placeNote(note, 0, Widget(parameters["target"]));
  const Value about = main::disease->getDescription({.obj = record, .isGetInfo = true});
  Column column(note["group"]);
  note["title"].setText(about["name"]);
  column.add(note["title"]);
  column.addText(about["text"]);
  column.addStates(about["stateList"]);
  column.addText(about["effectText"]);
  column.addText(about["timeLeft"]);
  placeNote(note, column.bottom(), Widget(parameters["target"]));
}

const ScreenModule module("disease/disease_info", [] {
  screens().init(noteScreen(
      "disease_info", noteWidth(),
      {{.id = "title", .text = "", .color = "black", .fontSize = 0.042 * SHK, .widthMax = inside()}},
      {"obj", "target"}, showNote));
});

}  // namespace

}  // namespace vastel
