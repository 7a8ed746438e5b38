/*
 * Holds, as one text, the grammar by which the lists of the game are checked, and turns it into a
 * table when somebody first asks for it. grammar() has readList() parse the text and spread()
 * split up the keys that stand for several fields, then keeps the result for the rest of the run.
 * findFaults() in checker.cpp takes from it the lists to read, and Walk goes down a record and its
 * form side by side. So what a record may hold is settled in the text, while the kinds that it
 * names are judged by isKnown().
 */
#include <sstream>

#include "base/list_text.h"
#include "engine/log.h"
#include "rules/checker/checker.h"

// What may stand in the lists. A form names a kind of value ("number", "perk"; ids.cpp and checker.cpp have
// them), another form (with a capital), or several with | between them; or it shows the table that is meant:
//   {"item", "number", chance= "number"}  two positions and a field, each of which may be missing
//   {"perk", "..."}                       as many perks as you like
//   ["+"]= "Either"                       the fields of that form too
//   ["!"]= {"asks", "does"}               the keys of actions that ask or do something there, with the forms
//                                         under `keys`; "item", "quest" and "story" where there is one for
//                                         them
//   ["?"]= "questStep"                    the whole makes sense, too
//   key= false                            not this one, though the form before has it
//   ["*"]= "number"                       any other field
//   ["flag:"]= [[isBg notBg]]             several fields of one form
// A text with a * in it is the path of a picture of which the list has that part.
namespace vastel::checker {

namespace {

// A row of "lists" gives a form, a list of templates and more lists. findFaults() reads each entry
// with a slash, so templates are checked as records too. A row without templates needs false in
// second place, or its first list would be taken for them: {"Recipe", false, "craft/recipes"}. The
// "..." counts only as the second entry of a form; the first then holds for every position. A
// form's own "!" replaces the one it would inherit, so Page repeats "asks" and "does", which
// Action has already. A closing parenthesis right before a double quote would end this literal.
constexpr std::string_view kText = R"(return {

-- The form of the records, the list of their templates, and the lists or folders that hold them.
lists= {
  {"Event", "events/event_template_list", "events/random_event_list"},
  {"Recipe", false, "craft/recipes", "craft/cooking"},
  {"Item", "items/item_template_list", "items/kinds"},
  {"Quest", false, "quests/quest_list", "quests/quest_list_seasonal"},
  {"Job", "quests/bar_quest_template_list", "quests/bar_quest_list", "quests/bar_quest_custom_list",
    "quests/bar_quest_emba_list", "quests/bar_quest_halloween_list", "quests/bar_quest_newyear_list",
    "quests/bar_quest_post_emba_list"},
  {"Advice", false, "quests/advice_list"},
  {"Lesson", false, "tutorial/tutorial_list"},
  {"Season", "season/season_template_list", "season/season_event_list"},
  {"SeasonGift", false, "season/season_event_gift_list"},
  {"Level", false, "level/level_list"},
  {"Disease", "world/disease_template_list", "world/disease_list"},
  {"Offer", "shop/offer_template_list", "shop/offer_list"},
  {"Speaker", false, "events/speakers", "bases/npc_list"},
  {"Fighter", "battle/unit_template_list", "battle/units"}, {"Fighter", "battle/enemy_template_list"},
  {"Weapon", false, "battle/weapons"}},

-- Terms that stand for themselves; also the fields of the survivor's record, of this run and of a place for
-- which conditions ask. What he only remembers needs no entry. A tag is one of a weapon.
terms= {
  comparison= {"==", "=", ">", "<", ">=", "<=", "eq", "range"}, change= {"=", "+", "-", "*"},
  trigger= {"default", "time", "enterToArea", "afterSleep"},
  shelf= {"building", "medicine", "instrument", "weapon", "component", "armor", "transport"},
  state= {"hp", "food", "water", "energy", "radiation", "seconds", "position", "equip", "tutorial",
    "randomEventId", "winEnemy", "searchAreaCount", "npcKeyTable", "deathDebt", "itemListLoss"},
  cache= {"zoneLevel", "dayLight", "isBattle", "nearDisease"},
  area= {"id", "areaType", "isBaseNpc", "isGatherWater", "tagTable"},
  trait= {"bomber", "chicken", "coward", "saboteur", "simple_path", "sniper", "stupid", "tank"},
  tag= {"melee_tag", "range_tag", "firearm_tag", "pistol_tag", "rifle_tag", "shotgun_tag", "crossbow_tag",
    "machine_gun_tag", "assault_rifle_tag", "launcher_tag", "grenade_tag", "explosive_tag", "fire_tag", "acid",
    "poison", "spore", "plague", "snow", "polar_damage", "vampire", "witch", "santa", "bear_tag", "weapon_pet",
    "terrain_weapon"}},

-- What stands behind the keys of actions. A "note" of one record and the "reminder" of another have to meet.
Either= {isInvert= "flag", isOr= "flag"},
Things= {{"item", "number|Span", "number", chance= "number"}, "..."},
Span= {"number", "number"},
Prices= {{"money", "number", ["+"]= "Either"}, "..."},
Remembered= {{"state|reminder", "any", "comparison", ["+"]= "Either"}, "..."},
Changed= {{"state|note", "any", "change"}, "..."},
QuestSteps= {{"quest", "number", "comparison", ["+"]= "Either", ["?"]= "questStep"}, "..."},
JobSteps= {{"job", "number", ["+"]= "Either", ["?"]= "jobStep"}, "..."},
Seasons= {"season|OneSeason", "..."},
OneSeason= {"season", ["+"]= "Either"},
SeasonLevels= {{"season", "number", "comparison", ["+"]= "Either"}, "..."},
Perks= {{"perk", "number", ["+"]= "Either"}, "..."},
Grounds= {"ground", "..."},
Weathers= {"weather|OneWeather", "..."},
OneWeather= {"weather", ["+"]= "Either"},
Illnesses= {"illness|OneIllness", "..."},
OneIllness= {"illness", ["+"]= "Either"},
Stats= {["number:"]= [[hp food water energy radiation]]},
Band= {id= "group", groupId= "group", enemyId= "enemy", configId= "text", mapId= "text", addSeasonExp= "any",
  onAfterWin= "AfterBattle", onAfterLose= "AfterBattle", ["flag:"]= [[isInstantBattle isHunting isHeroAI]]},
EventBand= {["+"]= "Band", id= "eventGroup"},
Run= {id= "event", baseId= "base", episodeId= "number", questId= "task", seasonEventId= "season",
  notArea= "flag", notInterfaceClose= "flag"},
Screen= {id= "text", ["*"]= "any"},
Spot= {"event", areaId= "place", tagList= {"text", "..."}, cityId= "place", range= "Span", rangeZone= "Span",
  needBiome= {"number", "..."}, nameId= "words", imageFile= "image/location/*.png", imageId= "picture",
  template= "text", episodeStart= "Pages", ["number:"]= [[countEvent areaType x y distanceDraw]],
  ["flag:"]= [[isLoadPosition isSavePosition isLocation isMiniloc isNearCityMiniloc isCreateLocation
    notUseRangeMult isBaseNpc isParentBaseNpc isNearBaseNpc isEpisodeFixedOrder isEpisodeOrderFromEnd]]},

keys= {
  need= {{"thing", "number", "flag", depreciation= "number", ["flag:"]= [[isInvert spendPart isView
    isChoose]]}, "..."}, needAnywhere= {{"thing", "number", ["+"]= "Either"}, "..."}, needLevel= "Span",
  needPerk= "perk|Perks", needDisease= {{"illness", ["+"]= "Either"}, "..."},
  needWeather= "Weathers", needBiome= "Grounds", notBiome= "Grounds",
  needCache= {{"cache", "any", "comparison", ["+"]= "Either"}, "..."},
  needArea= {{"area", "any", "comparison", ["+"]= "Either"}, "..."},
  needCityEventKey= {{"event", "reminder", "any", "comparison", ["+"]= "Either"}, "..."},
  needEpisode= {{"number|PageList", isAll= "flag", ["+"]= "Either"}, "..."}, needBarQuestStep= "JobSteps",
  needWorkshopLevel= {{"workshop", "number", "comparison", ["+"]= "Either"}, "..."},
  needAlly= {{"ally", "number", level= "number", ["+"]= "Either"}, "..."}, needSeasonDate= "season|Seasons",
  needSeasonItemLevel= "SeasonLevels", needSeasonContractLevel= "SeasonLevels", useWeapon= {"thing"},
  giveItemsLoss= {limitCount= "number", limitPercent= "number"}, give= "Things",
  giveRandom= {{"item", "number|Span", "number", chance= "number", weight= "number"}, "..."},
  chestId= "chest", addRecipe= {"recipe", "..."}, addCooking= {"dish", "..."},
  setCache= {{"cache", "any", "change"}, "..."}, setPeriodDay= {{"text", "number"}, "..."},
  diseaseList= {{"disease", "number", "flag"}, "..."},
  setDisease= {{"disease", "text", "any", "change"}, "..."}, removeDisease= "Illnesses",
  addiction= {"habit", "number"}, npcMedic= {day= "number", ["flag:"]= [[isHealAll isRemoveBuff isAnim]]},
  runWeather= {id= "weather"}, setBarQuestStep= "JobSteps", setWorkshopBase= {"workshop", "base"},
  addBarQuest= {"job", "number", "base"}, addEventArea= "Spot",
  setCityEventKey= {{"event", "note", "any", "change"}, "..."},
  setCityEventEpisode= {{"event", "number"}, "..."}, lootAreaList= {"place", "..."},
  teleportTo= "place|Point", soundId= "sound", runAnimation= "Screen",
  sendCommand= {"item", "text", "number"}, runRandomEvent= "Run", openUi= "Screen",
  addAlly= {{"ally", "number", "number", "number", ["number:"]= [[level hp food]]}, "..."},
  setAlly= {id= "ally", ["number:"]= [[exp hp food]]}, character= "Stats", enemyId= "enemy",
  enemyList= {{"enemy", "number"}, "..."}, enemyGroup= "Band",
  ["Prices:"]= [[needCurrency needEventCurrency addCurrency addEventCurrency]],
  ["flag:"]= [[isWorn isCheckCharacter isAreaLooted isPickUpAll isAreaBurned isSaveLife isEscapeFromArea
    isTeleportNearBase isTargetNearBase]],
  ["number:"]= [[value needQuestDay needReputation depreciation exp addPointRecipe addPointPerk reputation
    skipTime]], ["Remembered:"]= [[needState needQuestKey needEventKey]],
  ["QuestSteps:"]= [[needQuestState needQuestStep setQuestStep]],
  ["Changed:"]= [[setState setQuestKey setEventKey]]},
Point= {x= "number", y= "number"},

-- What only asks; what also does something; and what the player sets about.
Condition= {["!"]= {"asks"}, isInvert= "flag", reasonId= "words"},
Action= {["!"]= {"asks", "does"}, reasonId= "words", showGive= "text", sourceBaseId= "base",
  ["flag:"]= [[isInvert isStateLimit isKeepWear isPerkEffect expCraftMult]]},
Work= {["+"]= "Action", nameId= "words", spendTime= "number", sound= "sound", confirmTextId= "words",
  ["flag:"]= [[ignoreSpeedMult isLightFire isCraftMult]]},

Event= {id= "text", template= "text", nameId= "words", npcId= "speaker", imageId= "picture", image= "*",
  trigger= "trigger", episodeStart= "Pages", eventForRun= "Condition", eventForAccess= "Condition",
  needLanguage= "text|Texts", questId= "task", tagList= "Texts",
  bgData= {image= "*", texture= "*", filter= "any"}, minilocImageId= "picture",
  minilocImageFile= "image/miniloc/*.png", episodeTable= {"Page", "..."}, choiceTable= {"Answer", "..."},
  ["number:"]= [[chance zoneLevel timeRemove]],
  ["flag:"]= [[isEpisodeOrderFromEnd isAlwaysFirstEpisode isMapIcon isQuestIcon isEpisodeSave
    isRemoveAfterDeath isRemoveOnPause isPauseAfterDeath notOpenEnterLocation notOpenBaseNpc isAlwaysBg
    isOfferedAgain isUpdateMinilocImageByEpisode isUpdateMinilocImageWhenLocked]]},
Texts= {"text", "..."},
Pages= "number|PageList",
PageList= {"number|LikelyPage", "..."},
LikelyPage= {["+"]= "Condition", ["!"]= {"asks", "quest", "story"}, episodeId= "number"},
StoryPart= {["+"]= "Action", id= "number", textId= "words", npcId= "speaker"},
Page= {["+"]= "StoryPart", ["!"]= {"asks", "does", "quest", "story"}, choiceList= {"number", "..."},
  imageId= "picture", image= "*", minilocImageId= "picture", minilocImageFile= "image/miniloc/*.png",
  chance= "number", analyticsTutorial= "text", setEventKey= "Changed", teleportTo= "place|Point",
  ["flag:"]= [[isShowChance isBg notBg isEpisodeSave]]},
Answer= {["+"]= "StoryPart", ["!"]= {"asks", "does", "follows", "quest", "story"}, runRandomEvent= false,
  npcId= "event", goToEpisode= "Pages", onAfterWin= "AfterBattle", onAfterLose= "AfterBattle",
  enemyEventGroup= "EventBand", slot= "number", recommendLevel= "number", icon= "picture",
  minigameCodeList= {"code", "..."}, animation= {"text", "number"},
  ["flag:"]= [[isEpisodeOrderFromEnd isInstantBattle isEventPause isEventRemove isSlotGroup isAlwaysVisible
    isAlwaysItemVisible isHideNeed isShowTime isConsumeBarQuestStepItem isBarter toDrop itemExplosion]]},
AfterBattle= {["+"]= "Action", ["!"]= {"asks", "does", "quest"}, goToEpisode= "Pages",
  lootAreaList= {"place", "..."}, setEventKey= "Changed",
  ["flag:"]= [[isEpisodeOrderFromEnd isEventPause isAreaLooted isAreaBurned]]},

Speaker= {id= "text", nameId= "words", imageId= "picture", image= "*",
  imageFile= "image/npc/*.jpg", role= "text"},

Fighter= {afterDeath= "Fall", addAfterDeath= "Fall", traitList= {"trait", "..."}, ["*"]= "any"},
Fall= {setEventKey= "Changed", ["*"]= "any"},
Weapon= {traumaGroupId= "trauma", tagList= {"tag", "..."}, ["*"]= "any"},

Recipe= {["+"]= "Work", id= "text", category= "shelf", level= "number", cost= "number", imageItemId= "thing"},

Item= {tagList= "Texts", addTags= "Texts", level= {"text", "number"}, imageFile= "image/items/*.png",
  readTextId= "words", craftRecipeId= "recipe|dish", npc= "speaker", perkId= "perk",
  effect= {["*"]= "number|flag"}, findItemQuantity= {["*"]= "number"}, ammo= {"item", "number"},
  battleUnitList= "any", flashlightAnim= {image= "text", light= "text"},
  armorAnimationData= {id= "text", color= "any", texture= "*"},
  campImageInfo= {imageFile= "image/location_camp/*.png", priority= "number"},
  biomeTerrain= {["*"]= "number"}, soundMove= "sound", soundWater= "sound", events= "ItemEvents",
  ["text:"]= [[id template currencyIconPath currencyIconFile battleUnitId armorImageFile armorIconFile
    playerConfigId weaponId
    battlePerkId]],
  ["number:"]= [[weight rank priority discount costAfterDeath fishCounter armor armorLoss minutesForWood
    minutesForIce minutesForWater gasForWood gasForWater]],
  ["flag:"]= [[isTagIcon isLevelOnIcon singleDepreciation isChargeItem alwaysOnDrop notDrop lootToFloor
    isRipening isCurrency isSymbol isRandomItem isShowUsedInCraftCountInShop isPolarFox isRadiationClear
    isFlyingTransport]]},
ItemEvents= {
  ["Offered:"]= [[eat eat1 eat2 use use1 use2 repair readNote craft craft0 craft1 craft2 craft3 craft4
    craft5 craft6 craft7]],
  ["Happening:"]= [[onehourpassed oneSleep onekmpassed oneKmWalk onSearch usedInCraft usedInBattle
    depOneBattle broke monsterEat]],
  ["Lasting:"]= [[radiationResist sleepBonus heroLight graphicLight searchSpeed searchBonus workload
    workloadTransport speedTransport fridgeBonusDrop fridgeBonusInventory animalExpBonus humanExpBonus
    iceheadExpBonus monsterExpBonus mutantExpBonus]]},
Offered= {["+"]= "Work", ["!"]= {"asks", "does", "item"}, isSpent= "flag|number", access= "Condition",
  showImage= "*", ignoreEventId= "text", ["flag:"]= [[isHotBar isBrownButton isButtonAdvert isFirstList]]},
Happening= {["+"]= "Action", ["!"]= {"asks", "does", "item"}, isSpent= "flag|number", nameId= "words",
  isArmorSpendBattle= "flag", hours= "number", icon= "text"},
Lasting= {["+"]= "Condition", ["!"]= {"asks", "item"}, slot= "text"},

-- What the steps of stories and jobs share.
Task= {arrowIconColor= "any", timeFail= "number", needItemHint= {{"thing"}, "..."},
  ["text:"]= [[id iconFile flagIcon arrowIcon]], ["flag:"]= [[isNotice isHideUI isArrowMap notCancelQuest]]},
Step= {["+"]= "Action", nextId= "number|Numbers", flagIcon= "text", addEventArea= "Spot",
  needKillUnit= {"unit", "number"}, needBuyerSell= "Deals", needEventItemSpend= "Deals", placeId= "place",
  target= "place", targetItem= {"thing"}, targetNpcId= "speaker", needVisible= {{"any", "number"}, "..."},
  needLooted= {{"place"}, "..."}, hintItemId= "thing", needSearched= "any", needCraft= "any", textId= "words",
  textExtraId= "words",
  ["flag:"]= [[isComplete isFailed notCheckStep isNotice notNotice isExtraQuest isTargetItem
    isTargetToPortal isTargetToCheckpoint isTargetToBaseNPC]]},
Numbers= {"number", "..."},
Deals= {{"text", "text", "number"}, "..."},
Quest= {["+"]= "Task", source= "text", stepList= {"QuestStep", "..."},
  ["flag:"]= [[checkToStart isAnalytics isTutorialAnalytics]]},
QuestStep= {["+"]= "Step", delayTime= "number", givePriority= "text", questPopup= {action= "Action"},
  delayRemove= "number", setUpdateBarBase= {{"base"}, "..."}, analyticsTutorial= "text",
  ["flag:"]= [[isForcedOpen notVisibleNeed notVisibleGive isRemove isTutorialComplete]]},
Job= {["+"]= "Task", template= "text", nameId= "words", textId= "words", category= "text", tagList= "Texts",
  difficulty= "number", level= "number|Span", needQuestState= "QuestSteps", needWeather= "Weathers",
  needNpcRep= "any", needNpcRepLevel= "any", needBases= {"base", "..."}, needLanguage= "Texts",
  needEventCurrency= "Prices", buyEventList= {{["+"]= "Action", eventForAccess= "Condition"}, "..."},
  npcId= "speaker", generateItemTable= {["*"]= {{"item", "number", level= "number|Span"}, "..."}},
  minuteGen= "number", stepList= {"JobStep", "..."}, rewardList= {"JobEnd", "..."},
  failList= {"JobEnd", "..."}, reputationLevel= "number", spruceLevel= "number",
  ["flag:"]= [[isOnlyOne isDisposable isBaseDisposable isFailAfterDeath]]},
JobStep= {["+"]= "Step", ["!"]= {"asks", "does", "quest"},
  need= {{"any", "number", "flag", isInvert= "flag"}, "..."}, beforeTextId= "words", rewardId= "number",
  failId= "number", ["flag:"]= [[isNeedParentBase isNeedNearBase isShowBarNeed isStopTimeFail]]},
JobEnd= {need= {{"thing", "number", "flag"}, "..."}, give= "Things", isAddExpRecovery= "flag",
  addNpcRep= "any", addSeasonExp= {{"season", "number"}, "..."}, currencyWorthAdd= "any",
  ["Prices:"]= [[addEventCurrency addCurrency needCurrency]],
  ["number:"]= [[exp expGen reputation reputationGen currencyWorthGen currencyWorthKmMult]]},
Advice= {["+"]= "Condition", isDisposable= "flag", setQuestStep= "QuestSteps",
  ["number:"]= [[id priority cooldown]]},

Lesson= {id= "number", nextId= "number|Numbers", whileEvent= "Condition", eventForRun= "Condition",
  isNeedGamePause= "flag", mapZoom= "number", shadow= "flag", blockMove= {["number:"]= [[x y distance]]},
  eventComplete= "LessonEnd", stepList= {"LessonStep", "..."},
  uiList= {{id= "text", isOpen= "flag", isClose= "flag", buttonId= "text"}, "..."},
  ["text:"]= [[analyticsTutorial onStart onComplete]]},
LessonEnd= {["+"]= "Action", teleportTo= "place|Point"},
LessonStep= {onlyIf= "Condition", placeId= "place", zoneId= "place",
  cutscene= {id= "cutscene", delay= "number"}, enemyId= "enemy", interfaceObjId= "any",
  buttonRecipeId= "recipe", buttonItemId= "item", battleUnitId= "number", battleCell= "Span",
  ["text:"]= [[textId buttonId buttonItemEventId battleActionId opens closes]],
  ["flag:"]= [[isArrow isWearItem isInterfaceCloseAll isAnimationCloseAll]]},

Season= {dateStart= "Date", dateEnd= "Date", eventForRun= "Condition", generateQuestEvent= "Condition",
  visibleShopEvent= "Condition", visibleLevelUpEvent= "Condition", completeUiRequirement= "Condition",
  setQuestStep= "QuestSteps", removeQuestOnStart= {"quest", "..."}, runRandomEvent= "Run",
  openUiDataList= {{eventForRun= "Condition", openUi= "Screen", runRandomEvent= "Run",
    isOpenMainUI= "flag"}, "..."}, weatherList= {{"weather"}, "..."}, baseId= "base", expItemId= "item",
  uiNeedEventTable= {["*"]= "Condition"},
  levelList= {{exp= "number", giftList= "Gifts", choiceGiftList= "Gifts"}, "..."}, usualGiftList= "Gifts",
  contractDataList= {"Contract", "..."}, contractItemList= {"item", "..."},
  dailyDataList= {"Contract", "..."}, questCategoryList= "any", questAddTimeList= "any",
  needQuestBiome= "Grounds", itemLevelList= {"Action", "..."},
  perkDataList= {{["+"]= "Action", id= "perk", pos= "any"}, "..."}, shopList= {"goods", "..."},
  shopList2= {"goods", "..."}, lootboxList= {"lootbox", "..."}, productCraftList= {"text", "..."},
  hintDefaults= "SeasonHint", hintList= {"SeasonHint", "..."},
  ["text:"]= [[id template uiId previewUiId completeUiId questCategoryId]],
  ["number:"]= [[level timeHideDateEnd questLimit questGenerateLimit questAddTime questRefreshTime
    questRemoveTime questRemoveDistanceKm]],
  ["flag:"]= [[notRemoveMainQuest isLevelReset isDynamicItemLevel isPlayerOrSeasonItemLevel]]},
Date= {["number:"]= [[year month day hour min sec afterEaster]]},
Gifts= {{"gift", "number", "number"}, "..."},
Contract= {id= "job", randomEventId= "event", eventForReward= "Action", isHalloweenImages= "flag",
  imageArmorId= "item", needQuestState= "QuestSteps",
  rewardDataList= {{["+"]= "Condition", id= "number"}, "..."}, image= "text", shadowImage= "text",
  portalTemplateId= "number", isTake= "flag", ["any:"]= [[pos dialogPos fearPos portalPos]]},
SeasonHint= {needQuestState= "QuestSteps", need= {{"thing", "number"}, "..."}, textId= "words",
  progress= "number", npcId= "speaker", targetLocationId= "place", targetWorkshopId= "workshop"},
SeasonGift= {id= "text", slotList= {{{"item", "number", "number", level= "number|Span"}, "..."}, "..."}},

Level= {addBarQuest= {"job", "number", "base"}, itemMailList= "Things",
  ["number:"]= [[exp pointPerk pointRecipe]]},

Disease= {tagList= "Texts", iconFile= "image/battle/effect/*.png", imageFile= "image/diseases/*.jpg",
  need= "any", statePerHour= {{"text", "number"}, "..."}, effect= {["*"]= "number|flag"}, effectWeapon= "any",
  resistTable= {["*"]= "number"}, craftItemDurability= {["*"]= "number"},
  craftItemQuantity= {["*"]= "number"}, equipBlock= {{id= "text", tag= "text"}, "..."},
  immunityDiseaseList= {"disease", "..."}, healTable= {["*"]= "Treatment"},
  ["text:"]= [[id template periodTextId battlePerkId]], ["number:"]= [[duration itemWorth periodHeal]],
  ["flag:"]= [[isStack isPainkiller isHealingEffectOff isEternal isEternalSmoker isEternalAlcoholic]]},
Treatment= {["+"]= "Work", depreciation= "number", access= "Condition", notProgress= "flag"},

Offer= {nameId= "words", textId= "words", imageFile= "image/shop/offer/*.jpg",
  iconFile= "image/shop/warning/*.png", limit= "any", level= "number|Span", need= "any",
  needAnywhere= {{"thing", "number", ["+"]= "Either"}, "..."}, needSeason= {"season", "..."},
  needDateStart= {"Date", "Date"}, itemList= {{"item", "number|Span", "number"}, "..."},
  ["text:"]= [[id template tierId]],
  ["number:"]= [[discount duration delay cooldown waitingTime itemLimit]],
  ["flag:"]= [[isBuyLimit isOpenUI isImportant]]},
})";

