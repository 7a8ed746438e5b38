/*
 * Builds four screens from one table, whose entries say what is requested, how a row is described
 * and which extra buttons appear. A screen receives its rows as "response" and keeps them with the
 * page number in its own state; turning, searching and clearing change that state or the search
 * field and then call the same redraw. The redraw picks the numbers of the rows to show, either
 * those of a page or those that match the search. Tapping a row asks for the player behind it, and
 * a banned device can be released from its row.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/online/moderator.h"
#include "screens/moderation/desk.h"
#include "services/storage/cache.h"

// Who is online, who is banned, who is muted, and the banned devices: one list with pages and a search.
namespace vastel::desk {

namespace {

using namespace protocol;

// A search shorter than three characters is treated as no search, and the page stays on view.
constexpr int kRowsInPage = 25, kShortestSearch = 3;

// A part whose field is missing is left out together with its separator.
std::string describePunishment(const Value& row) {
  std::string text;
  if (row["time"]) text += "  " + converter::dateToTextFull(row["time"].number());
  if (row["time_end"]) text += " - " + converter::dateToTextFull(row["time_end"].number());
  if (row["author_name"]) text += " " + row["author_name"].str();
  if (row["reason"]) text += "  " + row["reason"].str();
  return text;
}

std::string describePlace(const Value& row) {
  // Rounds to thousandths: 12.34567 becomes 12346 / 1000, shown as 12.346.
  const auto rounded = [&](Key axis) { return Value(math2::round(row[axis].number() * 1000) / 1000).str(); };
  // The coordinates appear only as a pair; a row with just one of them shows neither.
  return (row["x"] && row["y"] ? "x= " + rounded("x") + " y=" + rounded("y") : "") +
         (row["caps"] ? " caps=" + row["caps"].str() : "");
}

// Handlers keep references to a kind, so each kind has to live as long as the program, as those in
// kKinds do.
struct Kind {
  // The prefix keeps the ids of the shared controls apart from list to list, as in "mo_close" and
  // "mb_close".
  const char *id, *prefix;
  ServiceCommand category;
  std::string (*describe)(const Value& row);
  bool isExported;
  bool isOfDevices() const { return category == DeviceList; }
};
constexpr Kind kKinds[] = {{"moder_online", "mo_", Online, describePlace, false},
                           {"moder_banlist", "mb_", BanList, describePunishment, true},
                           {"moder_mutelist", "mm_", MuteList, describePunishment, false},
                           {"moder_device_list", "md_", DeviceList, describePunishment, true}};

struct Listed {
  Value rows;
  int pageNum = 1;
  // Rounds up, and never falls below 1: 51 rows give 75 / 25 = 3 pages, and no rows give 24 / 25 =
  // 0, raised to 1. The turning of pages divides by this, so it must not be 0.
  int pageMax() const { return std::max((rows.length() + kRowsInPage - 1) / kRowsInPage, 1); }
};

Screen& screenOf(const Kind& kind) { return *screens().screen(std::string_view(kind.id)); }

// Expects the search in lower case already, since only the row's side is lowered here. Devices are
// matched by their id alone, players by id or name, and a missing value matches nothing.
bool isFound(const Kind& kind, const Value& row, const std::string& search) {
  const auto holds = [&](const Value& value) {
    return value && engine::lowerCase(value.str()).find(search) != std::string::npos;
  };
  return kind.isOfDevices() ? holds(row["device"]) : holds(row["id"]) || holds(row["name"]);
}

void askToUnban(const std::string& device) {
  confirm(tr("moder.unbauDevice"), tr("moder.delFromBanSure") + "\n" + tr("moder.deviceId") + "= " + device,
          [device] {
            // Leaves the list for the hub before the request is sent.
            backToHub("moder_device_list");
            main::moderator->deviceUnban(device);
          });
}

Widget makeListRow(const Kind& kind, const Widget& list, int number, const Value& row) {
  const bool isDevice = kind.isOfDevices();
  // What the row stands for, and what a tap looks up. A row without it gets no name, no cross and
  // a tap that does nothing.
  const Value subject = isDevice ? row["device"] : row["id"];
  const std::string name =
      subject ? std::to_string(number) + ". " + textOr(isDevice ? subject : row["name"]) : "";
  const auto lookUp = [isDevice, subject] {
    if (!subject) return;
    isDevice ? main::moderator->loadUserInfoByText(subject.str(), true)
             : main::moderator->loadUserInfo(subject.whole());
  };
  // The two columns together take 0.95 of the width: 0.38 and 0.57 for a device, whose id is long,
  // 0.25 and 0.70 for a player.
  const double share = isDevice ? 0.38 : 0.25;
  const Widget made =
      makeRow(list, {{name, share, "white", true}, {kind.describe(row), 0.95 - share}}, lookUp);
  // Placed from the middle of the row, hence half the list's width. It has an action of its own,
  // apart from the row's tap.
  if (isDevice && subject)
    obj::create({.id = "md_remove_device",
                 .parent = made,
                 .defaultFile = "icon_close",
                 .width = SHK * 0.05,
                 .right = list.getWidth() / 2 - SHK * 0.01,
                 .defaultColor = "beige",
                 .action = [subject] { askToUnban(subject.str()); },
                 .soundId = "button_interface"});
  return made;
}

// A search goes through the whole list, whatever the page.
void show(const Kind& kind) {
  Screen& screen = screenOf(kind);
  const Listed& listed = screen.state<Listed>();
  const int count = listed.rows.length();
  // Lowered once here, as isFound requires.
  const std::string search = engine::lowerCase(screen["search"].getText());
  const bool isSearching = engine::textLength(search) >= kShortestSearch;
  // Rows count from 1, and both ends are included: page 2 covers 26 to 50, and page 3 of 51 rows
  // covers just 51. With no rows the last is 0, and the loop below doesn't run.
  const int first = isSearching ? 1 : (listed.pageNum - 1) * kRowsInPage + 1;
  const int last = isSearching ? count : std::min(listed.pageNum * kRowsInPage, count);
  screen["notData"]->isVisible = count == 0;
  screen["page"].setText(listed.rows ? std::to_string(first) + " - " + std::to_string(last) : "");

  // Numbers are listed instead of rows, so a row found by a search keeps the number it has in the
  // whole list.
  std::vector<Value> numbers;
  for (int number = first; number <= last; ++number)
    if (!isSearching || isFound(kind, listed.rows[number], search)) numbers.emplace_back(number);
  const ScrollWidget list(screen["list"]);
  list.show(numbers, [&](const Value& number) {
    return makeListRow(kind, list, number.whole(), listed.rows[number.whole()]);
  });
  list.scrollTop();
}

void turn(const Kind& kind, int step) {
  Listed& listed = screenOf(kind).state<Listed>();
  // Goes round at both ends. With three pages, a step of 1 from page 3 gives (2 + 1 + 3) % 3 + 1 =
  // 1, and a step of -1 from page 1 gives (0 - 1 + 3) % 3 + 1 = 3. Adding the page count keeps the
  // remainder from being negative.
  listed.pageNum = (listed.pageNum - 1 + step + listed.pageMax()) % listed.pageMax() + 1;
  show(kind);
}

// The page number isn't touched by a search, so clearing it returns to the page that was left.
void clearSearch(const Kind& kind) {
  engine::dropFocus();
  screenOf(kind)["search"].setText("");
  show(kind);
}

void exportAll(const Kind& kind) {
  // Asks the service for the category again, to a file, instead of writing out the rows on the
  // screen.
  main::moderator->loadPlayerCategory(
      {.category = kind.category, .loadLimit = 200, .maxLoadTime = 60000, .loadToFile = true});
}

void define(const Kind& kind) {
  const std::string prefix = kind.prefix;
  const Key id = std::string_view(kind.id);
  const double y = barY(), searchRight = -edge() + SWK * 0.3;
  WidgetDescriptor search = field("search", SWK * 0.3, {.y = y, .right = searchRight});
  search.placeholder = tr("moder.search");
  search.editing = [&kind] { show(kind); };

  WidgetList widgets = listUnderBar(tr("noData"));
  append(widgets, {search, iconButton({prefix + "clear", "icon_clear", [&kind] { clearSearch(kind); }},
                                      {.y = y, .left = searchRight + SHK * 0.02})});
  if (kind.isExported)
    widgets.push_back(
        iconButton({prefix + "load_all", "icon_arrow2", [&kind] { exportAll(kind); }, "beige", 90},
                   {.y = y, .left = searchRight + SHK * 0.13}));
  if (kind.isOfDevices())
    widgets.push_back(button({"md_add", tr("moder.add"), [] { main::interface->open("moder_device_ban"); }},
                             SWK * 0.15, {.y = y, .right = pagerLeft() - SHK * 0.04}));
  append(widgets, pager({prefix + "close", prefix + "next", prefix + "prev", [id] { backToHub(id); },
                         [&kind](int step) { turn(kind, step); }}));

  ScreenDefinition screen = page(id, widgets);
  screen.takes = {"response"};
  // Takes the hub's place and records itself in "curInt", which the history pages use to close the
  // screen beneath them.
  screen.updateAfterOpen = [&kind, id](Screen& opened, const Parameters& parameters) {
    main::interface->close("moder_chat");
    main::cache->edit("curInt", id);
    // Replaces the whole state, so the new rows start again at page 1.
    opened.state<Listed>() = {parameters["response"]};
    ScrollWidget(opened["list"]).clear();
    show(kind);
  };
  screens().init(screen);
}

const ScreenModule module("moderator/lists", [] {
  for (const Kind& kind : kKinds) define(kind);
});

}  // namespace
}  // namespace vastel::desk
