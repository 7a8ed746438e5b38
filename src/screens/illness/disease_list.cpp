/*
 * Shows the survivor's diseases and buffs in a scrolling list on the left and the selected one in
 * a pane of panels on the right. Everything runs through updateList, which is called on opening,
 * on a press of a row and periodically. It settles the selection, refreshes the rows and passes
 * the selected record to showSelected, which updates each panel through its own handler. The
 * selection is remembered on the screen, so a periodic call without parameters keeps it. Panels
 * with costly contents rebuild them only when isNew reports a change.
 */
#include <algorithm>
#include <cmath>

#include "base/text.h"
#include "base/wording.h"
#include "rules/survivor/disease.h"
#include "screens/common/event_cells.h"
#include "screens/common/icons.h"
#include "ui/screen.h"

// "disease_list": all that the survivor suffers and enjoys, and what can be done about it. Opened with
// `diseaseInfo` it begins with that disease, and with `isChooseDisease` scrolls there.
namespace vastel {

namespace {

// The order from top to bottom in the pane. The treatments must stay last, because the create
// handler marks the last row as the one that stays in sight.
constexpr Key kPanels[] = {"disease_text", "disease_state", "disease_effect", "disease_progress",
                           "disease_healing"};

double listWidth() { return 0.29 * SWK; }
double paneWidth() { return 0.5 * SWK; }
double viewHeight() { return 0.65 * SHK; }
double margin() { return 0.015 * SWK; }
double padding() { return 0.012 * SHK; }  // above and below what a panel holds

// --- The left side: headings and diseases ---

void defineRows() {
  const double width = listWidth(), height = 0.07 * SHK;
  main::button->initTemplate(
      {.id = "disease_title",
       .notGlobal = true,
       .obj = {{.id = "text", .text = "", .color = "black", .fontSize = 0.04 * SHK, .widthMax = width},
               {.image = "divider_horizontal",
                .width = width,
                .height = 0.0035 * SHK,
                .y = 0.03 * SHK,
                .color = "black"}}});
  // The text may be no wider than the row less its height and two margins, which keeps it clear of
  // the healing icon at the right end.
  main::button->initTemplate(
      {.id = "disease_panel",
       .notGlobal = true,
       .obj = {{.id = "bg", .defaultFile = "caption_white", .width = width, .height = height},
               {.id = "text",
                .text = "",
                .left = margin() - width / 2,
                .fontSize = 0.034 * SHK,
                .widthMax = width - height - 2 * margin()},
               {.id = "icon", .image = "icon_healing", .width = 0.7 * height, .right = width / 2 - margin()}},
       .action =
           [](const Event& event) {
             // Goes through the screen's update handler, so updateList receives the new selection.
             // isChooseDisease is not passed, hence the list does not scroll under the player's
             // finger.
             main::interface->update(
                 Value::record({{"id", "disease_list"}, {"diseaseInfo", event.button()("diseaseInfo")}}));
           },
       .soundId = "button_diary"});
}

struct RowLook {
  Paint row, text;
};
// Selection comes first: a selected buff is beige like any other selected row, not green.
RowLook lookOf(const Value& record, bool isSelected) {
  if (isSelected) return {"beige", "black"};
  if (record["tagTable"]["buff"]) return {"dark_green", "beige"};
  return {obj::getColorDisease(0), "black"};
}

// The diseases in their order, each kind under its heading.
std::vector<Value> withHeadings(const std::vector<Value>& held) {
  // Adds a heading wherever the category differs from the entry before. This gives one heading per
  // kind only if the input is already grouped by category; updateList asks for it sorted by type.
  std::vector<Value> rows;
  Key last;
  for (const Value& info : held) {
    const Key category = main::disease->getCategory(main::disease->get(info["objId"]));
    if (category != last)
      rows.push_back(Value::record(
          {{"id", category}, {"text", tr(category == Key("buff") ? "buff" : "disesas_and_traumas")}}));
    last = category;
    rows.push_back(info);
  }
  return rows;
}

Widget makeRow(const Value& entry) {
  // Headings are told from diseases by their "text" field, here and in updateRow, so a disease
  // record must not carry a field of that name.
  const bool isHeading = entry.has("text");
  const Widget row =
      main::button->create({.templateId = isHeading ? Key("disease_title") : Key("disease_panel")});
  row.setText(isHeading ? entry["text"] : main::disease->get(entry["objId"], "name"));
  // A heading remembers an empty value, so the search for the selected disease in updateList
  // passes over it.
  row.remember("diseaseInfo", isHeading ? Value() : entry);
  return row;
}

// Refreshes only what can change while the row exists: the colours and the healing icon. The name
// is set once in makeRow.
void updateRow(const Widget& row, const Value& info, const Value& selected) {
  if (info.has("text")) return;
  const RowLook look = lookOf(main::disease->get(info["objId"]), info["id"] == selected["id"]);
  row["bg"].setFillColor(look.row);
  row["text"].setFillColor(look.text);
  row["icon"]->isVisible = main::disease->checkNeedHealing(info);
}

// --- The right side: what is known of the selected one ---

// A panel is as high as what it holds, measured from its top; one without anything takes no room.
WidgetDescriptor ground() {
  return {.id = "bg", .width = paneWidth(), .height = 0.1 * SHK, .color = {0, 0, 0, 0.07}};
}
WidgetDescriptor words(Key id, double width) {
  return {.id = id,
          .text = "",
          .width = width,
          .left = margin() - paneWidth() / 2,
          .color = "black",
          .fontSize = 0.033 * SHK,
          .align = "left"};
}
// The ground reaches beyond the contents by one padding above and below: contents of 0.06 * SHK
// get a ground of 0.084 * SHK that starts at -0.012 * SHK. A height of 0 hides the whole panel,
// which is how the show functions leave a panel out.
void fit(const Widget& panel, double height) {
  panel->isVisible = height > 0;
  panel["bg"].scaling(paneWidth(), std::max(height, 1.0) + 2 * padding());
  panel["bg"].position({.top = -padding()});
}
// Whether the panel has yet to show that; from now on it does.
bool isNew(const Widget& panel, const Value& shown) {
  // Asking also records the value, so call this once per update and rebuild at once when it
  // returns true; a second call with the same value returns false.
  if (panel("shown").sameAs(shown)) return false;
  panel.remember("shown", shown);
  return true;
}

void showText(Widget panel, const Value& about) {
  panel["text"].setText(about["text"]);
  panel["text"].position({.top = 0});
  fit(panel, about["text"].text().empty() ? 0 : panel["text"].getHeight());
}

void showStates(Widget panel, const Value& about) {
  // The icons are created anew rather than updated, so an unchanged stateList leaves the present
  // ones alone during the periodic updates.
  if (!isNew(panel, about["stateList"])) return;
  Widget(panel("icons")).remove();
  const Widget label = panel["text"];
  label.position({.top = 0.01 * SHK});
  const Widget icons =
      createStateIcons(panel, about["stateList"], {.left = label.getRight() + margin(), .top = 0});
  // Remembered so that the next change can find and remove these icons before it creates others.
  panel.remember("icons", icons.asValue());
  fit(panel, about["stateList"].count() ? 0.06 * SHK : 0);
}

void showEffects(Widget panel, const Value& about) {
  const Widget effects = panel["effects"], equipment = panel["equipment"], wide = panel["wide"];
  // With an equipText the two texts stand side by side in half columns; without one effectText
  // gets the full width. The text fields not in use are emptied and so hidden below.
  const bool isSplit = static_cast<bool>(about["equipText"]);
  wide.setText(isSplit ? Value("") : about["effectText"]);
  effects.setText(isSplit ? about["effectText"] : Value(""));
  equipment.setText(about["equipText"]);
  double height = 0;
  // The texts share the same top edge, so the panel needs only the height of the tallest visible
  // one. If all are empty the height stays 0 and the panel disappears.
  for (const Widget& text : {wide, effects, equipment}) {
    text->isVisible = !text.getText().empty();
    text.position({.top = 0});
    if (text->isVisible) height = std::max(height, text.getHeight());
  }
  fit(panel, height);
}

void showProgress(Widget panel, const Value& about) {
  // The bar shows the part already behind: a depreciation of 30 gives 0.7, a label of 70% and, for
  // anything but a buff, the disease colour for 70.
  const double passed = (100 - about["depreciation"].number()) / 100;
  const Widget time = panel["text"], bar = panel["bar"], share = panel["share"];
  time.setText(about["periodHeal"] ? about["periodHeal"].str() + "\n" + about["timeLeft"].str()
                                   : about["timeLeft"]);
  time.position({.top = 0});
  bar.setValue(passed);
  bar.setFillColor(about["obj"]["tagTable"]["buff"] ? Paint("dark_green")
                                                    : Paint(obj::getColorDisease(passed * 100)));
  bar.position({.top = time.getBottom() + 0.01 * SHK});
  share.setText(Value(std::round(passed * 100)).str() + "%");
  // The unfilled bar is dark, so the label is light while little is filled and turns black once
  // more than 40% is.
  share.setFillColor(passed > 0.4 ? Key("black") : Key("beige"));
  // Has to follow the placing of the bar, whose position depends on how many lines the time text
  // takes.
  share->y = bar->y;
  // An eternal condition has no progress to show, so its panel is hidden.
  fit(panel, about["isEternal"] ? 0 : bar.getBottom());
}

void defineTreatment() {
  // Two such buttons with one margin between them fill the pane exactly, less a margin at either
  // side. Within a button the text starts one button height from the left, which leaves a square
  // for the item icon.
  const double width = paneWidth() / 2 - 1.5 * margin(), height = 0.1 * SHK;
  main::button->initTemplate(
      {.id = "disease_heal",
       .notGlobal = true,
       .obj = {{.id = "bg",
                .defaultFile = "caption_brown",
                .overFile = "caption_yellow",
                .width = width,
                .height = height},
               {.id = "text",
                .text = "",
                .width = width - 1.9 * height,
                .left = height - width / 2,
                .color = "beige",
                .fontSize = 0.03 * SHK,
                .align = "left"},
               {.id = "icon",
                .image = "icon_healing",
                .width = 0.5 * height,
                .right = width / 2 - 0.6 * margin()}},
       .action =
           [](const Event& event) {
             // The template is shared by all treatments, so the press learns which disease and
             // treatment are meant from what addTreatment stored on the button.
             const Widget button = event.button();
             main::interface->open("disease_craft", Value::record({{"diseaseInfo", button("diseaseInfo")},
                                                                   {"event", button("event")}}));
           },
       .soundId = "button_menu"});
}

Widget addTreatment(const Widget& panel, const Value& info, const Value& treatment, int place) {
  const Widget button = main::button->create({.templateId = "disease_heal", .parent = panel});
  const double width = button.getWidth(), height = button.getHeight();
  button["text"].setText(treatment["name"]);
  button.remember("diseaseInfo", info);
  button.remember("event", treatment);
  // The first need stands for the treatment: lists count from 1, so [1][1] is the first field of
  // the first entry.
  createItemIcon({.parent = button,
                  .id = treatment["need"][1][1],
                  .width = 0.8 * height,
                  .notBg = true,
                  .notAction = true,
                  .left = 0.1 * height - width / 2});
  // Fills two columns row by row, with place counted from 0. Place 3 is odd and 3 / 2 is 1, so it
  // goes to the right column of the second row.
  button.position(
      {.x = (place % 2 ? 1 : -1) * (width + margin()) / 2, .top = (place / 2) * (height + 0.01 * SHK)});
  return button;
}

void showTreatments(Widget panel, const Value& about) {
  const std::vector<Value> offered = main::disease->getHealList(about["obj"], about["info"]);
  // The disease's id is part of the comparison because two diseases may offer treatments of the
  // same names, while the buttons must open the dialog for the right disease.
  Value shown = Value::list({about["info"]["id"]});
  for (const Value& treatment : offered) shown.push(treatment["name"]);
  if (!isNew(panel, shown)) return;
  for (const Value& old : panel("buttons").items()) Widget(old).remove();
  Value buttons = Value::table();
  double height = 0;
  for (const Value& treatment : offered) {
    // The number of buttons made so far serves as the place of the next one.
    const Widget button = addTreatment(panel, about["info"], treatment, buttons.length());
    buttons.push(button.asValue());
    // Places are filled row by row, so the last button always lies in the lowest row and its
    // bottom is the height of the whole panel. Without treatments it stays 0 and hides the panel.
    height = button.getBottom();
  }
  panel.remember("buttons", buttons);
  fit(panel, height);
}

void definePanels() {
  // In parts of SWK, whole is 0.47 and half is 0.2275. The left column runs from -0.235 to -0.0075
  // and the right one from 0.0075 to 0.235, so the gap of one margin is centred on 0.
  const double whole = paneWidth() - 2 * margin(), half = (whole - margin()) / 2;
  WidgetDescriptor right = words("equipment", half);
  right.left = margin() / 2;
  main::button->init({.id = "disease_text", .obj = {ground(), words("text", whole)}, .update = showText});
  WidgetDescriptor label = words("text", 0);
  // The fixed width is cleared so that the label is as wide as its text; showStates places the
  // icons at its right edge.
  label.text = caption(tr("effectPerHour")), label.width = {};
  main::button->init({.id = "disease_state", .obj = {ground(), label}, .update = showStates});
  main::button->init({.id = "disease_effect",
                      .obj = {ground(), words("wide", whole), words("effects", half), right},
                      .update = showEffects});
  main::button->init({.id = "disease_progress",
                      .obj = {ground(),
                              words("text", whole),
                              {.id = "bar",
                               .progressBar = true,
                               .width = whole,
                               .height = 0.045 * SHK,
                               .colorBg = {0, 0, 0, 0.6},
                               .colorOver = "white"},
                              {.id = "share", .text = "", .fontSize = 0.032 * SHK}},
                      .update = showProgress});
  main::button->init({.id = "disease_healing", .obj = {ground()}, .update = showTreatments});
}

// --- The screen ---

void showSelected(Screen& list, const Value& info) {
  Value about = main::disease->getDescription({.id = info["objId"], .info = info});
  // The panels receive nothing but this record, so the held disease and its definition travel in
  // it beside the description.
  about.set("info", info);
  about.set("obj", main::disease->get(info["objId"]));
  list["title"].setText(about["name"]);
  // The same record goes to every panel in turn; its id decides which one is updated and thereby
  // which show function runs.
  for (const Key panel : kPanels) main::button->update(about.set("id", panel));
  const ScrollWidget pane(list["pane"]);
  // Runs after the panels have been updated, since their heights may have changed.
  pane.update();
  // Scrolls to the top only for a different disease. Otherwise each periodic update would throw
  // the reader back to the start.
  if (list("shownId") != info["id"]) pane.scrollTop();
  list.remember("shownId", info["id"]);
}

void updateList(Screen& list, const Parameters& parameters) {
  const std::vector<Value> held = main::disease->getHaveInfoList({.sortId = "type", .isDesc = true});
  // When the last disease ends there is nothing to select, so the screen closes. Past this point
  // held[0] exists.
  if (held.empty()) return screens().closeAllCategories();
  Value selected = parameters["diseaseInfo"] ? parameters["diseaseInfo"] : list("diseaseInfo");
  // The remembered disease may have been healed since the last update; the selection then falls
  // back to the first in the list.
  if (!selected || !main::disease->checkDiseaseInfo(selected)) selected = held[0];
  list.remember("diseaseInfo", selected);

  const ScrollWidget rows(list["list"]);
  rows.show(withHeadings(held), makeRow,
            [&](const Widget& row, const Value& entry) { updateRow(row, entry, selected); });
  rows.update();
  // Done after the rows are shown and updated, as it looks for the selected disease among the
  // finished rows.
  if (parameters["isChooseDisease"])
    for (const Widget& row : rows.rows())
      if (row("diseaseInfo") == selected) rows.setScrollObj(row);
  showSelected(list, selected);
}

// Another game's illnesses bear the same numbers, so the list is built anew for each opening.
void closeList(Screen& list) {
  forgetScreen(list);
  main::interface->close("bg_inventory");
  screens().setPress({});
}

void defineList() {
  // In parts of SWK, the left board spans -0.4525 to -0.1175 and the right one -0.0925 to 0.4525.
  // Together they are centred on the screen, with 0.025 between them. Changing a width means
  // shifting both centres.
  const double height = viewHeight() + 0.13 * SHK, left = -0.285 * SWK, right = 0.18 * SWK;
  const Value arrow = Value::record({{"width", 0.05 * SHK}});
  main::button->init({.id = "disease_cross",
                      .obj = {{.defaultFile = "icon_close", .width = 0.06 * SHK, .defaultColor = "black"}},
                      .action = [] { screens().closeAllCategories(); },
                      .soundId = "button_menu"});
  screens().init(
      {.id = "disease_list",
       .layer = "ui_inventory",
       .y = SH / 2 - 0.03 * SHK,  // between the bars
       .notBg = true,
       .obj = {{.id = "bgList", .width = listWidth() + 3 * margin(), .height = height, .x = left},
               {.id = "bgPane", .width = paneWidth() + 3 * margin(), .height = height, .x = right},
               {.id = "list", .scroll = true, .width = listWidth(), .height = height - 0.05 * SHK, .x = left},
               {.id = "title",
                .text = "",
                .x = right,
                .y = 0.045 * SHK - height / 2,
                .color = "black",
                .fontSize = 0.05 * SHK,
                .widthMax = paneWidth() - 0.16 * SHK},
               {.image = "divider_horizontal",
                .width = paneWidth(),
                .height = 0.0035 * SHK,
                .x = right,
                .y = 0.08 * SHK - height / 2,
                .color = "black"},
               {.id = "pane",
                .scroll = true,
                .width = paneWidth(),
                .height = viewHeight() + 0.02 * SHK,
                .x = right,
                .bottom = height / 2 - 0.02 * SHK,
                .arrow = arrow},
               {.id = "buttonClose",
                .button = "disease_cross",
                .x = right + paneWidth() / 2 - 0.02 * SHK,
                .y = 0.045 * SHK - height / 2}},
       .takes = {"diseaseInfo", "isChooseDisease"},
       .create =
           [](Screen& list) {
             for (const Key side : {Key("bgList"), Key("bgPane")}) obj::addLeatherBorder(list[side]);
             const ScrollWidget pane(list["pane"]);
             for (const Key panel : kPanels) pane.add(main::button->create({.id = panel}));
             pane.rows().back().remember("staysInSight", true);  // the treatments
           },
       .close = closeList,
       .update = updateList,
       .updateAfterOpen =
           [](Screen& list, const Parameters& parameters) {
             updateList(list, parameters);
             // updateList closes the screen when no disease is held, and the background must not
             // be opened behind a closed list.
             if (list.isOpen) main::interface->open("bg_inventory");
           },
       .updateTick10 = [](Screen& list) { updateList(list, {}); }});
}

const ScreenModule module("disease/disease_list", [] {
  defineRows();
  defineTreatment();
  definePanels();
  defineList();
});

}  // namespace

}  // namespace vastel
