// Who lives at a base, and what there is to talk about with them.
#include <algorithm>

#include "rules/bases/base_npc.h"
#include "rules/bases/npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"

namespace vastel {

namespace {

// An event of the base's own or one that waits there.
struct Talk {
  // The event's record, and the survivor's own instance of it, which is empty as long as the event
  // hasn't begun.
  Value event, info;
};

// Each event of its own once, going on where it was left; then the other instances.
std::vector<Talk> talksAt(const Base& base) {
  if (!base) return {};
  std::vector<Value> waiting = main::randomEvent->getHaveInfoList({.baseId = base.id()});
  std::vector<Talk> talks;
  for (const Value& id : base["npcEventList"].items()) {
    talks.push_back({main::randomEvent->table[id], {}});
    const auto begun =
        std::ranges::find_if(waiting, [&](const Value& info) { return info["eventId"] == id; });
    if (begun == waiting.end()) continue;
    // The instance is copied before its place in `waiting` is erased, as erasing invalidates the
    // iterator. Without the erasure the loop below would list the event a second time. Of two
    // instances of one event, the first joins the base's own entry and the second gets an entry to
    // itself.
    talks.back().info = *begun;
    waiting.erase(begun);
  }
  for (const Value& info : waiting) talks.push_back({main::randomEvent->table[info["eventId"]], info});
  // Done last, so that it covers both sources: an event without a person has nobody to tell it.
  std::erase_if(talks, [](const Talk& talk) { return !talk.event["npcId"]; });
  return talks;
}

// An event without conditions is open. Otherwise they are checked against the quest that the
// instance belongs to, if there is one.
bool isOpen(const Talk& talk) {
  const Value& conditions = talk.event["eventForRun"];
  return !conditions ||
         main::craft->check({.event = conditions, .questInfo = story::getQuestInfo(talk.info)});
}

// Whom the next steps of the survivor's stories send him to.
Value soughtPeople() {
  // Ids serve as keys, so a person whom several steps name appears once and can be looked up
  // directly.
  Value ids = Value::table();
  for (const Value& info : main::quest->getHaveInfoList(false))
    for (const Value& step :
         quests::getStepObjNextList(main::quest->getQuestObj(info), info["stepId"].whole()))
      if (step["targetNpcId"]) ids.set(step["targetNpcId"], true);
  return ids;
}

// Jobs of the bar are looked up before quests, and without either the event's own name serves.
std::string nameOf(const Talk& talk, const Value& questId) {
  const Value& job = main::barQuest->table[questId];
  const Value& quest = job ? job : main::quest->table[questId];
  return quest ? quests::getName(quest) : std::string(talk.event["name"].text());
}

template <class Entry, class Field>
void sortBy(std::vector<Entry>& entries, bool isDesc, const Field& fieldOf) {
  // Descending order swaps the two sides instead of turning the result round, so equal entries
  // keep their order both ways.
  std::ranges::stable_sort(entries, [&](const Entry& a, const Entry& b) {
    return isDesc ? isBefore(fieldOf(b), fieldOf(a)) : isBefore(fieldOf(a), fieldOf(b));
  });
}

}  // namespace

// A person gets one row however many events he has, and his first open one decides his place. If
// his first event is closed and his third is open, the third places him. An unknown `sortId`
// leaves this order as it is.
std::vector<BasePerson> Base::getNpcInfoList(const BaseOrder& order) const {
  const std::vector<Key> marked = getNpcQuestList();
  std::vector<BasePerson> people;
  for (const Talk& talk : talksAt(*this)) {
    const Key npcId = getRedirectNpcId(talk.event["npcId"]);
    if (!isOpen(talk) || std::ranges::count(people, npcId, &BasePerson::id)) continue;
    people.push_back({npcId, main::npc->table[npcId], std::ranges::count(marked, npcId) > 0});
  }
  if (order.sortId == Key("id"))
    sortBy(people, order.isDesc, [](const BasePerson& one) { return Value(one.id); });
  if (order.sortId == Key("name"))
    sortBy(people, order.isDesc, [](const BasePerson& one) { return one.obj["name"]; });
  return people;
}

std::vector<Key> Base::getNpcQuestList() const {
  const Value sought = soughtPeople();
  std::vector<Key> ids;
  for (const Talk& talk : talksAt(*this)) {
    const Value& event = talk.event;
    const Key npcId = getRedirectNpcId(event["npcId"]);
    // An instance or a story marks him even if the event isn't open; only the icon depends on
    // that. Stories name the person as the event does, so `sought` is asked with the id before
    // redirection, while the result holds the redirected one that `getNpcInfoList` compares with.
    const bool isMarked =
        talk.info || (event["isQuestIcon"] && isOpen(talk)) || sought[event["npcId"]] || sought[event["id"]];
    if (isMarked && !std::ranges::count(ids, npcId)) ids.push_back(npcId);
  }
  return ids;
}

// Unlike the list of people, this has an entry for each open talk. No `npcId` means everybody's,
// and a person is found under his own id as well as under the one he is redirected to.
std::vector<Conversation> Base::getEventInfoList(Key npcId, const BaseOrder& order) const {
  std::vector<Conversation> entries;
  for (const Talk& talk : talksAt(*this)) {
    const Key speaker = talk.event["npcId"];
    if (!npcId.isNone() && speaker != npcId && getRedirectNpcId(speaker) != npcId) continue;
    if (!isOpen(talk)) continue;
    // The event's own quest goes before that of the instance.
    const Value questId = talk.event["questId"] ? talk.event["questId"] : talk.info["questId"];
    entries.push_back({talk.event["id"], questId, talk.info, nameOf(talk, questId)});
  }
  if (order.sortId == Key("id"))
    sortBy(entries, order.isDesc, [](const Conversation& one) { return Value(one.id); });
  return entries;
}

}  // namespace vastel
