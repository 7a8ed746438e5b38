#pragma once

#include <algorithm>
#include <functional>
#include <optional>
#include <type_traits>
#include <vector>

// How a mind picks one of many: by one measure after another, each deciding only among those that the earlier
// ones left equal. So a dear measure is taken of few candidates, and of equals the first always wins.
namespace vastel::battle::ai {

// The smaller, the better.
template <class T>
using Criterion = double (*)(const T&);

// A member, or a member function, as a criterion.
template <auto measure, class T>
double lowest(const T& candidate) {
  return std::invoke(measure, candidate);
}
template <auto measure, class T>
double highest(const T& candidate) {
  return -lowest<measure>(candidate);
}

// Drops all but the best by one measure.
template <class T, class Measure>
void keepLowest(std::vector<T>& candidates, const Measure& measure) {
  if (candidates.size() < 2) return;
  size_t kept = 1;
  auto best = measure(candidates.front());
  for (size_t at = 1; at < candidates.size(); ++at) {
    const auto value = measure(candidates[at]);
    if (value < best) best = value, kept = 0;
    if (value == best) candidates[kept++] = candidates[at];
  }
  candidates.erase(candidates.begin() + static_cast<ptrdiff_t>(kept), candidates.end());
}

template <class T>
std::optional<T> pickBest(std::vector<T> candidates,
                          const std::vector<Criterion<std::type_identity_t<T>>>& criteria) {
  for (const Criterion<T> criterion : criteria) keepLowest(candidates, criterion);
  return candidates.empty() ? std::nullopt : std::optional(candidates.front());
}

// Orders a list by a rank that is worked out once for each; equals keep their order.
template <class T, class Rank>
void sortBy(std::vector<T>& list, const Rank& rank) {
  if (list.size() < 2) return;
  std::vector<std::pair<std::invoke_result_t<Rank, const T&>, T>> ranked;
  ranked.reserve(list.size());
  for (const T& entry : list) ranked.emplace_back(rank(entry), entry);
  std::stable_sort(ranked.begin(), ranked.end(),
                   [](const auto& a, const auto& b) { return a.first < b.first; });
  for (size_t at = 0; at < list.size(); ++at) list[at] = ranked[at].second;
}

}  // namespace vastel::battle::ai
