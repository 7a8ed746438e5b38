/*
 * Builds and refreshes the small pieces that show what an event asks and gives: state icons,
 * sickness lines, notes on conditions and effects, and item cells. The module registers the button
 * templates, which must exist before a piece is made from them. Sickness lines and item cells are
 * laid out once and then filled by their update function, which can be called alone when the entry
 * changes. For an item cell, checkEventCellMet() decides the colour and getEventCellText() the
 * text.
 */
#include "screens/common/event_cells.h"

#include "base/converter.h"
#include "base/helpers.h"
#include "base/wording.h"
#include "rules/craft/craft.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/disease.h"
#include "screens/common/icons.h"
#include "ui/screen.h"

namespace vastel {

namespace {

constexpr Paint kLacking{0.75, 0, 0}, kLink{0, 0, 0.5};

Widget createGroup(const Widget& parent) {
  return obj::create({.parent = parent, .group = true, .anchorChildren = Choice::yes});
}

void openDiseaseNote(const Event& event) {
  const Widget line = event.button();
  main::interface->open("disease_info",
                        Value::record({{"obj", line("diseaseObj")}, {"target", line.asValue()}}));
}

// A sickness may take half a point an hour.
std::string signedChange(const Value& change) {
  // Rounds to hundredths first, and the result picks the form: 0.504 becomes 0.5 and goes to
  // figure() with a plus in front, while 1.996 becomes 2 and goes to the converter.
  const double by = math2::round(100 * change[2].number()) / 100;
  return std::abs(by) < 2 ? (by > 0 ? "+" : "") + figure(by) : converter::numberToSign(by);
}

// Both icon templates put the text's left edge at 0 and the icon to the left of it, so the zero
// point of such a widget lies between the two.
const ScreenModule eventCellsModule("list/event_cells", [] {
  const double size = 0.05 * SHK;
  main::button->initTemplate({.id = "event_state_icon",
                              .notGlobal = true,
                              .obj = {{.id = "icon", .width = size, .x = -0.6 * size},
                                      {.id = "text", .left = 0, .color = "black", .fontSize = 0.036 * SHK}}});
  main::button->initTemplate({.id = "event_disease_icon",
                              .notGlobal = true,
                              .obj = {{.id = "icon", .width = 0.9 * size, .x = -0.6 * size},
                                      {.id = "text", .left = 0, .color = "black", .fontSize = 0.031 * SHK}}});
  main::button->initTemplate({.id = "event_item_icon",
                              .notGlobal = true,
                              .obj = {{.id = "room", .color = {0, 0}}, {.id = "text", .text = ""}}});
});

}  // namespace

Widget createStateIcon(const Widget& parent, const Value& change) {
  return main::button->create({.templateId = "event_state_icon",
                               .parent = parent,
                               .obj = {{.id = "icon", .image = change[1].str() + "_icon3"},
                                       {.id = "text", .text = signedChange(change)}}});
}

void updateStateIcon(const Widget& icon, const Value& change) { icon["text"].setText(signedChange(change)); }

// Each icon begins 0.02 SWK after the right edge of the one before. Only a row wider than widthMax
// is scaled, and an absent limit counts as infinite. The place is set last, because scaling
// changes the size of the row.
Widget createStateIcons(const Widget& parent, const Value& changes, const Widget::Place& place,
                        Number widthMax) {
  const Widget row = createGroup(parent);
  double left = 0;
  for (const Value& change : changes.items()) {
    const Widget icon = createStateIcon(row, change);
    icon.position({.left = left});
    left = icon.getRight() + 0.02 * SWK;
  }
  if (row.getWidth() > widthMax.value(HUGE_VAL)) row.scaling(widthMax);
  row.position(place);
  return row;
}

Widget createDiseaseLine(const Widget& parent, const Value& entry, double widthMax, bool isLink) {
  const Value& record = main::disease->get(entry[1]);
  // The template's icon reaches 0.0525 SHK to the left of the text (0.03 to its middle and half of
  // its 0.045), so 0.06 is taken off the width for it.
  const Widget line =
      main::button->create({.templateId = "event_disease_icon",
                            .parent = parent,
                            .obj = {{.id = "icon", .image = record["icon"]},
                                    {.id = "text",
                                     .text = "",
                                     .color = isLink ? kLink : Paint(),
                                     .widthMax = widthMax - 0.06 * SHK,
                                     .action = isLink ? Handler(openDiseaseNote) : Handler()}},
                            .data = Value::record({{"diseaseObj", record}, {"icon", record["icon"]}})});
  // Its presence is what tells updateDiseaseLine() that the line is a link; its final width and
  // place are set there.
  if (isLink)
    obj::create({.id = "underline", .parent = line, .width = 1, .height = 0.002 * SHK, .color = kLink});
  updateDiseaseLine(line, entry);
  return line;
}

// Takes only the text from the entry: the record stays the one stored at creation, so the entry
// must be of the same sickness. The picture is set again only if the record's icon differs from
// the one last shown.
void updateDiseaseLine(const Widget& line, const Value& entry) {
  const Value icon = line("diseaseObj")["icon"];
  if (icon != line("icon")) line["icon"].setImage(icon);
  line.remember("icon", icon);
  const Widget text = line["text"], underline = line.find("underline");
  text.setText(underline ? "[ " + entry["text"].str() + " ]" : entry["text"].str());
  if (!underline) return;
  underline.setWidth(text.getWidth());
  underline.position({.left = text.getLeft(), .top = text.getBottom()});
}

// With neither conditions nor effects the result is an empty widget. Otherwise each text starts at
// the bottom of the one before, so a text that wraps pushes the rest down.
Widget createCardNotes(const Widget& parent, const EventCard& card, double width) {
  if (card.conditions.empty() && card.effects.empty()) return {};
  const Widget notes = createGroup(parent);
  double top = 0;
  const auto add = [&](const std::string& text, const Paint& colour) {
    top = obj::create({.parent = notes,
                       .text = text,
                       .width = width,
                       .top = top,
                       .color = colour,
                       .fontSize = 0.029 * SHK,
                       .align = "left"})
              .getBottom();
  };
  for (const EventCard::Condition& condition : card.conditions)
    add(condition.text, condition.isMet ? Paint("black") : kLacking);
  for (const std::string& effect : card.effects) add(effect, "dark_green");
  return notes;
}

// The first case that fits decides. With amounts written plainly, 3 held of 2 needed reads "3/2",
// or "3/-" if neither entry[3] nor isView is set, and "3/0" where the entry is inverted. A chance
// of 0.25 reads "25%", and an amount given as a table of 2 and 5 reads "2-5".
std::string getEventCellText(const Value& entry) {
  const auto shortCount = [&](const Value& count) { return getAmountText(Key(entry[1]), count.number()); };
  if (main::itemlist->getTagItemObj(entry[1])["isRandomItem"]) return "1-?";
  if (entry.has("countAll")) {
    const bool isCounted =
        entry[3] || entry["isView"] || entry["countAll"].number() < 1;  // or a tool that is missing
    return shortCount(entry["countAll"]) + "/" +
           (entry["isInvert"] ? "0"
            : isCounted       ? shortCount(entry[2])
                              : "-");
  }
  if (entry["chance"]) return Value(math2::round(entry["chance"].number() * 100)).str() + "%";
  const Value& count = entry[2];
  return count.isTable() ? shortCount(count[1]) + "-" + shortCount(count[2]) : shortCount(count);
}

// An entry without countAll counts as met. A missing amount stands for 1, and with spendPart 1 is
// enough even where the amount is 5. Inverted, the amount is a limit to stay below.
bool checkEventCellMet(const Value& entry) {
  if (!entry.has("countAll")) return true;
  const double held = entry["countAll"].number(), needed = entry["spendPart"] ? 1 : entry[2].number(1);
  return entry["isInvert"] ? held < needed : held >= needed;
}

Widget createEventCell(const EventCell& cell) {
  // The height leaves a strip of a quarter of the width for the text. The icon sits 0.125 widths
  // above the middle, so its lower edge is at 0.375, where the strip begins; the text is centred
  // in it at 0.5.
  const double width = 0.11 * SHK, height = 1.25 * width;
  const Widget made = main::button->create({.templateId = "event_item_icon",
                                            .parent = cell.parent,
                                            .obj = {{.id = "room", .width = width, .height = height},
                                                    {.id = "text",
                                                     .y = width / 2,
                                                     .fontSize = 0.25 * width,
                                                     .widthMax = width,
                                                     .heightMax = height - width}}});
  const bool isAnything = cell.entry[1] == Value("all");  // a full backpack stands for it
  made.remember("icon",
                createItemIcon({.parent = made,
                                .id = cell.entry[1],
                                .obj = isAnything ? Value::record({{"image", "icon_weight2"}}) : Value(),
                                .width = width,
                                .notAction = isAnything,
                                .action = cell.action,
                                .y = (width - height) / 2})
                    .asValue());
  // The icon must be remembered by now, as updateEventCell() sets its opacity.
  updateEventCell(made, cell.entry);
  return made;
}

// Changes text, colour and opacity but not the picture, so the entry must be for the same item.
void updateEventCell(const Widget& cell, const Value& entry) {
  const bool isMet = checkEventCellMet(entry);
  cell.remember("cell", entry);
  cell["text"].setText(getEventCellText(entry));
  cell["text"].setFillColor(isMet ? Paint("black") : kLacking);
  Widget(cell("icon"))->alpha = isMet ? 1 : 0.6;
}

}  // namespace vastel
