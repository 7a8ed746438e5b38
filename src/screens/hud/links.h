#pragma once

#include "services/links.h"

namespace vastel {

// What the screens over the map ask of rooms that may not exist yet. A room that is made sets what it
// answers.
struct HudLinks {
  struct {
    // Whether the radiation is shown, and whether the button of the ground glows to be tapped. Both have a
    // plain answer until the tutorial gives its own.
    Link<bool()> checkRadationPanel, checkDroplistLightPanel;
  } tutorial;
  struct {
    Link<bool()> checkCommandCompleteAll, checkHungerAll;
  } ally;
  struct {
    Link<bool()> checkNewQuest;
  } quest;
  struct {
    Link<bool(Key category)> checkCategorySale;
    Link<Value(Key id)> get;
  } shop;
  struct {
    Link<Value()> getHaveInfoList;  // the letters that wait
  } mail;
  struct {
    Link<Value(int limit)> getHaveOfferDataList;       // {id, objId, obj, info}
    Link<double(const Value& offerData)> getDuration;  // the seconds that are left
  } offer;
  struct {
    Link<bool(Key id)> checkDate, checkWarningUI;
    Link<Value(Key id)> getDescription;  // {dateEndShortText, giftDataList, choiceGiftDataList, isLevelMax}
    Link<std::string(Key id)> getTimeFromObj;
    Link<double(Key id)> getLevelProgress;
    Link<void(Key id)> openUI;
  } seasonEvent;
  struct {
    Link<Value(Key id)> get;
  } advice;
  struct {
    Link<Value()> getReward;  // the first that waits
  } deeplink;
};

namespace main {
inline Slot<HudLinks> hudLinks;
}

}  // namespace vastel
