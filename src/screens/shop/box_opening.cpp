/*
 * Two box animations share one course: begin() makes the scene, a function of each kind adds the
 * parts and starts the timed moves, and awaitEnd() offers a skip button and later the prize. A tap
 * on the prize leads to end(), or first to exchange() when the reward is replaced by money. The
 * scene itself remembers what has happened ("isOffered", "isTaken"), because the timer and the
 * skip button can both reach the same step. What differs between the kinds travels in an Ending,
 * which is copied into the callbacks.
 */
#include "base/text.h"
#include "rules/items/itemlist.h"
#include "screens/animation/currency_drops.h"
#include "ui/screen.h"

// The boxes of the seasons open on their one prize, which is the survivor's already. He takes it; or, when he
// had one before, sees what he gets instead fly to its counter.
namespace vastel {

using namespace effect;

namespace {

// What the two kinds of box do differently once they are open.
struct Ending {
  const char* id;  // of the animation, and the tag of its transitions
  // This screen is updated at the end. If it is gone when an exchange begins, the flight of the
  // money is left out.
  Value viewId;
  // Holds the prize's "id" and, when "isReplaceItem" is set, "replaceItemInfo" with the currency
  // at 1 and its amount at 2.
  Value reward;
  // The first is the lower edge of the buttons, the second the time in milliseconds until the
  // prize is offered without a skip.
  double buttonBottom = 0, buttonsAt = 0;
  Paint takeColour, exchangeColour;
  // Where the money flies to, measured in the scene and not on the screen, so it has to allow for
  // the scene's own shift.
  engine::Point counter;
  bool isDisk = false;
  // Must leave the scene as the finished moves would, since a skip cancels them halfway.
  void (*showOpen)(const Widget& scene);  // at once
};

struct Step {
  Widget widget;
  std::vector<engine::Move> moves;
  // Both are in milliseconds, and "from" counts from the start of the whole animation, not from
  // the step before.
  double from, time;
  Easing easing = Easing::linear;
};

// All steps are handed over at once and wait out their own delays, so their order in the list does
// not matter and they may overlap. The shared tag lets a skip cancel them together.
void play(const char* tag, const std::vector<Step>& steps) {
  for (const Step& step : steps)
    engine::transit(*step.widget.display(), step.moves,
                    {.time = step.time, .delay = step.from, .easing = step.easing, .tag = tag});
}

std::vector<engine::Move> grown(const Widget& widget, double times) {
  // The goal is worked out from the scale at the time of the call, so this has to run before the
  // widget begins to grow.
  return {{Property::xScale, widget->xScale * times}, {Property::yScale, widget->yScale * times}};
}

Widget add(const Widget& parent, WidgetDescriptor part) {
  part.parent = parent;
  return obj::create(part);
}

Widget addPrizeGroup(const Widget& scene, double y) {
  const Widget prize = add(scene, {.id = "prize", .group = true, .y = y});
  // The prize starts at 0.6 of its size, and both animations grow it by 1 / 0.6 to reach exactly
  // 1. The two numbers must change together.
  prize->xScale = prize->yScale = 0.6;
  return prize;
}

// ---- The end of both

void end(const Ending& ending) {
  // The scene is kept under this id by begin(), so stopping by the id is what ends it.
  main::animation->stop(Value::record({{"id", ending.id}}));
  main::interface->update(ending.viewId);
}

void exchange(const Widget& scene, const Ending& ending) {
  if (!screens().screen(ending.viewId)) return end(ending);
  constexpr double kLength = 1380;
  const Value& gain = ending.reward["replaceItemInfo"];
  CurrencyDrop drop = payout(scene, {0.21 * SWK, 0.4 * SH}, ending.counter, 20, 500);
  drop.currencyId = ending.isDisk ? "emba_disk" : gain[1].str();
  // Only "caps" fly with random pictures.
  drop.notRandomImage = drop.currencyId != "caps";
  drop.notRandomObjectRotation = ending.isDisk;
  dropCurrency(drop);
  const Widget text = add(scene, {.text = "+" + gain[2].str(),
                                  .x = ending.counter.x + 0.01 * SHK,
                                  .y = -0.33 * SH,
                                  .color = "exp",
                                  .alpha = 0,
                                  .fontSize = 0.05 * SHK});
  // The amount appears from 483 to 783 ms and fades from 1059 to 1359 ms, so it is gone just
  // before the scene ends at 1380.
  fade(text, 1, {.time = 300, .delay = 0.35 * kLength});
  fade(text, 0, {.time = 300, .delay = 0.55 * kLength + 300});
  after(scene, kLength, [ending] { end(ending); });
}

Widget addButton(const Widget& scene, const Ending& ending, const char* id, const Paint& colour,
                 const std::string& word, Handler action) {
  const double width = 0.44 * SHK, height = 0.09 * SHK;
  // The button hangs directly on the scene, and the handlers rely on this: they find the scene as
  // the parent of the tapped button. The plate is the first child, the word is found as "text".
  return add(scene,
             {.id = id,
              .button = id,
              .buttonObj = {{.defaultFile = "button_gray",
                             .overFile = "button_gray_over",
                             .width = width,
                             .height = height,
                             .defaultColor = colour},
                            {.id = "text", .text = word, .fontSize = 0.04 * SHK, .widthMax = 0.55 * width}},
              .x = 0.25 * SWK,
              .bottom = ending.buttonBottom,
              .action = std::move(action),
              .soundId = "button_menu"});
}

// "Sell +", the money and its amount, on one line.
void addGain(const Widget& button, const Value& gain) {
  // The word must already be set, as the widths are measured here.
  const Widget row[] = {button["text"], add(button, {.image = itemOf(gain[1])["image"], .width = 0.06 * SHK}),
                        add(button, {.text = gain[2].str(), .fontSize = 0.04 * SHK})};
  const double gap = 0.01 * SHK;
  double left = gap / 2;
  // Half of the total width is taken off to the left. With widths of 100, 60 and 40 and a gap of
  // 10, left begins at 5 - 115 = -110, and the parts cover -110 to -10, 0 to 60 and 70 to 110,
  // centred on the button.
  for (const Widget& part : row) left -= (part.getWidth() + gap) / 2;
  for (const Widget& part : row) part.position({.left = left}), left += part.getWidth() + gap;
}

void offerPrize(const Widget& scene, const Ending& ending) {
  // After a skip the timer of awaitEnd() may still come here; the mark keeps it from adding a
  // second button.
  if (scene("isOffered")) return;
  scene.remember("isOffered", true);
  fadeAndRemove(scene["lootbox_skip"], 200);
  const bool isExchanged = static_cast<bool>(ending.reward["isReplaceItem"]);
  const auto act = [ending, isExchanged](const Event& event) {
    const Widget opened = event.button().parent();
    // The button stays on the scene while the money flies, so a second tap must not start the
    // exchange or the end again.
    if (opened("isTaken")) return;
    opened.remember("isTaken", true);
    isExchanged ? exchange(opened, ending) : end(ending);
  };
  const Widget button =
      isExchanged
          ? addButton(scene, ending, "lootbox_exchange", ending.exchangeColour, tr("sell") + " +", act)
          : addButton(scene, ending, "lootbox_take", ending.takeColour, tr("gifts.take"), act);
  if (isExchanged) addGain(button, ending.reward["replaceItemInfo"]);
  // The button starts invisible and fades in as the skip button fades out.
  button->alpha = 0;
  fade(button, 1, {.time = 200});
}

void awaitEnd(const Widget& scene, const Ending& ending) {
  const Widget skip = addButton(scene, ending, "lootbox_skip", {}, tr("skip"), [ending](const Event& event) {
    const Widget opened = event.button().parent();
    // The moves are cancelled before the final state is set; otherwise they would go on and
    // overwrite it.
    engine::cancelTransitions(ending.id);
    ending.showOpen(opened);
    offerPrize(opened, ending);
  });
  // Child 1 is the plate. Both are dimmed so that the skip button draws less attention than the
  // prize.
  skip[1]->alpha = 0.25, skip["text"]->alpha = 0.5;
  after(scene, ending.buttonsAt, [scene, ending] { offerPrize(scene, ending); });
}

Widget begin(const char* id, const Widget& parent, double x, double y) {
  // An opening of the same id that still runs is stopped first, so there is one scene for each id.
  main::animation->stop(Value::record({{"id", id}}));
  const Widget scene = parent ? add(parent, {.group = true}) : centred();
  // The shift is added to the place the scene already has, which keeps a centred scene relative to
  // the centre.
  scene->x = scene->x + x, scene->y = scene->y + y;
  animations().keep(id, scene);
  return scene;
}

// ---- A box that rocks and springs open

void springOpen(const Widget& scene) {
  // The closed box gives way to the opened one in a single step, with no fade between them. The
  // shadow, dimmed while the box was in the air, is full again.
  scene["box"]->isVisible = scene["boxLight"]->isVisible = false;
  scene["openedBox"]->alpha = scene["shadow"]->alpha = 1;
}

void showSprung(const Widget& scene) {
  springOpen(scene);
  scene.find("flash").remove();
  const Widget prize = scene["prize"];
  // These are the end values of the moves in playBox(), and have to follow them when those change.
  prize->xScale = prize->yScale = prize["light"]->alpha = prize["image"]->alpha = 1;
  prize->y = scene("prizeY").number();
}

void addBox(const Widget& scene, const Parameters& p, const Value& item) {
  const auto file = [&](Key key, const char* name) {
    // A picture given by the caller replaces the standard one, part by part.
    return p[key] ? p[key] : Value("image/shop/lootbox/" + std::string(name) + ".png");
  };
  const Value& rarity = main::itemlist->getRankColor(item);
  const Paint glow(p["boxLight"] ? p["boxLight"] : rarity["lootbox"]);
  // The sizes fall back to standard ones when not given. The shift moves the flash and the prize
  // but not the box, for boxes whose opening lies higher or lower.
  const double width = p["boxWidth"].number(0.43 * SHK), itemWidth = p["itemWidth"].number(0.15 * SWK),
               shift = p["boxHeightMod"].number();

  // The parts are added from back to front: glow, shadow, closed and opened box, flash, and the
  // prize above them all. The opened box and the flash wait with an alpha of 0.
  add(scene, {.id = "boxLight",
              .image = file("boxLightImage", "lootbox_light1"),
              .width = 1.5 * width,
              .y = 0.04 * SHK,
              .color = glow,
              .alpha = 0,
              .blendMode = "add"});
  add(scene, {.id = "shadow",
              .image = file("shadowImage", "lootbox_shadow"),
              .width = width,
              .x = p["shadowX"].number(-0.036 * SHK),
              .y = p["shadowY"].number(0.112 * SHK)});
  const Widget box = add(scene, {.id = "box", .image = file("boxImage", "lootbox1"), .width = width});
  add(scene,
      {.id = "openedBox", .image = file("openedBoxImage", "lootbox1_open"), .width = width, .alpha = 0});
  add(scene, {.id = "flash",
              .image = file("boxLightImage2", "lootbox_light2"),
              .width = 0.98 * width,
              .y = shift - 0.072 * SHK,
              .color = Paint(p["lightColor"] ? p["lightColor"] : rarity["cell"]),
              .alpha = 0});
  // The box has to exist by now, because its height follows from its picture and the prize starts
  // a tenth of it above the shift.
  const Widget prize = addPrizeGroup(scene, shift - 0.1 * box.getHeight());
  add(prize, {.id = "light",
              .image = file("imageLightPath", "lootbox_light1"),
              .width = 2.5 * itemWidth,
              .color = glow,
              .alpha = 0});
  add(prize, {.id = "image", .image = item["image"], .width = itemWidth, .alpha = 0});
  // The goal of the prize, 0.05 SHK above its start, is remembered because both the move and a
  // skip need it.
  scene.remember("prizeY", prize->y - 0.05 * SHK);
}

void playBox(const Parameters& p) {
  const Value& reward = p["rewardData"];
  // Without a reward nothing is shown, and the view is not updated either.
  if (!reward) return;
  const char* id = "lootbox2_open";
  const Widget scene = begin(id, Widget(p["viewGroup"]), p["posX"].number(), p["posY"].number());
  addBox(scene, p, itemOf(reward["id"]));
  const Widget box = scene["box"], shadow = scene["shadow"], light = scene["boxLight"],
               flash = scene["flash"], prize = scene["prize"];
  // The box rocks twice until 340 ms, hops up from 170 to 370 and drops back from 720 to 920. The
  // glow and the light grow under it until 720. The prize appears from 820, and rises and grows
  // from 920 to 1420 while the flash fades. The buttons follow at 1720, when all is still.
  play(id, {{box, {{Property::rotation, -8}}, 0, 170, Easing::thereAndBack},
            {box, {{Property::rotation, -8}}, 170, 170, Easing::thereAndBack},
            {box, {{Property::y, -0.04 * SHK}}, 170, 200},
            {shadow, {{Property::alpha, 0.5}}, 0, 720},
            {light, {{Property::alpha, 1}}, 0, 720},
            {light, grown(light, 1.2), 0, 720},
            {box, {{Property::y, 0}}, 720, 200},
            {prize["light"], {{Property::alpha, 1}}, 820, 100},
            {prize["image"], {{Property::alpha, 1}}, 820, 600},
            {flash, {{Property::alpha, 0}}, 920, 500},
            {prize, {{Property::y, scene("prizeY").number()}}, 920, 500},
            {prize, grown(prize, 1 / 0.6), 920, 500}});
  // The boxes are swapped at 820 ms, halfway through the drop, and the flash lights up at the same
  // moment to cover the change. Its fade begins 100 ms later.
  after(scene, 820, [scene] { springOpen(scene), scene["flash"]->alpha = 1; });
  awaitEnd(scene, {.id = id,
                   .viewId = p["viewId"].text("shop_lootbox2"),
                   .reward = reward,
                   .buttonBottom = 0.46 * SH,
                   .buttonsAt = 1720,
                   .takeColour = Key(p["buttonColor"].text("exp")),
                   .exchangeColour = "halloween_orange",
                   .counter = {0.27 * SHK + 0.21 * SWK, -0.29 * SH - 0.1 * SHK},
                   .showOpen = showSprung});
}

// ---- The container of Emba, whose lid flies off

void showUnlidded(const Widget& scene) {
  const Widget prize = scene["prize"];
  prize->xScale = prize->yScale = prize->alpha = prize["name"]->alpha = 1;
  prize->y = 0;
  // The container has sunk or flown off by the end, so a skip hides its parts at once and leaves
  // the prize alone.
  for (const Key part : {"back", "front", "lid", "light"}) scene[part]->isVisible = false;
}

void addContainer(const Widget& scene, const Parameters& p, const Value& item) {
  // An invisible sheet catches the taps that miss the buttons, so they do not reach the screen
  // below. It is twice the screen's size because the scene stands off centre.
  add(scene, {.width = 2 * SW, .height = 2 * SH, .alpha = 0, .block = true, .isHitTestable = true});
  const std::string folder = "image/interface/seasonal/emba/",
                    box = folder + std::string(p["imageId"].text("emba_box_1"));
  const Paint colour(main::itemlist->getRankColor(item)["text"]);
  // Here "boxWidth" sets the height of the container's parts; their widths follow from the
  // pictures.
  const double height = p["boxWidth"].number(0.43 * SHK), itemWidth = p["itemWidth"].number(0.2 * SWK);

  // The prize is added between the back and the front, so it seems to rise from inside. The back,
  // the front and the lid share one height, which makes the layers fit together.
  add(scene, {.id = "back", .image = folder + "emba_box_back.png", .height = height});
  add(scene, {.id = "light",
              .image = folder + "emba_box_light.png",
              .height = 1.3 * height,
              .y = -0.04 * SHK,
              .color = colour,
              .alpha = 0});
  const Widget prize = addPrizeGroup(scene, 0.02 * SHK);
  // The whole group starts invisible and its name is hidden separately, as the name appears later
  // than the picture.
  prize->alpha = 0;
  add(prize, {.image = "star1", .width = 2 * itemWidth, .color = colour});
  add(prize, {.image = item["image"], .width = itemWidth});
  add(prize, {.id = "name",
              .text = "[" + item["name"].str() + "]",
              .y = 0.65 * itemWidth,
              .color = colour,
              .alpha = 0,
              .fontSize = 0.045 * SHK,
              .widthMax = 1.9 * itemWidth});
  add(scene, {.id = "front", .image = box + ".png", .height = height});
  add(scene, {.id = "lid", .image = box + "_top.png", .height = height});
}

void playContainer(const Parameters& p) {
  const Value& reward = p["rewardData"];
  if (!reward) return;
  const char* id = "emba_lootbox_open";
  // No parent is passed, so the scene is centred and then moved a quarter of SWK to the left.
  const Widget scene = begin(id, {}, -0.25 * SWK, -0.03 * SHK);
  addContainer(scene, p, itemOf(reward["id"]));
  const Widget back = scene["back"], light = scene["light"], front = scene["front"], lid = scene["lid"],
               prize = scene["prize"], name = prize["name"];
  // The back and the front share these moves, so that the container sinks in one piece.
  const std::vector<engine::Move> sink = {{Property::y, 0.6 * SH}, {Property::alpha, 0}};
  // The lid stirs from 100 to 350 ms and flies off from 850 to 1450, as the prize grows to full
  // size. The light flares up and dies between 225 and 725. From 1150 to 1750 the name appears and
  // the container sinks. The buttons come at 2250, half a second after the last move.
  play(id, {{lid, {{Property::y, -0.01 * SHK}}, 100, 250, Easing::inBack},
            {light, {{Property::alpha, 1}}, 225, 500, Easing::thereAndBack},
            {lid, {{Property::y, -0.6 * SHK}, {Property::alpha, 0}}, 850, 600},
            {prize, {{Property::alpha, 1}}, 850, 200},
            {prize, {{Property::y, 0}}, 850, 600},
            {prize, grown(prize, 1 / 0.6), 850, 600},
            {name, {{Property::alpha, 1}}, 1150, 600},
            {back, sink, 1150, 600},
            {front, sink, 1150, 600}});
  awaitEnd(scene, {.id = id,
                   .viewId = "emba_lootbox",
                   .reward = reward,
                   .buttonBottom = 0.425 * SH,
                   .buttonsAt = 2250,
                   .takeColour = "exp",
                   .exchangeColour = {},
                   .counter = {0.27 * SHK - 0.25 * SWK, -0.29 * SH - 0.1 * SHK},
                   .isDisk = true,
                   .showOpen = showUnlidded});
}

// Each name must equal the id that its function passes to begin(). The list beside it holds the
// parameters the function and its helpers read, so a new one has to be added here too.
const NamedAnimation openings[] = {
    {"lootbox2_open",
     {"rewardData", "viewId", "viewGroup", "posX", "posY", "buttonColor", "boxWidth", "boxHeightMod",
      "itemWidth", "boxImage", "openedBoxImage", "boxLight", "boxLightImage", "boxLightImage2", "lightColor",
      "imageLightPath", "shadowImage", "shadowX", "shadowY"},
     playBox},
    {"emba_lootbox_open", {"rewardData", "imageId", "boxWidth", "itemWidth"}, playContainer}};

}  // namespace

}  // namespace vastel
