#include <string_view>
#include <vector>

#include "failure.h"

// build/bench measures all that has to be fast; the options are those of Google Benchmark. With --brief it
// only looks in passing at what else those promise that can fail on any machine: no picture and no land is
// loaded in the frame that shows it, and no line of a crowded chat is lost.
int main(int count, char** words) {
  std::vector<char*> options(words, words + count);
  char filter[] = "--benchmark_filter=drawBattle|high_town|chatAmong", time[] = "--benchmark_min_time=0.2";
  if (count == 2 && std::string_view(words[1]) == "--brief") options = {words[0], filter, time};
  count = static_cast<int>(options.size());
  benchmark::Initialize(&count, options.data());
  if (benchmark::ReportUnrecognizedArguments(count, options.data())) return 1;
  benchmark::RunSpecifiedBenchmarks();
  benchmark::Shutdown();
  return vastel::hasFailed ? 1 : 0;
}
