#pragma once

#include "base/value.h"

// What all who sell or hand out something write down: the shop, the offers, the boxes and the mail. A product
// of the store is {id, …}, a transaction {identifier, …}.
namespace vastel::ledger {

// Whether what this transaction paid for was delivered; one without an identifier never was.
bool isDelivered(const Value& transaction);
void noteDelivered(const Value& transaction);
// Adds a purchase in the store to the profile's `inappList`.
void addHistory(const Value& product, const Value& caps = {});

// Writes the game, then the profile, at once; false when the game is not on the disk.
bool save();
// The same after a deal, which counts as a minute of play: the record with more play time wins over its copy
// in the cloud, and the profile inside the saved game over one that a kill has left behind.
bool saveDeal();

}  // namespace vastel::ledger
