/*
 * Works out afresh, on each call, which flags the bottom bar shows, by asking the rules and the
 * cache; nothing is kept here between calls. Two helpers turn radiation figures into a colour and
 * a text.
 */
#include "screens/hud/flags.h"

#include <cmath>

#include "base/presentation.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/craft/recipe.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/quests/quest.h"
#include "rules/shop/ad.h"
#include "rules/shop/mail.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "ui/colour.h"

namespace vastel {

namespace {

// Finished commands go before hunger, so at most one of the two ally flags is raised.
void raiseSurvivorFlags(Value flags) {
  if (main::ally->checkCommandCompleteAll())
    flags.set("allyFlag", true);
  else if (main::ally->checkHungerAll())
    flags.set("allyHungerFlag", true);
  flags.set("giftFlag", main::character->get("online") && main::cache->get("countGift").number() > 0);
  flags.set("perkFlag", main::level->getHeroValue("pointPerk") > 0);
}

bool isAnySale() {
  for (const Key category : {"promo", "caps", "popular", "equipment", "consumables", "weapon"})
    if (main::shop->checkCategorySale(category)) return true;
  return false;
}

}  // namespace

Value hud::getFlagTable() {
  Value flags = Value::table();
  if (!main::interface->isOpen("panel_list")) raiseSurvivorFlags(flags);

  flags.set("itemQuestFlag", main::inventory->getItemTagCount({.id = "need_read"}) > 0);
  flags.set("questFlag", main::quest->checkNewQuest());
  flags.set("saleFlag2", isAnySale());
  flags.set("advertFlag", main::ad->checkShow("shop").isAllowed);
  flags.set("mailFlag", !main::mail->getHaveInfoList().empty());
  flags.set("shopNewFlag", static_cast<bool>(main::cache->get("isShopNew")));
  flags.set("armorFlag", static_cast<bool>(main::cache->get("isWarningArmor")));
  // While main::recipe is empty the flag is simply down.
  flags.set("newRecipeFlag", main::recipe && main::recipe->checkNewAll());

  const Value place = main::cache->get("area");
  const bool isBase = main::baseNpc->checkAccessArea(place);
  flags.set("baseFlag", isBase);
  // A base never shows loot, and without a current area the droplist is not asked for.
  flags.set("lootFlag", !isBase && place && main::character->get("droplist", place["id"]).count() > 0);
  return flags;
}

engine::Colour hud::getRadColor(double radiation) {
  struct Step {
    double from;
    engine::Colour colour;
  };
  constexpr Step steps[] = {
      {90, {1, 0, 0, 1}}, {85, {1, 0.5, 0, 1}}, {80, {1, 0.75, 0, 1}}, {75, {1, 1, 0, 1}}};
  // The steps descend and the first match wins. The value is rounded before the comparison: 89.5
  // counts as 90 and is red, 74.4 counts as 74 and stays beige.
  for (const Step& step : steps)
    if (std::floor(radiation + 0.5) >= step.from) return step.colour;
  return main::color->colour("beige");
}

std::string hud::getRadiationGainText(double perHour) {
  // Rounding to hundredths comes before the test, so 0.004 becomes 0 and gives the dash; so does a
  // negative value.
  const double gain = std::round(perHour * 100) / 100;
  return gain > 0 ? "+" + figure(gain) : "-----";
}

}  // namespace vastel
