#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/files.h"
#include "engine/ref.h"

namespace engine {

enum class Wrap : uint8_t { clamp, repeat, mirroredRepeat };
enum class Filter : uint8_t { linear, nearest };

// How a picture is read between and beyond its pixels; fixed when the picture is loaded.
struct Sampling {
  Wrap x = Wrap::clamp, y = Wrap::clamp;
  Filter filter = Filter::linear;
  bool operator==(const Sampling&) const = default;
};
// What loadPicture uses when it is told nothing else.
inline Sampling defaultSampling;

// A picture in memory: its size is known at once, its pixels are read when first drawn (or by preload), and
// the renderer keeps its own copy on the graphics card for as long as somebody holds the picture.
class Picture final : public Shared {
 public:
  Picture(std::string file, Folder folder, int width, int height, Sampling sampling);
  // A picture made by the program: rows of RGBA, not premultiplied.
  Picture(int width, int height, std::vector<uint8_t> pixels, Sampling sampling = {});
  ~Picture() override;

  int width() const { return width_; }
  int height() const { return height_; }
  const std::string& file() const { return file_; }
  std::string path() const { return pathOf(file_, folder_); }
  const Sampling& sampling() const { return sampling_; }

  // The pixels as RGBA, read from the file when needed; empty when the file cannot be decoded.
  const std::vector<uint8_t>& pixels();
  void setPixel(int x, int y, uint32_t rgba);
  // Raised by every change of the pixels.
  uint32_t version() const { return version_; }
  void dropPixels();  // once the graphics card has them

  // What the renderer keeps for this picture; it goes with the picture.
  std::shared_ptr<void> uploaded;

 private:
  std::string file_;
  Folder folder_ = Folder::resources;
  int width_, height_;
  Sampling sampling_;
  std::vector<uint8_t> pixels_;
  bool isUnreadable_ = false;
  uint32_t version_ = 1;
};

// The picture of that file, shared while anybody holds it; none when the file is missing or no picture.
Ref<Picture> loadPicture(std::string_view file, Folder folder = Folder::resources,
                         Sampling sampling = defaultSampling);
// A loud checkered picture that stands in for a missing one.
Ref<Picture> placeholderPicture();

struct PixelRect {
  double x = 0, y = 0, width = 0, height = 0;
};

// Several frames in one picture.
class Sheet final : public Shared {
 public:
  // Equal frames row by row.
  Sheet(Ref<Picture> picture, double frameWidth, double frameHeight, int count);
  // Frames by rectangle, measured in a sheet of contentWidth × contentHeight units (0: its pixels).
  Sheet(Ref<Picture> picture, std::vector<PixelRect> frames, double contentWidth = 0,
        double contentHeight = 0);

  const Ref<Picture>& picture() const { return picture_; }
  int count() const { return static_cast<int>(frames_.size()); }
  // In pixels; numbered from 1, held within the sheet.
  const PixelRect& frame(int number) const;

 private:
  Ref<Picture> picture_;
  std::vector<PixelRect> frames_;
};

}  // namespace engine
