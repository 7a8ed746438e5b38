#pragma once

#include <map>
#include <string>

#include "base/registry.h"
#include "engine/audio.h"
#include "engine/time.h"

namespace vastel {

// A catalogue of sound files. Shipped ones lie in the resources folder; those with a `serverFile` are fetched
// from the resource server into the caches folder. An opened file is the `fileObj` of its record.
class SoundFiles : public Registry {
 public:
  using Registry::Registry;

  // Opens the record's file unless it is open. A fetched one that cannot be read is thrown away.
  void preload(Value record);
  // {obj}: false for a record that is still to be fetched.
  bool checkFileObj(const Value& filter) const;
  // Asks the resource server for a missing file; for one that came broken only after a growing while.
  void fetch(const Value& record);

  static engine::Ref<engine::Sound> fileOf(const Value& record) {
    return record["fileObj"].object<engine::Sound>();
  }

 protected:
  virtual bool isStream(const Value& record) const = 0;

 private:
  struct Broken {
    double wait = 30'000, until = 0;  // milliseconds
  };
  std::map<std::string, Broken> broken_;
};

}  // namespace vastel
