/*
 * Holds the fixed order of the launch and brings the start code that registers itself elsewhere
 * into that order. One table lists the steps by their percentage, each with the names of its
 * actions in running order. StartAction entries are registered under a step and a name; asking for
 * a step gathers its entries and sorts them by their place in the table. The table only orders: a
 * name in it without a registered entry adds nothing to the result.
 */
#include <algorithm>

#include "start/loading.h"

namespace vastel {

// Order matters: what a step makes may be needed by the next, and catalogues read those that stand before
// them.
const std::vector<StartStep>& startSteps() {
  // Built on the first call and shared by reference afterwards. An object is made before it is
  // filled: "images", "imageSheet" and "texture" stand in 27%, their "initAll" actions in 33%. An
  // "initAll" moved ahead of the action that makes its object would reach into a slot that is
  // still empty.
  static const std::vector<StartStep> steps = {
      {"1%",
       {"sound", "music", "profile", "setting", "cache", "analytics", "appsflyer", "myTracker", "file",
        "presentation"}},
      {"3%",
       {"config", "hard", "server", "server.config", "masterServer", "multiplayer", "moderator",
        "config.initAll", "hard.initAll", "file.verifyFolders", "setting.initAll", "setting.continue",
        "print"}},
      {"5%", {"language", "language.load", "language.checkLocalization"}},
      {"9%", {"loadingTip", "loadingTip.initAll", "loadingTip.verifyImageFiles", "loadingTip.verifyAll"}},
      {"12%", {"ad", "ad.initAll"}},
      {"15%",
       {"color", "itemlist", "character", "tile", "location", "biome", "level", "cooking", "game", "map",
        "miniloc", "loot", "chest", "itemWorth", "itemEditor", "chest.initAll", "tile.initAll",
        "location.initAll", "biome.initAll"}},
      {"20%", {"quest", "quest.initAll"}},
      {"25%", {"baseNpc", "barQuest", "baseNpc.initAll", "barQuest.initAll", "wheelOfFortune"}},
      {"27%",
       {"inputsdk",      "multitouch", "calculate",      "inventory",    "weather",      "randomEvent",
        "searchBiome",   "searchArea", "fishing",        "battle",       "disease",      "adTv",
        "versionSwitch", "craft",      "gatherResource", "craftMaster",  "animation",    "equipment",
        "seasonEvent",   "halloween",  "newYear",        "emba",         "ally",         "advice",
        "mail",          "freeReward", "bufferWorth",    "minigameCode", "graphic",      "imageSheet",
        "texture",       "images",     "effects",        "interface",    "screenEffect", "inputsdk.init"}},
      {"33%",
       {"control", "control.initAll", "versionSwitch.initAll", "music.initAll", "sound.initAll",
        "images.initAll", "imageSheet.initAll", "texture.initAll", "interface.initAll", "graphic.create",
        "multitouch.initAll"}},
      {"35%", {"minigameCode.initAll", "biome.loadFromZip",      "itemlist.initAll",
               "itemlist.tag.initAll", "itemlist.event.initAll", "loot.initAll",
               "weather.initAll",      "level.initAll",          "ally.initAll",
               "disease.initAll",      "randomEvent.initAll",    "searchBiome.initAll",
               "fishing.initAll",      "cooking.initAll",        "battle.initAll",
               "battle.graphic",       "advice.initAll",         "adTv.initAll",
               "itemWorth.initAll",    "seasonEvent.initAll",    "itemEditor.loadItemChanceList"}},
      {"40%", {"inapp", "shop", "yookassa", "offer", "deeplink", "lootbox2"}},
      {"41%", {"freeReward.initAll"}},
      {"42%", {"shop.initAll"}},
      {"43%", {"shop.lootbox.initAll"}},
      {"44%", {"lootbox2.initAll"}},
      {"45%", {"offer.initAll", "inapp.initAll", "deeplink.initAll"}},
      {"50%", {"tutorial", "cutscene", "tutorial.initAll", "cutscene.initAll"}},
      {"55%", {"npc", "npc.initAll", "miniloc.initAll", "checker"}},
      {"56%", {"inapp.testStore", "inapp.initProducts"}},
      {"57%", {"att.init"}},
      {"58%", {"appsflyer.init", "myTracker.init"}},
      {"60%", {"gameNetwork", "profile.continue", "gameNetwork.init", "server.loginTest"}},
      {"61%", {"privacy"}},
      {"65%", {"masterServer.getSettings"}},
      {"70%", {"masterServer.silenceAuth"}},
      {"75%", {"loading.userId", "server.synsDataAll"}},
      {"80%", {"server.syncData"}},
      {"85%", {"profile.update", "game.load"}},
      {"86%", {"inapp.loadProducts"}},
      {"87%", {}},
      {"88%", {"advertisingId"}},
      {"89%", {"ad.initModule"}},
      {"90%", {"ad.verifyLoad"}},
      {"91%", {"firstScreen", "server.clearDissonance", "profile.versionSwitch"}},
      {"92%", {"music.verifyAll"}},
      {"93%", {"inapp.restoreProducts"}},
      {"94%", {}},
      {"95%", {"myTracker.startAppDeeplink", "launchLink", "deeplink.keepReceived"}},
      {"96%", {"notifications", "notifications.initAll"}},
      {"98%", {"server.config.tellDamage"}},
  };
  return steps;
}

// Gives the entries registered for one step in table order. The step must be one of the names in
// startSteps(), because the sort looks places up in that row.
std::vector<const StartAction::Entry*> startActions(std::string_view step) {
  const auto& steps = startSteps();
  const auto known =
      std::find_if(steps.begin(), steps.end(), [&](const StartStep& s) { return s.name == step; });
  // The place is the index in the row: in 27% "imageSheet" is 29, "images" 31 and "interface" 33.
  // A name that the row lacks gets the row's length, here 36, and so comes after the listed ones.
  const auto place = [&](const StartAction::Entry* entry) {
    return std::find(known->actions.begin(), known->actions.end(), entry->name) - known->actions.begin();
  };
  std::vector<const StartAction::Entry*> result;
  for (const StartAction::Entry& entry : StartAction::all())
    if (entry.step == step) result.push_back(&entry);
  // Entries are registered by static objects in several source files, and the language leaves the
  // order between files open, so the sort is what makes the order dependable. It is stable:
  // entries with the same place, such as two unlisted ones, stay in the order of registration.
  std::stable_sort(result.begin(), result.end(), [&](auto* a, auto* b) { return place(a) < place(b); });
  return result;
}

}  // namespace vastel
