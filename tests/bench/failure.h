#pragma once

#include <benchmark/benchmark.h>

#include <string>

namespace vastel {

// Ends a benchmark that could not be run or broke a promise other than its time, and the program with a
// failure.
inline bool hasFailed = false;
inline void fail(benchmark::State& state, const std::string& reason) {
  hasFailed = true;
  state.SkipWithError(reason.c_str());
}

}  // namespace vastel
