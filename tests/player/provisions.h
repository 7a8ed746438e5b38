#pragma once

#include <cmath>

#include "base/key.h"

// How he keeps himself alive: what he eats and drinks, how he mends his wounds, when he sleeps, and how he
// gets new provisions from towns and from open ground.
namespace vastel::player {

// Eats, drinks and dresses his wounds with what he has, and sleeps when he is tired.
void care();
bool isShort();   // of food or water for the days to come
bool isHungry();  // and for today
// On his way he takes wood from a forest and water from a shore when he has little left.
void refill();
// Gets what he is short of, from the nearest shore, town or open ground.
void provision();
// Empties the nearest town that he can reach in a day, if there is one that he hasn't been to.
bool ransack();
// Searches the houses around for so many hours, or until he has enough.
void searchTown(double forHours);
// Takes from open ground what it gives: water, fish, finds, game.
void forage(double forHours);
// Fishes from the nearest shore, or walks over open ground and picks up what he comes upon, for so many hours
// or until his bag holds so much food.
void fish(double forHours, double enough = HUGE_VAL);
void roam(double forHours, double enough = HUGE_VAL);
// Cuts wood in the nearest forest, or draws water at the nearest shore and boils it.
void fetchWood(int count);
void fetchWater();
// Makes safe over a fire what isn't.
void cook();

}  // namespace vastel::player
