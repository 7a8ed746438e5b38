/*
 * Lays out a grid of flags, and a tap on one leads through ask() to choose(). Nothing is changed
 * until the question is confirmed; then the setting is saved, the dialog closed and a running
 * online connection stopped.
 */
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/survivor/character.h"
#include "screens/menu/languages.h"
#include "services/storage/setting.h"
#include "ui/screen.h"

// Ten languages under their flags. The question is asked in the language that it is about.
namespace vastel {

namespace {

// The setting is saved at once, before the connection is touched. For an online survivor the
// hero's language is set first and the connection stopped after it; offline both steps are
// skipped.
void choose(const Value& language) {
  main::animation->warn(tr("menu.message.notFont"));
  main::setting->edit("language", language);
  main::setting->save();
  main::interface->close("language_dialog");
  if (main::character->get("online")) {
    main::multiplayer->hero.setLanguage({});
    main::multiplayer->stopConnectionServer();
  }
  main::interface->tell(tr("warning"), tr("menu.message.notFont"));
}

void ask(const Value& language) {
  // The key is put together from the language's id: for br, the strings language_choose_br and
  // language_br with an empty line between them.
  const std::string question = strings["language_choose_" + language.str()].str() + "\n\n" +
                               strings["language_" + language.str()].str();
  // Title and both answers are fetched in the chosen language, not the present one. The language
  // is copied into the handler, because the reference may be gone by the time of the answer.
  main::interface->ask({.title = strings.get("language", language),
                        .text = question,
                        .textConfirm = strings.get("lang_ok", language),
                        .textCancel = strings.get("lang_cancel", language),
                        .onConfirm = [language] { choose(language); }});
}

void defineScreen() {
  // Five columns need 5 of the 5.4 steps in the panel's width, which leaves 0.2 of a step free at
  // either side.
  const double width = SWK * 0.72, height = SHK * 0.66, step = width / 5.4, flag = SHK * 0.11;
  WidgetList widgets = {
      {.id = "panel", .width = width, .height = height, .block = true},
      {.text = tr("menu.option.description.language"),
       .top = -height / 2 + SHK * 0.03,
       .color = "black",
       .fontSize = SHK * 0.05,
       .widthMax = width * 0.8},
      {.image = "divider_horizontal",
       .width = width * 0.95,
       .height = SHK * 0.0035,
       .y = -height / 2 + SHK * 0.105,
       .color = "black"},
      {.id = "buttonClose",
       .button = "language_dialog_close",
       .buttonObj = {{.defaultFile = "icon_close", .width = SHK * 0.06, .defaultColor = "black"}},
       .x = width / 2 - SHK * 0.05,
       .y = -height / 2 + SHK * 0.055,
       .action = [](const Event&) { main::interface->close("language_dialog"); },
       .soundId = "button_interface"},
  };
  for (size_t i = 0; i < kLanguages.size(); ++i) {
    const std::string id = kLanguages[i];
    // Column 2 is the middle one, so i = 7 lands at x = 0 in the lower row. There are just two
    // rows: an eleventh language would lie on top of the sixth.
    const double x = (static_cast<double>(i % 5) - 2) * step, y = i < 5 ? -SHK * 0.08 : SHK * 0.16;
    widgets.push_back({.id = "language_" + id,
                       .defaultFile = id + "_flag",
                       .width = flag * 1.4,
                       .height = flag,
                       .x = x,
                       .y = y,
                       .action = [id](const Event&) { ask(id); },
                       .soundId = "button_interface"});
    // Each name is written in its own language and held to 0.95 of a step, so that it does not run
    // into its neighbour.
    widgets.push_back({.text = strings.get("language", id),
                       .x = x,
                       .y = y + flag * 0.85,
                       .color = "black",
                       .fontSize = SHK * (id == "br" ? 0.02 : 0.036),
                       .widthMax = step * 0.95});
  }
  screens().init({.id = "language_dialog",
                  .layer = "ui_dialog",
                  .alpha = 0.75,
                  .block = true,
                  .stays = true,
                  .obj = widgets,
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
                  .close = [] { main::interface->remove("language_dialog"); }});
}

const ScreenModule module("main_menu/language_dialog", defineScreen);

}  // namespace
}  // namespace vastel
