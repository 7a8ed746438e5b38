#include "engine/photo.h"

#include <csetjmp>
#include <cstdio>

#include <jpeglib.h>  // which needs FILE

namespace engine {

// The library leaves a damaged file by a jump, over which nothing may be left that has to be tidied up.
struct Photo::Reader {
  jpeg_decompress_struct jpeg{};
  jpeg_error_mgr errors{};
  std::jmp_buf end;
  FILE* file = nullptr;
  bool isOpen = false;

  static void leave(j_common_ptr jpeg) { std::longjmp(static_cast<Reader*>(jpeg->client_data)->end, 1); }

  void open() {
    jpeg.err = jpeg_std_error(&errors);
    errors.error_exit = leave;
    errors.output_message = [](j_common_ptr) {};
    jpeg.client_data = this;
    if (setjmp(end)) return;
    jpeg_create_decompress(&jpeg);
    jpeg_stdio_src(&jpeg, file);
    jpeg_read_header(&jpeg, TRUE);
    jpeg.out_color_space = JCS_RGB;
    isOpen = jpeg_start_decompress(&jpeg);
  }

  // RGB becomes RGBA where it lies.
  bool readRow(uint8_t* row) {
    if (setjmp(end)) return isOpen = false;
    if (jpeg.output_scanline >= jpeg.output_height || jpeg_read_scanlines(&jpeg, &row, 1) != 1) return false;
    for (JDIMENSION x = jpeg.output_width; x-- > 0;) {
      const uint8_t *from = row + 3 * x, red = from[0], green = from[1], blue = from[2];
      uint8_t* to = row + 4 * x;
      to[0] = red, to[1] = green, to[2] = blue, to[3] = 255;
    }
    return true;
  }
};

Photo::Photo(const std::string& path, int width, int height) : reader_(std::make_unique<Reader>()) {
  reader_->file = std::fopen(path.c_str(), "rb");
  if (reader_->file) reader_->open();
  const jpeg_decompress_struct& jpeg = reader_->jpeg;
  if (static_cast<int>(jpeg.output_width) != width || static_cast<int>(jpeg.output_height) != height)
    reader_->isOpen = false;
}

Photo::~Photo() {
  jpeg_destroy_decompress(&reader_->jpeg);
  if (reader_->file) std::fclose(reader_->file);
}

int Photo::read(int rows, std::vector<uint8_t>& pixels) {
  if (!reader_->isOpen) return 0;
  const size_t row = size_t{4} * reader_->jpeg.output_width;
  pixels.resize(row * rows);
  int count = 0;
  while (count < rows && reader_->readRow(&pixels[row * count])) ++count;
  pixels.resize(row * count);
  return count;
}

}  // namespace engine
