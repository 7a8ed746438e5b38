/*
 * Draws the locked state of the area panel and carries out the way in that the player taps.
 * showLock builds the view at once or, after a search, first narrows an iris and builds behind it.
 * buildView keeps the pictures while the lock stays the same but brings the method buttons up to
 * date at each call. A tap goes to useMethod, which checks access anew before it acts. What is
 * drawn hangs on remembered fields of the panel screen, and removeLock clears them before another
 * lock takes over.
 */
#include "base/text.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "rules/shop/shop.h"
#include "screens/animation/animation.h"
#include "screens/explore/area/area.h"

// The view of a place behind a lock: its picture, and on it a button for each way in.
namespace vastel::area {

namespace {

// Closing and reopening take this long each, so the whole effect lasts 1200.
constexpr double kIrisTime = 600;

double lockSide() { return 1.04 * width(); }
double buttonSide() { return 0.135 * SHK; }
// Answers an empty value both without a place and when no lock is left, so callers need one test.
Value closedLock() { return place() ? main::location->getLockObj(place()) : Value(); }
Value goodsOf(const Value& method) { return main::shop->table[method["shopId"]]; }

// The lock is looked up at the tap, not when the button was drawn, so a tap on a button left over
// from an opened lock does nothing.
void useMethod(const Event& event) {
  const Value here = place(), lock = closedLock(), method = event.button()("methodObj");
  if (!lock || !method) return;
  LocationLock& locks = main::location->lock;
  const Access access = locks.checkMethodObj(method);
  const Value goods = goodsOf(method);
  // A method with an ad only shows the ad here and does not run. When access is refused, goods
  // that can be bought are offered before any warning is given, whatever the reason for the
  // refusal.
  if (access && method["adId"]) {
    main::ad->show(method["adId"]);
  } else if (access) {
    locks.runMethodObj(lock, method, here);
  } else if (ShopGoods(goods).isAvailable()) {
    main::interface->open("one_item_offer", Value::record({{"shopObj", goods}}));
  } else {
    main::animation->warn(access.reason);
    main::interface->update("area");
  }
}

void showMethod(const Widget& button, const Value& method) {
  const LocationLock& locks = main::location->lock;
  const bool hasItem = locks.checkItemMethodObj(method).isAllowed;
  const bool hasEnergy = locks.checkEnergyMethodObj(method).isAllowed;
  const bool isUsedUp = static_cast<bool>(method[2]), isTiring = !isUsedUp && method["energy"].number() >= 1;
  // Lack of energy greys out only a method with a value at [2]. A method that costs 5 energy, with
  // its item at hand but no energy, stays ready: its background keeps the colour, while the number
  // and icon turn red.
  const bool isReady = hasItem && (hasEnergy || !isUsedUp);
  button.remember("methodObj", method);

  button["text"].setText(isUsedUp   ? Value(method["mult"].number(1))
                         : isTiring ? method["energy"]
                                    : Value(""));
  // The number moves right to leave room for the energy icon on its left.
  button["text"].position({.x = isTiring ? 0.12 * buttonSide() : 0});
  button["icon"]->isVisible = isTiring && hasEnergy;
  button["icon2"]->isVisible = isTiring && !hasEnergy;
  const Paint ready = isUsedUp ? Paint(0.6, 0.9, 0.4) : Paint(1, 0.88, 0.4);
  button["text"].setFillColor((isUsedUp ? isReady : hasEnergy) ? ready : Paint(1, 0.35, 0.3));
  button["bg"].setFillColor(isReady ? ready : Paint(0.6));
  // Buttons are reused, so a ready one must be given an empty filter to lose the grey of an
  // earlier call.
  for (const Key id : {Key("bg"), Key("image")})
    button[id].setFilter(isReady ? Value() : Value("filter.greyscale"));

  const bool isSold = isUsedUp && !isReady && method["shopId"];
  const bool isFree = isSold && ShopGoods(goodsOf(method)).checkFreeBuy();
  button["badge"]->isVisible = isSold;
  for (const Key id : {Key("flag"), Key("flagText")}) button[id]->isVisible = isFree;
}

void makePictures(Screen& screen, const Value& lock) {
  const Widget view = screen["groupLock"];
  // The square picture stands on the panel's foot and the band fills what is left above. With a
  // height of 600 and a side of 400, top is -100 and band 200: black covers -300 to -100, and the
  // gradient fades from there to 100.
  const double top = height() / 2 - lockSide(), band = top + height() / 2;
  const auto picture = [&](Key field, const PicturePath& path) {
    screen.remember(field, obj::create({.parent = view,
                                        .image = path.file,
                                        .baseDir = path.folder == engine::Folder::caches ? "caches" : Value(),
                                        .width = lockSide(),
                                        .height = lockSide(),
                                        .top = top,
                                        .block = true})
                               .asValue());
  };
  // Made before imageLock so that it lies beneath: later children are drawn over earlier ones.
  picture("imageUnlock", main::location->lock.getImageUnlockPath(lock));
  picture("imageLock", main::location->lock.getImagePath(lock));
  const Widget dark = obj::create({.parent = view, .group = true});
  obj::create({.parent = dark, .width = width(), .height = band, .bottom = top, .color = "black"});
  obj::create({.parent = dark, .width = width(), .height = band, .top = top, .gradient = {"black", {0, 0}}});
  const auto write = [&](const Value& text, double y, double size) {
    obj::create({.parent = dark,
                 .text = text,
                 .x = -0.02 * SHK,
                 .y = y,
                 .color = "beige",
                 .fontSize = size,
                 .widthMax = inside() - 0.12 * SHK});
  };
  write(main::location->getName(place()), underTitle() - 0.047 * SHK, 0.044 * SHK);
  write(lock["name"], underTitle() + 0.005 * SHK, 0.031 * SHK);
  // Bands and captions share one group, so this single field is enough to remove them together.
  screen.remember("lockExtraImage", dark.asValue());
}

void buildView() {
  Screen& screen = panel();
  const Value lock = closedLock();
  showOnly({"groupLock"});
  // removeLock also clears lockId, so it must run before the new id is remembered.
  if (lock["id"] != screen("lockId")) removeLock();
  screen.remember("lockId", lock["id"]);
  if (!screen("imageLock")) makePictures(screen, lock);
  // A new picture ends exactly at the foot and hides the lower border. The border shows once the
  // picture ends more than 1 above it.
  screen["panelBottomFull"]->isVisible = Widget(screen("imageLock")).getBottom() < height() / 2 - 1;

  panels::KeptWidgets buttons(screen.group, "methodTable");
  for (const Value& method : main::location->lock.getMethodObjList(lock)) {
    const auto make = [&] {
      const Widget made =
          main::button->create({.templateId = "area_lock_method", .parent = screen["groupLock"]});
      made->name = "area_lock_method" + method["id"].str();
      obj::create({.id = "image",
                   .parent = made,
                   .image = method["image"],
                   .width = 0.72 * buttonSide() * method["imageScale"].number(1),
                   .y = -0.16 * buttonSide()});
      return made;
    };
    // The key joins place, lock and method, for example "12_3_1", so the same method at another
    // lock does not take over this button. Buttons whose key is not taken in this pass go at
    // removeRest.
    const Widget button =
        buttons.take(place()["id"].str() + "_" + lock["id"].str() + "_" + method["id"].str(), make);
    showMethod(button, method);
    // Positions are fractions of the picture's side, with x drawn in a little: an x of 0.5 gives
    // 0.46 of the side.
    button->x = method["x"].number() * 0.92 * lockSide(), button->y = method["y"].number() * lockSide();
  }
  buttons.removeRest();
  removeKept({"minilocItemTable"});
  showActions(false);
}

// A search has ended at a further lock: the old view narrows to a point, and the lock opens out of it.
void closeIris(Screen& screen) {
  const Widget cover = effect::iris(screen["cont"], 0.5, width() / height(), 1);
  cover.scaling(width(), height());
  cover.setFilterValue("smoothness", 0.5);
  // While this field is set, showLock does not start a second iris.
  screen.remember("lockCover", cover.asValue());
  const auto open = [cover] {
    // The flag falls before the iris reopens, so an update during the reopening builds the view
    // directly. The lock is asked for again because it may be gone by the time the closing ends.
    panel().remember("isSearchLocation", {});
    if (closedLock()) buildView();
    effect::moveIris(cover, 1, {.time = kIrisTime, .tag = "lock_show_animation", .onComplete = [] {
                                  removeKept({"lockCover"});
                                }});
  };
  effect::moveIris(cover, 0, {.time = kIrisTime, .tag = "lock_show_animation", .onComplete = open});
}

}  // namespace

void defineLockView() {
  const double side = buttonSide(), low = 0.39 * side;
  // Both energy icons share one spot, as showMethod shows at most one of them.
  const auto energy = [&](Key id, Key image) {
    return WidgetDescriptor{.id = id, .image = image, .width = 0.27 * side, .x = -0.2 * side, .y = low};
  };
  main::button->initTemplate(
      {.id = "area_lock_method",
       .notGlobal = true,
       .obj =
           {{.id = "bg", .image = "lock_method_bg", .width = side, .height = 1.2 * side, .tap = true},
            {.width = 0.84 * side,
             .height = 0.3 * side,
             .rectRadius = 0.05 * side,
             .y = low,
             .color = {0, 0.75}},
            energy("icon", "energy_icon2"),
            energy("icon2", "energy_red_icon2"),
            {.id = "text", .text = "", .y = low, .fontSize = 0.034 * SHK},
            {.id = "badge",
             .image = "notice_number_3",
             .width = 0.3 * side,
             .x = 0.45 * side,
             .y = -0.55 * side},
            {.id = "flag", .image = "shop_flag", .width = 1.1 * side, .y = low},
            {.id = "flagText", .text = tr("forFree"), .y = low, .fontSize = 0.026 * SHK, .widthMax = side}},
       .action = useMethod,
       .soundId = "button_interface"});
}

void removeLock() {
  removeKept({"methodTable", "imageLock", "imageUnlock", "lockExtraImage"});
  panel().remember("lockId", {});
}

void showLock() {
  Screen& screen = panel();
  // After a search the first call starts the iris, and calls made while it is closing do nothing,
  // because the view is built when it has closed.
  if (!screen("isSearchLocation")) return buildView();
  if (!screen("lockCover")) closeIris(screen);
}

}  // namespace vastel::area
