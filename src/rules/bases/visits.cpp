// What happens when the survivor comes to a base.
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/job_board.h"

namespace vastel {

bool BaseNpc::checkUpdateBase() { return main::multiplayer->getTime() && main::server->get("access"); }

void BaseNpc::updateObj(const Base& base) const {
  if (!base) return;
  Value info = base.makeObjInfo();
  if (info["questList"][1].isText()) info.set("questList", Value::table());  // old saves kept bare ids
  JobBoard(base).updateQuestList();
}

void BaseNpc::open(Key id) const {
  const Base base = getBase(id);
  if (!base) return;
  updateObj(base);
  main::interface->openCategory(Value::record({{"id", "base_npc"}, {"baseObj", base.record}}), "droplist");
}

}  // namespace vastel
