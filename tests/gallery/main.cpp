/*
 * Runs the gallery: pages register themselves before main starts, and main draws the wanted ones
 * once for each language in a process of its own. There drawAll opens the game offscreen, runs the
 * start-up steps and hands each page to drawPage, which draws, waits, saves and clears up. As the
 * pages of a language share one running game, what drawPage doesn't undo is still there for the
 * next page.
 */
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <iostream>

#include "base/metrics.h"
#include "engine/time.h"
#include "engine/window.h"
#include "page.h"
#include "rules/tutorial/tutorial.h"
#include "start/entry.h"
#include "start/loading.h"
#include "ui/layers.h"
#include "ui/screen.h"

// gallery FOLDER [page…]: draws the pages in Russian and English, as FOLDER/PAGE_LANGUAGE.png.

std::vector<GalleryPage::Entry>& GalleryPage::all() {
  // A static inside the function exists from the first call on, so pages in other files can
  // register in whatever order their constructors run.
  static std::vector<Entry> pages;
  return pages;
}
GalleryPage::GalleryPage(const char* name, Draw draw, double time) { all().push_back({name, draw, time}); }

namespace {

using namespace vastel;

// Catalogues, texts and screens without a game: the first steps of the start-up, one after another.
void prepare() {
  // The steps run in this order, and an action gets an empty value.
  for (const char* step :
       {"1%", "3%", "5%", "12%", "15%", "20%", "25%", "27%", "33%", "35%", "40%", "50%", "55%"})
    for (const StartAction::Entry* action : startActions(step)) action->run({});
  main::tutorial->table = Value::table();
}

void drawPage(const GalleryPage::Entry& entry, const std::string& file) {
  auto* page = engine::stage().insert(engine::make<engine::Group>(), 1);
  auto* ground = page->insert(engine::make<engine::Rectangle>(SW, SH));
  ground->x = SW / 2, ground->y = SH / 2;
  ground->fill.colour = engine::Colour{0.16, 0.15, 0.13, 1};
  // Both map layers are hidden for each page; a page that needs one shows it again in its own
  // function.
  for (const char* layer : {"map", "map_effect"}) main::graphic->visible(layer, false);
  entry.draw(*page);
  // Time passes between drawing and saving, so that opening animations get as far as the page
  // asked for.
  engine::advance(entry.time);
  engine::drawFrame(true);
  engine::saveFrame(file, 1920, 1080);
  for (Key id : main::interface->getOpenIds()) main::interface->remove(id);
  main::map->closeGlobal();  // it would lie over the next page
  // Gives the screens just removed time to go before the next page starts.
  engine::advance(600);
  page->remove();
}

int drawAll(const std::string& folder, const std::vector<std::string>& wanted, const std::string& language) {
  const std::string home = folder + "/home_" + language;
  const std::string trouble =
      openGame({.home = home, .language = language, .width = 1920, .height = 1080, .isOffscreen = true});
  if (!trouble.empty()) return std::cerr << trouble << "\n", 1;
  prepare();
  for (const GalleryPage::Entry& entry : GalleryPage::all())
    if (wanted.empty() || std::find(wanted.begin(), wanted.end(), entry.name) != wanted.end())
      drawPage(entry, folder + "/" + entry.name + "_" + language + ".png");
  closeGame();
  std::filesystem::remove_all(home);
  return 0;
}

}  // namespace

int main(int count, char** words) {
  if (count < 2 || words[1][0] == '-') return std::cerr << "gallery FOLDER [page...]\n", 2;
  std::filesystem::create_directories(words[1]);
  // Without names after the folder the list is empty, which drawAll takes as a wish for every
  // page.
  const std::vector<std::string> wanted(words + 2, words + count);
  int result = 0;
  for (const char* language : {"ru", "en"}) {
    const pid_t child = fork();  // the texts of one language live as long as its process
    // _exit leaves without running the destructors and exit handlers that the child has inherited
    // from its parent.
    if (child == 0) _exit(drawAll(words[1], wanted, language));
    int status = 0;
    waitpid(child, &status, 0);
    // A failure in one language is kept but doesn't stop the other; in the end either makes the
    // result 1.
    result |= status;
  }
  return result ? 1 : 0;
}