// Gives each field of a row its form.
void spread(Value form) {
  // Goes through a copy because the body adds fields to the form and takes keys out of it, which
  // must not happen to the table that the loop is reading. The fields added on the way are
  // therefore not visited, and need not be: each holds just the name of a form, with nothing in it
  // to spread. Nothing is returned, so the caller sees the result only because "form" refers to
  // the caller's own table.
  for (const auto& [key, part] : form.copy()) {
    // Groups may stand at any depth, so the parts come first. In "keys", the entry "need" is a
    // list whose first position is a table with a "flag:" group; it is reached by way of "keys",
    // "need" and 1. This takes form[key] and not "part", so that the change lands in the form
    // itself, whatever the copy shares with it. The descent ends at texts, numbers and flags,
    // which have no entries.
    spread(form[key]);
    // Positions pass through here as well: the key 1 becomes the text "1", has no colon at its end
    // and is left as it is.
    const std::string kind = key.text();
    // Only the colon at the end marks a group. The special keys "+", "!", "?" and "*" have none
    // and stay in the form, where inForm() and checkTable() look them up at each check. A field of
    // the records whose own name ended in a colon could not be described in this way.
    if (!kind.ends_with(':')) continue;
    // The value of a group must be one text with the names of its fields. Reading it word by word
    // skips spaces and line breaks alike, so a long group may run over several lines: in "need",
    // the names isInvert, spendPart and isView stand on one line and isChoose on the next, which
    // makes four fields. A comma would become part of a name.
    std::istringstream fields(part.str());
    // Cuts the colon off and uses the rest as the form of each field: "number:" with "hp food
    // water energy radiation" in Stats becomes five fields, hp= "number", food= "number" and so
    // on. The rest may also name a form, as "Prices:" does for needCurrency. If a field stands in
    // the row by itself too, the form from the group replaces that one, so an exception cannot be
    // made by naming the field beside its group; it has to leave the group. An empty text adds no
    // field.
    for (std::string field; fields >> field;) form.set(field, kind.substr(0, kind.size() - 1));
    // Takes the group's key away once its fields are there. If it stayed, "flag:" would itself
    // count as a field that records may have, with the whole row of names as its form. The names
    // were read from the copy, so nothing is lost with it.
    form.set(key, {});
  }
}

}  // namespace

