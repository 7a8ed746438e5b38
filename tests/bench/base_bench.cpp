#include <benchmark/benchmark.h>
#include <fcntl.h>
#include <rapidjson/document.h>
#include <unistd.h>

#include <filesystem>
#include <nlohmann/json.hpp>

#include "base/json.h"
#include "base/list_text.h"
#include "base/random.h"
#include "base/source_work.h"
#include "services/storage/file.h"

// What every rule does many thousand times a second, beside what a common library takes for the same; and the
// two moments in which the player waits for data: the start and a save.
namespace vastel {
namespace {

Value survivor() {
  return readList(R"({id= "hero", name= "Survivor", hp= 87.5, food= 61, water= 44, energy= 90, radiation= 12,
    seconds= 1234567, hardId= "normal", slotId= 1, alarmLevel= 3.25, workload= 12000, speed= 5,
    position= {x= 4.3777, y= 1.584}, inventory= {}, diseaseList= {}, questList= {}, isOnline= false,
    timeInGame= 5521, version= 797})")
      .value;
}

void readFieldOfValue(benchmark::State& state) {
  const Value record = survivor();
  for (auto _ : state) {
    benchmark::DoNotOptimize(&record["hp"]);
    benchmark::DoNotOptimize(&record["seconds"]);
    benchmark::DoNotOptimize(&record["position"]);
    benchmark::DoNotOptimize(&record["version"]);
    benchmark::DoNotOptimize(&record["missing"]);
  }
}
BENCHMARK(readFieldOfValue);

void readFieldOfNlohmann(benchmark::State& state) {
  const auto record = nlohmann::json::parse(toJson(survivor()));
  for (auto _ : state) {
    benchmark::DoNotOptimize(record.find("hp"));
    benchmark::DoNotOptimize(record.find("seconds"));
    benchmark::DoNotOptimize(record.find("position"));
    benchmark::DoNotOptimize(record.find("version"));
    benchmark::DoNotOptimize(record.find("missing"));
  }
}
BENCHMARK(readFieldOfNlohmann);

// Records as those of items and events, about that many bytes of list text.
Value makeCatalogue(size_t bytes) {
  Random random(5);
  Value list = Value::table();
  for (size_t size = 0; size < bytes; size += 330) {
    const auto number = [&](int64_t most) { return static_cast<double>(random.draw(most)); };
    const std::string id = "item_" + std::to_string(random.draw(1'000'000));
    list.push(Value::record(
        {{"id", id},
         {"nameId", Value::list({"items", id, "name"})},
         {"weight", number(30000)},
         {"worth", number(10000) / 100},
         {"rank", number(5)},
         {"isStack", random.chance(0.5)},
         {"imageFile", "image/items/" + id + ".png"},
         {"description", "Found under the floor of a kiosk; nobody asked for it since."},
         {"tagList", Value::list({"category_main", "food", "decay_1y"})},
         {"need", Value::list({Value::list({"wood", number(5)}), Value::list({"rope", number(9)})})},
         {"events", Value::record({{"eat", Value::record({{"food", number(40)}, {"water", -2}})}})}}));
  }
  return list;
}

// It stays, as the content of a game does, so that what is measured finds the memory as it is at the start.
const Value& catalogue() {
  static const Value& list = *new Value(makeCatalogue(5'000'000));
  return list;
}

void readList5MB(benchmark::State& state) {
  const std::string text = sourceWork::fileToSource(catalogue());
  for (auto _ : state) benchmark::DoNotOptimize(readList(text));
  state.SetBytesProcessed(static_cast<int64_t>(state.iterations() * text.size()));
}
BENCHMARK(readList5MB)->Unit(benchmark::kMillisecond);

// Names that were chosen to fall on one place take no longer than any others.
void readChosenKeys(benchmark::State& state) {
  std::string json = R"({"a":1)";
  for (int64_t key = 1; key < 80'000; ++key) json += ",\"" + std::to_string(key << state.range(0)) + "\":1";
  json += '}';
  for (auto _ : state) benchmark::DoNotOptimize(&fromJson(json)["b"]);
}
BENCHMARK(readChosenKeys)->Arg(1)->Arg(28)->Unit(benchmark::kMillisecond);

void readRapidJson5MB(benchmark::State& state) {
  const std::string text = toJson(catalogue());
  for (auto _ : state) {
    rapidjson::Document document;
    document.Parse(text.data(), text.size());
    benchmark::DoNotOptimize(document);
  }
  state.SetBytesProcessed(static_cast<int64_t>(state.iterations() * text.size()));
}
BENCHMARK(readRapidJson5MB)->Unit(benchmark::kMillisecond);

// A folder on the disk, where a save has to wait for it.
struct DiskFolder {
  DiskFolder() { engine::setFolder(engine::Folder::documents, path); }
  ~DiskFolder() { std::filesystem::remove_all(path); }
  const std::string path = std::filesystem::absolute("bench_saves");
};

void saveRecord1MB(benchmark::State& state) {
  const DiskFolder folder;
  const Value record = Value::record({{"slotId", 1}, {"inventory", makeCatalogue(1'000'000)}});
  File file;
  for (auto _ : state) benchmark::DoNotOptimize(file.saveRecord("data_1.txt", record));
}
BENCHMARK(saveRecord1MB)->Unit(benchmark::kMillisecond)->UseRealTime();

void writeAndFlush1MB(benchmark::State& state) {
  const DiskFolder folder;
  File().saveRecord("data_1.txt", Value::record({{"slotId", 1}, {"inventory", makeCatalogue(1'000'000)}}));
  const std::string bytes = *engine::readFile("data_1.txt");
  const std::string path = engine::pathOf("plain", engine::Folder::documents);
  for (auto _ : state) {
    const int plain = open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0644);
    benchmark::DoNotOptimize(write(plain, bytes.data(), bytes.size()));
    fsync(plain);
    close(plain);
  }
  state.SetBytesProcessed(static_cast<int64_t>(state.iterations() * bytes.size()));
}
BENCHMARK(writeAndFlush1MB)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace vastel
