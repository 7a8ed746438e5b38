/*
 * Sends a batch's corners to two vertex buffers, one for plain corners and one for those with an
 * effect, and then makes one draw call for each of its draws. Before each call, use() sets the
 * program, textures, masks and blending. Both vertex layouts share a single index buffer, which
 * reach() enlarges before anything is drawn. An OpenGL context must be current from construction
 * to destruction.
 */
#include "engine/painter.h"

#include <algorithm>
#include <cstddef>

namespace engine {
namespace {

void describe(GLuint slot, int count, size_t stride, size_t offset, GLenum type = GL_FLOAT) {
  glEnableVertexAttribArray(slot);
  // Types other than float are normalised, so a tint byte of 255 reaches the shader as 1.
  glVertexAttribPointer(slot, count, type, type != GL_FLOAT, static_cast<GLsizei>(stride),
                        reinterpret_cast<const void*>(offset));
}

void describeCorner(size_t stride) {
  describe(0, 2, stride, offsetof(Corner, x));
  describe(1, 2, stride, offsetof(Corner, u));
  describe(2, 4, stride, offsetof(Corner, tint), GL_UNSIGNED_BYTE);
}

void describeEffectCorner() {
  constexpr size_t kStride = sizeof(EffectCorner), kInput = sizeof(Corner);
  describeCorner(kStride);
  // The effect's input goes out as groups of four floats from slot 3 on. It has to lie directly
  // behind the Corner part and fill whole groups of 16 bytes.
  for (GLuint i = 0; i < sizeof(EffectInput) / 16; ++i) describe(3 + i, 4, kStride, kInput + i * 16);
}

// Colours are premultiplied: what is painted, s with alpha a, meets what lies there, d. The alpha of a canvas
// grows only under the normal mode, so that what was added in it is still added when it is shown.
void setBlend(Blend blend) {
  switch (blend) {
    case Blend::normal:
      return glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);  // s + d(1 - a)
    case Blend::add:
      return glBlendFuncSeparate(GL_ONE, GL_ONE, GL_ZERO, GL_ONE);  // s + d
    case Blend::multiply:                                           // d(s + 1 - a)
      // With s = 0.25, a = 0.5 and d = 0.8 this gives 0.8 * 0.25 + 0.8 * 0.5 = 0.6.
      return glBlendFuncSeparate(GL_DST_COLOR, GL_ONE_MINUS_SRC_ALPHA, GL_ZERO, GL_ONE);
    case Blend::screen:  // s + d(1 - s)
      return glBlendFuncSeparate(GL_ONE, GL_ONE_MINUS_SRC_COLOR, GL_ZERO, GL_ONE);
  }
}

void bind(GLenum unit, const Texture* texture) {
  // Without a texture the unit keeps whatever was bound to it before.
  if (!texture) return;
  glActiveTexture(GL_TEXTURE0 + unit);
  glBindTexture(GL_TEXTURE_2D, texture->id());
}

template <class T>
void upload(GLuint buffer, const std::vector<T>& corners) {
  if (corners.empty()) return;
  glBindBuffer(GL_ARRAY_BUFFER, buffer);
  glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(corners.size() * sizeof(T)), corners.data(),
               GL_STREAM_DRAW);
}

}  // namespace

Painter::Painter() {
  glGenBuffers(1, &indices_);
  glGenBuffers(2, buffers_.data());
  glGenVertexArrays(2, layouts_.data());
  for (size_t i = 0; i < 2; ++i) {
    // The vertex array must be bound first: it records the index buffer and, with each attribute,
    // the array buffer bound at that moment.
    glBindVertexArray(layouts_[i]);
    glBindBuffer(GL_ARRAY_BUFFER, buffers_[i]);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices_);
    i ? describeEffectCorner() : describeCorner(sizeof(Corner));
  }
  glGetIntegerv(GL_MAX_TEXTURE_SIZE, &largestSide_);
  glEnable(GL_BLEND);
  glDisable(GL_DEPTH_TEST);
}

Painter::~Painter() {
  glDeleteVertexArrays(2, layouts_.data());
  glDeleteBuffers(2, buffers_.data());
  glDeleteBuffers(1, &indices_);
}

// Two triangles a quad, always the same, so they are sent only when there are more quads than ever before.
void Painter::reach(size_t quads) {
  if (quads <= indexedQuads_) return;
  // At least doubling keeps refills rare: a need for 101 after 100 makes room for 200.
  indexedQuads_ = std::max(quads, 2 * indexedQuads_);
  std::vector<uint32_t> indices;
  // Quad 1, for instance, becomes 4, 5, 6 and 4, 6, 7, so a quad's corners must come in order
  // around it.
  for (uint32_t i = 0; i < indexedQuads_; ++i)
    for (const uint32_t corner : {0, 1, 2, 0, 2, 3}) indices.push_back(4 * i + corner);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices_);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size() * 4), indices.data(),
               GL_STATIC_DRAW);
}

void Painter::clear(const Target& target, const Colour& colour) {
  glBindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
  glClearColor(static_cast<float>(colour.red), static_cast<float>(colour.green),
               static_cast<float>(colour.blue), static_cast<float>(colour.alpha));
  // glClear does not heed the viewport, so the target's place and size play no part here.
  glClear(GL_COLOR_BUFFER_BIT);
}

void Painter::use(const Look& look, const Target& target) {
  // The effect's program is used without a check, so it must be one that canPaint() accepts.
  const Program& program =
      look.effect ? *programs_.effect(*look.effect, look.masks) : programs_.plain(look.masks);
  glUseProgram(program.id());
  const float down = target.isWindow ? -1 : 1;
  // Read as scale and shift, this takes x from 0 to width onto -1 to 1. In a window y = 0 lands at
  // 1, the top; on a canvas it lands at -1, its first row.
  glUniform4f(program.view, 2.0f / static_cast<float>(target.width),
              2.0f * down / static_cast<float>(target.height), -1, -down);
  bind(0, look.first);
  bind(1, look.second);
  // Room for two masks of six numbers each; look.masks must not exceed that.
  std::array<float, 12> places{};
  for (int i = 0; i < look.masks; ++i) {
    bind(2 + i, look.mask[i].texture);
    std::copy_n(look.mask[i].place.begin(), 6, places.begin() + 6 * i);
  }
  if (look.masks) glUniformMatrix3x2fv(program.maskPlace, look.masks, GL_FALSE, places.data());
  setBlend(look.blend);
}

void Painter::paint(const Batch& batch, const Target& target) {
  glBindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
  glViewport(target.x, target.y, target.width, target.height);
  // reach() binds the index buffer into whichever vertex array is bound, so one of ours has to be
  // bound before it.
  glBindVertexArray(layouts_[0]);
  // Both lists are drawn with the same indices, so the longer one decides.
  reach(std::max(batch.corners().size(), batch.effectCorners().size()) / 4);
  upload(buffers_[0], batch.corners());
  upload(buffers_[1], batch.effectCorners());
  for (const Batch::Draw& draw : batch.draws()) {
    use(draw.look, target);
    glBindVertexArray(layouts_[draw.look.effect ? 1 : 0]);
    // Start and count are in quads: six indices of four bytes make 24 bytes each, so start 10
    // begins at byte 240.
    glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(draw.count * 6), GL_UNSIGNED_INT,
                   reinterpret_cast<const void*>(size_t(draw.start) * 24));
  }
  finishInSoftware();
}

}  // namespace engine
