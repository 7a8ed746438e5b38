#pragma once

#include <algorithm>
#include <cmath>
#include <functional>
#include <string>
#include <unordered_map>
#include <vector>

#include "base/key.h"

// Whether buying, making, taking apart and selling can be put together into a loop that gains.
//
// No such loop exists exactly when every item can be given a price, between what a buyer pays and what a
// trader asks, at which no conversion gives more than it takes: then every step of every loop loses or
// breaks even. The search moves prices towards that. Conversions that it can never satisfy are the loop.
namespace vastel::economy {

struct Amount {
  std::vector<Key> anyOf;
  double count = 0;
};
struct Conversion {
  std::string name;
  std::vector<Amount> takes, gives;
};

inline constexpr double kBuyerPays = 0.5, kTraderAsks = 2;

// What a thing is worth, the most that anybody pays for it, and the least that anybody asks.
struct Market {
  double worth = 0, paid = worth * kBuyerPays, asked = worth * kTraderAsks;
};

// The names of the conversions that take part in a gain.
inline std::vector<std::string> findGain(const std::vector<Conversion>& conversions,
                                         const std::function<Market(Key)>& marketOf) {
  constexpr int kRounds = 1000;
  constexpr double kRounding = 1.002;
  struct Price {
    Market market;
    double now;
  };
  std::unordered_map<uint64_t, Price> prices;
  const auto within = [](const Market& market, double price) {
    return std::max(std::min(price, market.asked), market.paid);
  };
  const auto cheapest = [&](const Amount& amount) {
    Price* best = nullptr;
    for (const Key id : amount.anyOf) {
      auto found = prices.find(id.code());
      if (found == prices.end()) {
        const Market market = marketOf(id);
        found = prices.emplace(id.code(), Price{market, within(market, market.worth)}).first;
      }
      if (!best || found->second.now < best->now) best = &found->second;
    }
    return best;
  };
  const auto total = [&](const std::vector<Amount>& amounts) {
    double sum = 0;
    for (const Amount& amount : amounts)
      if (const Price* price = cheapest(amount)) sum += price->now * amount.count;
    return sum;
  };
  const auto scale = [&](const std::vector<Amount>& amounts, double factor) {
    for (const Amount& amount : amounts)
      if (Price* price = cheapest(amount)) price->now = within(price->market, price->now * factor);
  };

  std::vector<std::string> gaining;
  for (int round = 0; round < kRounds; ++round) {
    gaining.clear();
    for (const Conversion& conversion : conversions) {
      const double taken = total(conversion.takes), given = total(conversion.gives);
      if (given <= taken * kRounding) continue;
      gaining.push_back(conversion.name);
      const double factor = std::sqrt(given / std::max(taken, given / 16));
      scale(conversion.takes, factor);
      scale(conversion.gives, 1 / factor);
    }
    if (gaining.empty()) break;
  }
  return gaining;
}

}  // namespace vastel::economy
