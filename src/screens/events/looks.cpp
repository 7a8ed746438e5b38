/*
 * Builds the sheet, picture, words and answer rows for pages of stories and greetings. The page is
 * split by a line: parts lays out the text area above it and the answers below, and the picture
 * hangs in the upper part, measured from the same line. The words keep clear of the picture
 * through wordsWidth and wordsLeft, so callers must pass both the same hasPicture. Rows are filled
 * one by one and fade in by their place.
 */
#include "screens/events/looks.h"

#include <algorithm>

#include "screens/animation/animation.h"
#include "screens/explore/area/area.h"

namespace vastel::event_page {

namespace {

constexpr double kTextShare = 0.538, kFadeTime = 300, kFadeStep = 100;

double margin() { return 0.03 * pageWidth(); }
double textHeight() { return kTextShare * pageHeight(); }
double lineY() { return textHeight() - pageHeight() / 2; }

void addNamePlate(const Widget& frame, const Value& name, double width, double y) {
  // Turned by -2 to undo the frame's 2, so that the name stands level on a tilted picture.
  const Widget plate = obj::create({.parent = frame, .group = true, .y = y, .rotation = -2});
  obj::create({.parent = plate, .image = "caption_brown", .width = width, .height = 0.05 * SHK});
  obj::create(
      {.parent = plate, .text = name, .color = "beige", .fontSize = 0.03 * SHK, .widthMax = 0.88 * width});
}

}  // namespace

WidgetList parts() {
  const Value arrow = Value::record({{"width", 0.045 * SHK}});
  // The offsets below leave the text area one inset under the page's top and half an inset above
  // the line. The answers start 0.3 inset below the line and end 0.9 inset above the bottom.
  const double listHeight = pageHeight() - textHeight(), inset = 0.015 * SHK;
  return {pageSheet(),
          {.id = "textArea",
           .scroll = true,
           .width = pageWidth(),
           .height = textHeight() - 1.5 * inset,
           .y = lineY() - textHeight() / 2 + inset / 4,
           .spaceY = 0.008 * SHK,
           .border = Value::record({{"top", 0.008 * SHK}}),
           .arrow = arrow},
          area::dottedLine("line", rowWidth(), lineY()),
          {.id = "choiceList",
           .scroll = true,
           .width = pageWidth(),
           .height = listHeight - 1.2 * inset,
           .y = lineY() + listHeight / 2 - 0.3 * inset,
           .spaceY = 0.005 * SHK,
           .arrow = arrow}};
}

Widget makePicture(const Screen& screen, const Value& path, const Value& npc) {
  // With a height of 300 a portrait is 250 wide and an illustration 375.
  const double high = 0.81 * textHeight(), wide = high * (npc ? 5.0 / 6 : 1.25);
  const Key mask = npc ? Key("event_portrait_mask") : Key("event_illustration_mask");
  const Widget frame = obj::create({.parent = screen.group,
                                    .group = true,
                                    .x = (0.19 - 0.5) * pageWidth(),
                                    .y = lineY() - 0.49 * textHeight(),
                                    .rotation = 2});
  obj::create({.parent = frame,
               .image = npc ? "event_portrait_bg" : "event_illustration_bg",
               .width = wide,
               .height = high});
  const Widget window = obj::create({.parent = frame, .group = true});
  const Widget picture = obj::create({.parent = window,
                                      .image = path["image"],
                                      .baseDir = path["baseDir"],
                                      .width = wide,
                                      .blendMode = npc ? Value() : "multiply"});
  // The picture has to cover the frame. At 375 wide a 16:9 picture is about 211 high, so for a
  // height of 300 it grows to about 533 by 300 and the mask cuts the sides; a taller one is cut
  // above and below.
  if (picture.getHeight() < high) picture.scaling(wide * high / picture.getHeight(), high);
  // The mask is set on the inner group, so that the paperclip and the name plate may reach past
  // the edge.
  window->mask = main::images->getPicture(mask);
  window->maskScaleX = window->maskScaleY = wide / main::images->get(mask)["width"].number(1);
  obj::create({.parent = frame,
               .image = "event_paperclip",
               .width = 0.11 * high,
               .x = -0.36 * wide,
               .y = -0.45 * high});
  if (!npc["name"].text().empty()) addNamePlate(frame, npc["name"], 1.15 * wide, 0.46 * high);
  return frame;
}

double wordsWidth(bool hasPicture) { return (hasPicture ? 0.6 : 0.94) * pageWidth(); }
// The words end 0.03 of the page's width before its right edge. Beside a picture they start at
// 0.37 of the width, without one at 0.03.
double wordsLeft(bool hasPicture) { return pageWidth() / 2 - margin() - wordsWidth(hasPicture); }

void showWords(const Screen& screen, const Value& text, bool hasPicture) {
  const ScrollWidget area(screen["textArea"]);
  const Widget words = obj::create({.text = text,
                                    .width = wordsWidth(hasPicture),
                                    .color = "black",
                                    .fontSize = 0.033 * SHK,
                                    .align = "left"});
  area.clear();
  area.add(words);
  words.position({.left = wordsLeft(hasPicture)});
  area.update();
  area.scrollTop();
}

WidgetDescriptor rowPlate() {
  return {.id = "bg", .image = "event_dialog_bg1", .width = rowWidth(), .height = rowHeight(), .tap = true};
}

void fillRow(const Widget& row, const Value& icon, const Value& text, int place, double taken) {
  // The label starts 1.15 row heights in and the marks end 0.2 before the right edge; the rest of
  // the 1.6 leaves a gap of 0.25 between them.
  const double edge = -rowWidth() / 2, room = rowWidth() - 1.6 * rowHeight() - taken;
  obj::create({.parent = row, .image = icon, .width = 0.7 * rowHeight(), .x = edge + 0.6 * rowHeight()});
  const Widget label = obj::create({.id = "text",
                                    .parent = row,
                                    .text = text,
                                    .width = std::max(room, 0.3 * rowWidth()),
                                    .left = edge + 1.15 * rowHeight(),
                                    .color = "black",
                                    .fontSize = 0.033 * SHK,
                                    .align = "left"});
  // Long text wraps and makes the row higher, so both plates grow together: a label of 1.7 row
  // heights gives plates of 1.9.
  for (const Key plate : {Key("bg"), Key("locked")})
    row.find(plate).scaling(rowWidth(), std::max(rowHeight(), label.getHeight() + 0.2 * rowHeight()));
  // Starts unseen, which also makes isAppearing refuse early taps. The row at place 3 waits 300
  // and then fades in over another 300.
  row->alpha = 0;
  effect::fade(row, 1, {.time = kFadeTime, .delay = kFadeStep * place});
}

}  // namespace vastel::event_page
