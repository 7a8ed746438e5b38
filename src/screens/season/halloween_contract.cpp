/*
 * Fills one screen with a season's jobs, drawn in one of two modes, and redraws it from the
 * season's data. The module function at the end registers the button templates, the cauldron and
 * the screen; after that `update` fills the fixed groups, picks shields or minions by mode and
 * asks the cauldron to refresh itself. Widgets hold the state between updates: an offered job is
 * remembered on its button as `contractInfo` and read back on a tap. Templates have to be
 * registered before `update` first makes a button from them.
 */
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/multiplayer.h"
#include "rules/items/itemlist.h"
#include "screens/season/board.h"

// "halloween_contract": the Reaper's contracts hang as shields between the survivor's armour and the Reaper
// himself, or his minions stand there; below, the cauldron fills with fear and boils over with gifts.
namespace vastel {

namespace {

using namespace season_frame;

constexpr ContractBoard kBoard{
    {"halloween_contract", "halloween", "hcontr_", "background2", kHalloweenPurses},
    "halloween_button1",
    "icon_demon",
    true};

double frameWidth() { return 0.195 * SHK; }
double slotSide() { return 0.115 * SHK; }
double floorY() { return 0.29 * SHK; }
// How far the side figures stand from the middle: 0.18 * SHK in from the screen's edge. With SWK
// at 1.8 * SHK that is 0.72 * SHK; the armour takes it negated, to the left.
double flankX() { return SWK / 2 - 0.18 * SHK; }

// Serves both the shields and the scrolls. The button must carry `contractInfo`; where an empty
// value was remembered, the tap does nothing.
void showOrder(const Widget& button) {
  if (const Value order = button("contractInfo"))
    main::interface->open("halloween_contract_info", Value::record({{"contractInfo", order}}));
}

// The button of a job, made when it is first shown.
Widget buttonOf(const Screen& screen, Key questId, Key templateId) {
  // The id comes from the quest alone, so a button found again keeps the template it was made
  // with, whatever `templateId` is passed this time.
  const Key id = kBoard.button(questId.text());
  const Widget known = main::button->getObj(id);
  return known ? known : main::button->create({.id = id, .templateId = templateId, .parent = screen["jobs"]});
}

// --- Contracts ---

void updateShield(const Widget& shield, const SeasonContractData& contract) {
  shield["shield"].setImage(contract.image);
  shield["slotFrame"].setImage(contract.isComplete  ? "halloween_slot2"
                               : contract.isCurrent ? "halloween_slot3"
                                                    : "halloween_slot1");
  shield["glow"]->isVisible = contract.isTake;
  // The flames are made once and then left alone: making them at each update would stack them and
  // start their animation over.
  if (!contract.isTake) {
    shield.find("fire").remove();
  } else if (!shield.find("fire")) {
    // The height is read from the shield picture, because the two templates hang it at different
    // heights.
    const Widget flames = obj::create(fire("image/interface/seasonal/halloween/shield_mask.jpg",
                                           {.id = "fire",
                                            .parent = shield,
                                            .width = 1.6 * frameWidth(),
                                            .height = 1.6 * frameWidth(),
                                            .y = shield["shield"]->y - 0.1 * frameWidth(),
                                            .color = Paint(0.25, 0, 1),
                                            .blendMode = "add"}));
    flow(flames, 2000, "shield_fire_animation");
  }
  showReward(shield["slot"], contract.give[1], 0.86 * slotSide());
  dimReward(shield["slot"], !contract.isComplete && !contract.isCurrent);
  // The button outlives the offer. Writing an empty value once the contract can't be taken wipes
  // the old order, so `showOrder` opens nothing.
  shield.remember("contractInfo", !contract.isTake ? Value()
                                                   : Value::record({{"obj", contract.obj},
                                                                    {"baseId", contract.baseId},
                                                                    {"give", contract.give},
                                                                    {"image", contract.image},
                                                                    {"imageBoss", contract.imageBoss}}));
}

void showContracts(const Screen& screen, const Season& season) {
  // Minions and shields share the group `jobs`, so those of the other mode have to go first.
  // `showMinions` does the same the other way round.
  for (const SeasonDailyData& daily : season.getDailyDataList())
    main::button->remove(kBoard.button(daily.id.text()));
  const std::vector<SeasonContractData> contracts = season.getContractDataList();
  const double count = static_cast<double>(contracts.size());
  int place = 0;
  for (const SeasonContractData& contract : contracts) {
    // `place` is raised before it is tested, so it counts from 1: the first shield is normal, the
    // second hard and hung lower, the third normal again.
    const Widget shield = buttonOf(screen, contract.id,
                                   ++place % 2 == 0 ? Key("hcontr_enemy_hard") : Key("hcontr_enemy_normal"));
    // Centres the row on the middle. Three contracts get -0.95, 0 and 0.95 frame widths; four get
    // -1.425, -0.475, 0.475 and 1.425, the half being kept because `count` is a double.
    shield.position({.x = (place - (count + 1) / 2) * 0.95 * frameWidth(), .y = -0.08 * SHK});
    updateShield(shield, contract);
  }
}

// --- Minions ---

// Something that floats before a minion and can be tapped, or no longer does.
void showToken(const Widget& minion, bool isShown, WidgetDescriptor token, const char* tag) {
  if (!isShown) return minion.find(token.id).remove();
  token.parent = minion;
  // A token already there floats on undisturbed, and also keeps the action and place it was first
  // given.
  if (!minion.find(token.id)) hover(obj::create(token), 0.005 * SHK, 1000, tag);
  // `updateMinion` may just have made a new figure, which would otherwise lie over an older token.
  minion[token.id]->toFront();
}

void updateMinion(const Widget& minion, const SeasonDailyData& daily, bool isUnlocked) {
  const Value &entry = daily.entry, &image = entry[daily.isComplete ? Key("image") : Key("shadowImage")];
  // An entry may leave out its width and gets 0.2 * SHK. Portal and fear are placed in multiples
  // of this width: 0.5 then means 0.1 * SHK.
  const double width = entry["imageWidth"].number(0.2 * SHK);
  minion.position({.x = entry["pos"][1].number() * SWK, .y = entry["pos"][2].number() * SHK});
  // The picture last drawn is remembered on the button, so the figure is replaced when the picture
  // changes and otherwise stays. A new button remembers none, which gets the first figure drawn.
  if (minion("image") != image) {
    minion.find("figure").remove();
    obj::create({.id = "figure", .parent = minion, .image = image, .width = width});
    minion.remember("image", image);
  }
  minion["portal"].position(
      {.x = entry["portalPos"][1].number() * width, .y = entry["portalPos"][2].number() * width});
  minion["portal"]->alpha = daily.isComplete ? 1 : 0.6;

  const bool isOffered = daily.isTake && isUnlocked;
  // Remembered whether or not the job is offered, since for a minion the scroll alone leads to
  // `showOrder`. `image` is the full picture here, not the shadow.
  minion.remember("contractInfo", Value::record({{"obj", daily.obj},
                                                 {"baseId", daily.baseId},
                                                 {"give", daily.give},
                                                 {"image", entry["image"]},
                                                 {"imageBoss", entry["imageBoss"]},
                                                 {"npcId", entry["npcId"]}}));
  showToken(minion, isOffered,
            {.id = "scroll",
             .image = "contract_scroll",
             .width = 0.11 * SHK,
             .action = [](const Event& event) { showOrder(event.button()); }},
            "animation_halloween_scroll");
  // Scroll and fear exclude each other: while a job is offered, its reward waits. The action
  // copies the id, because the token outlives the list it was read from.
  showToken(minion, !isOffered && daily.isComplete && daily.isTakeReward,
            {.id = "fear",
             .image = "image/items/fear.png",
             .width = 0.11 * SHK,
             .x = entry["fearPos"][1].number() * width,
             .y = entry["fearPos"][2].number() * width,
             .action = [id = daily.id] { kBoard.takeDailyReward(id); }},
            "animation_halloween_fear");
}

void showMinions(const Screen& screen, const Season& season) {
  for (const SeasonContractData& contract : season.getContractDataList())
    main::button->remove(kBoard.button(contract.id.text()));
  for (const SeasonDailyData& daily : season.getDailyDataList())
    updateMinion(buttonOf(screen, daily.id, "hcontr_minion"), daily,
                 static_cast<bool>(screen("isMinionUnlocked")));
}

// --- The two at the sides, and the cauldron ---

void showArmour(const Screen& screen) {
  const Value& armour = main::itemlist->get("demon_armor");
  const Value aura = main::itemlist->getArmorAnimationData(armour);
  const Widget stand = screen["armor"];
  stand.find("picture").remove();
  // The aura's data can scale the figure, by 1 where it says nothing: a size of 1.2 gives 0.672 *
  // SHK. Fixing `bottom` rather than the middle keeps it standing on the floor line at any height.
  const Widget picture = obj::create({.id = "picture",
                                      .parent = stand,
                                      .image = main::itemlist->getArmorImage(armour),
                                      .height = 0.56 * SHK * aura["size"].number(1),
                                      .x = -flankX(),
                                      .bottom = floorY()});
  showAura(screen.group, picture, aura, true);
}

void updateCauldron(Widget cauldron) {
  const Season season = kBoard.season();
  // Two separate questions: at the highest level the bar is gone, yet waiting gifts can still be
  // taken.
  const bool isReady = kBoard.hasGift(), isFilling = !viewOf(season).isLevelMax;
  for (const Key part : {Key("progressBg"), Key("progress"), Key("progressText")})
    cauldron[part]->isVisible = isFilling;
  showProgress(cauldron, season.getLevelProgress());
  // Picture and fire change only when the state does, or the animation would start over at each
  // update. A new cauldron remembers no state, so its first update is also what lights the fire.
  if (const Value state = isReady ? "cauldron2" : "cauldron1"; cauldron("state") != state) {
    cauldron.remember("state", state);
    cauldron["pot"].setImage(state);
    flow(cauldron["fire"], isReady ? 2000 : 4000, "cauldron_animation");
  }
  cauldron["smoke"]->isVisible = isReady;
  cauldron["take"]->isVisible = isReady;
}

void update(Screen& screen) {
  const Season season = kBoard.season();
  if (!season) return;
  screen["title"].setText(isMinionMode(screen) ? tr("minionsInfo") : tr("completeTheQuestToGet"));
  isMinionMode(screen) ? showMinions(screen, season) : showContracts(screen, season);
  showArmour(screen);
  screen["armorLevel"].setText(tr("level") + " " + std::to_string(season.getItemLevel()));
  // Made once for a screen and then kept, unlike the armour, so a later change of `imageEventBoss`
  // does not replace a picture already there.
  if (const Key boss = viewOf(season).imageEventBoss; !screen["boss"].find("picture"))
    obj::create({.id = "picture",
                 .parent = screen["boss"],
                 .image = boss.isNone() ? Key("grim_reaper") : boss,
                 .height = 0.58 * SHK,
                 .x = flankX() + 0.025 * SHK,
                 .bottom = floorY() + 0.07 * SHK});
  screen["armor"]->isVisible = screen["player"]->isVisible = kBoard.hasLevel();
  kBoard.updateControls(screen);
  // The cauldron is a button with its own update function, so it has to be asked here; otherwise
  // its bar and gift button would go on showing the state before this update.
  main::button->update("hcontr_cauldron");
}

void open(Screen& screen) {
  const Value name = main::multiplayer->hero.getUserName();
  screen["playerName"].setText(name.text().empty() ? Value(tr("survivor")) : name);
  kBoard.open(screen);
}

// --- How it is built ---

// A shield on its chain, with the reward under it; `drop` lets it hang lower.
void defineShield(Key id, double drop) {
  // Shield and slot go down together by `drop`: 0 puts them at -0.06 and 0.105 of SHK, 0.055 at
  // -0.005 and 0.16.
  const double width = frameWidth(), y = drop - 0.06 * SHK, slotY = y + 0.165 * SHK;
  // The first part is an unseen plate that catches the taps, with alpha 0 but `isHitTestable`. It
  // is centred, so it grows by twice the drop to reach that much lower. The second chain ends
  // where the first begins, 0.3 * SHK higher.
  main::button->initTemplate(
      {.id = id,
       .obj =
           {{.width = width, .height = 0.34 * SHK + 2 * drop, .alpha = 0, .tap = true, .isHitTestable = true},
            {.image = "dark_chain", .width = 0.03 * SHK, .height = 0.3 * SHK, .bottom = slotY},
            {.image = "dark_chain", .width = 0.03 * SHK, .height = 0.3 * SHK, .bottom = slotY - 0.3 * SHK},
            {.id = "glow",
             .image = "shield_glow",
             .width = 2 * width,
             .y = y,
             .color = Paint(0.75, 0.3, 1),
             .blendMode = "add"},
            {.id = "shield", .image = "shield_closed", .width = width, .y = y},
            {.id = "slot", .group = true, .y = slotY},
            {.id = "slotFrame", .parentId = "slot", .image = "halloween_slot1", .width = slotSide()}},
       .anchorChildren = Choice::no,
       .action = [](const Event& event) { showOrder(event.button()); }});
}

void defineCauldron() {
  // `front` places the cauldron at footY() - 0.125 * SHK, so bar and button at `barY` come out
  // exactly at footY(). Change one number and the other has to follow.
  const double u = SHK, barY = 0.125 * u;
  main::button->init({.id = "hcontr_get_gift",
                      .obj = labelled("halloween_button2", tr("gifts.take"), 0.37 * u, 0.09 * u),
                      .action = [] {
                        kBoard.takeGift();
                        main::interface->update(kBoard.id);
                      }});
  WidgetList parts = {
      fire("image/interface/seasonal/halloween/cauldron_mask1.jpg",
           {.id = "smoke", .width = 0.3 * u, .height = 0.26 * u, .y = -0.19 * u, .blendMode = "add"},
           "image/texture/ghost_texture.jpg"),
      {.id = "pot", .image = "cauldron1", .width = 0.31 * u},
      fire("image/interface/seasonal/halloween/cauldron_mask2.jpg", {.id = "fire",
                                                                     .width = 0.46 * u,
                                                                     .height = 0.2 * u,
                                                                     .y = 0.05 * u,
                                                                     .color = "halloween_orange",
                                                                     .blendMode = "add"})};
  append(parts, progressBar("soul_load", "soul_load_bg", 0.36 * u, barY));
  parts.push_back({.id = "take", .button = "hcontr_get_gift", .y = barY});
  // The smoke is set going once, at creation, and then just shown or hidden; the fire is left to
  // `updateCauldron`.
  main::button->init({.id = "hcontr_cauldron",
                      .obj = parts,
                      .anchorChildren = Choice::no,
                      .create = [](Widget cauldron) { flow(cauldron["smoke"], 4000, "cauldron_animation"); },
                      .update = updateCauldron});
}

WidgetList front() {
  const double u = SHK, wide = 0.42 * u;
  // `boss` and `armor` are empty groups that `update` fills; they come before the fog, so it lies
  // over them. The player's plate is 0.42 * SHK wide around 0.235, which leaves 0.025 to the
  // screen's left edge.
  return {{.id = "boss", .group = true},
          {.id = "armor", .group = true},
          {.image = "halloween_fog", .width = SW, .height = 0.4 * u, .y = 0.36 * u, .alpha = 0.55},
          {.id = "player", .group = true, .x = 0.235 * u - SWK / 2, .y = 0.318 * u},
          {.parentId = "player", .image = "player_info_bg", .width = wide, .height = 0.11 * u},
          {.id = "playerName",
           .parentId = "player",
           .text = "",
           .y = -0.026 * u,
           .color = "beige",
           .fontSize = 0.034 * u,
           .widthMax = 0.9 * wide},
          {.parentId = "player", .width = 0.86 * wide, .height = 2, .color = "halloween_orange3"},
          {.parentId = "player", .image = "icon_demon", .width = 0.036 * u, .x = -0.175 * u, .y = 0.025 * u},
          {.parentId = "player",
           .text = caption(tr("demonization")),
           .y = 0.025 * u,
           .left = -0.15 * u,
           .color = "beige",
           .fontSize = 0.028 * u,
           .widthMax = 0.19 * u},
          {.id = "armorLevel",
           .parentId = "player",
           .text = "",
           .y = 0.025 * u,
           .right = 0.19 * u,
           .color = "halloween_orange2",
           .fontSize = 0.028 * u,
           .widthMax = 0.14 * u},
          {.button = "hcontr_cauldron", .y = footY() - 0.125 * u}};
}

const ScreenModule module("season/halloween_contract", [] {
  kBoard.defineButtons({tr("demonization"), tr("trophy"), tr("minions")}, [] {
    toggleMode(*kBoard.screen());
    main::interface->update(kBoard.id);
  });
  defineShield("hcontr_enemy_normal", 0);
  defineShield("hcontr_enemy_hard", 0.055 * SHK);
  main::button->initTemplate(
      {.id = "hcontr_minion",
       .obj = {{.id = "portal", .image = "portal_bg", .width = 0.27 * SHK, .height = 0.38 * SHK}},
       .anchorChildren = Choice::no});
  defineCauldron();
  ScreenDefinition screen = kBoard.define(
      {{.id = "jobs", .group = true},
       {.image = "halloween_button3", .width = 1.1 * SHK, .height = 0.075 * SHK, .y = -0.335 * SHK},
       {.id = "title",
        .text = "",
        .y = -0.335 * SHK,
        .color = "beige",
        .fontSize = 0.038 * SHK,
        .widthMax = 1.04 * SHK}},
      tr("minionsLocked"), front());
  screen.update = update;
  // This replaces anything `define` may have put there, so `open` has to call kBoard.open itself.
  screen.updateAfterOpen = open;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
