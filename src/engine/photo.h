#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace engine {

// A JPEG that is read from the top down, a few rows at a time, for one that would keep a whole frame waiting.
class Photo {
 public:
  // One of another size than expected counts as damaged.
  Photo(const std::string& path, int width, int height);
  ~Photo();

  // The next rows, fewer at the lower edge, as RGBA; none after the last, or when the file is damaged.
  int read(int rows, std::vector<uint8_t>& pixels);

 private:
  struct Reader;
  std::unique_ptr<Reader> reader_;
};

}  // namespace engine