// Gives the same table at each call, by reference, so callers may hold on to it. Forms are found
// by name at the top of it, next to "lists", "terms" and "keys". Walk::check() tells a form from a
// kind by whether there is such an entry: "Span" has one and its table is followed, "number" has
// none and goes to isKnown(). A new entry at the top must therefore not bear the name of a kind,
// or values of that kind would be held against the entry instead.
const Value& grammar() {
  // Built at the first call and not again, and C++ lets other threads that come meanwhile wait
  // until it is done. Nothing that runs inside this function may call grammar() itself, since
  // entering the initialization of a static again from within is undefined. That rules out
  // isKnown() and the checks of Walk here, so the grammar cannot be checked by its own means while
  // it is being built.
  static const Value forms = [] {
    // Parses the text at run time, so a slip in it does not stop the build; it shows only when the
    // grammar is first used. The result carries both the table and a text about what went wrong,
    // which is empty if nothing did.
    const ListResult read = readList(kText);
    // An error is logged, but the start goes on with whatever value came with it, and that value
    // stays for the whole run because there is no second try. Should it have no "lists",
    // findFaults() without a record goes through no rows and returns no faults. An empty answer
    // from there thus means that the lists are in order only if this message is missing from the
    // log.
    if (!read.error.empty()) engine::log("ERROR: the grammar of the lists: " + read.error);
    // Has to happen before the table is handed out. inForm() looks for a field by its exact name,
    // first in the form and then along "+", and would not find isInvert inside a "flag:" group, so
    // that checkField() could call a proper field unknown. "read" is const, yet its table changes
    // here, because spread() is given a Value that refers to that table.
    spread(read.value);
    // References between forms are still plain names here and are followed only during a check, so
    // a form may name one that stands further down, as ItemEvents does with Offered. Names with
    // bars between them are tried from left to right: for "number|Span", the value 3 passes as a
    // number, while {2, 5} goes on to Span, whose two positions are then checked. The first form
    // with a table decides for a table, so a second one behind it would not be tried. "note" and
    // "reminder" accept whatever reaches them and belong at the end, as in "state|note".
    return read.value;
  }();
  return forms;
}

}  // namespace vastel::checker
