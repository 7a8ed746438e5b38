/*
 * Builds the text of shaders, compiles and links it, and keeps one program for each pair of effect
 * and number of masks. build joins a common head, the frame kernels and, for an effect, its own
 * kernel with a struct of parameters; the Program constructor then does the work on the graphics
 * card. A program that fails stays in the table with id 0, so it is not compiled or logged again
 * until clear.
 */
#include "engine/program.h"

#include "engine/log.h"
#include "kernels.h"

namespace engine {
namespace {

GLuint compile(GLenum stage, const std::string& source, std::string& complaint) {
  const GLuint shader = glCreateShader(stage);
  const char* text = source.c_str();
  glShaderSource(shader, 1, &text, nullptr);
  glCompileShader(shader);
  GLint isGood = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &isGood);
  if (isGood) return shader;
  // At most 1000 characters of the log are taken. The length that comes back leaves out the
  // closing zero, so the second resize drops it and the unused rest.
  complaint.resize(1000);
  GLsizei length = 0;
  glGetShaderInfoLog(shader, static_cast<GLsizei>(complaint.size()), &length, complaint.data());
  complaint.resize(length);
  glDeleteShader(shader);
  return 0;
}

std::string head(const EffectInfo* info, int masks) {
  return "#version 300 es\nprecision highp float;\nprecision highp sampler2D;\n#define MASKS " +
         std::to_string(masks) + (info ? "\n#define EFFECT\n" : "\n");
}

// The expression that reads a number from the slots that come with every corner.
std::string slotAt(int slot) { return "values" + std::to_string(slot / 4) + "." + "xyzw"[slot % 4]; }

// A struct of the parameters by their names, and the lines that fill it.
struct Parameters {
  std::string declared, filled;
};
Parameters parametersOf(const EffectInfo& info) {
  Parameters all;
  for (const EffectSlot& slot : info.slots) {
    const std::string type = slot.size == 1 ? "float" : slot.size == 2 ? "vec2" : "mat3";
    all.declared += "  " + type + " " + std::string(slot.name) + ";\n";
    all.filled += "  its." + std::string(slot.name) + " = " + type + "(";
    // A vec2 at slot 6 is filled as vec2(values1.z, values1.w). A mat3 takes its slots column
    // after column.
    for (int i = 0; i < slot.size; ++i) all.filled += (i ? ", " : "") + slotAt(slot.slot + i);
    all.filled += ");\n";
  }
  if (!info.slots.empty()) all.declared = "struct Parameters {\n" + all.declared + "} its;\n";
  return all;
}

std::string pixelShader(const EffectInfo* info, int masks) {
  std::string text = head(info, masks) + std::string(kernels::frame_pixel);
  if (!info) return text + "void main() { finish(texture(firstPicture, place) * tint); }\n";
  const Parameters parameters = parametersOf(*info);
  // The line directive counts the kernel's own lines from 1, so that a complaint points into the
  // kernel and not into the joined text.
  return text + parameters.declared + "#line 1\n" + std::string(info->kernel) + "\nvoid main() {\n" +
         parameters.filled + "  finish(paint(place)" + (info->isTinted ? " * tint" : "") + ");\n}\n";
}

}  // namespace

Program::Program(const std::string& vertex, const std::string& fragment) {
  std::string complaint;
  const GLuint corners = compile(GL_VERTEX_SHADER, vertex, complaint);
  const GLuint pixels = corners ? compile(GL_FRAGMENT_SHADER, fragment, complaint) : 0;
  if (pixels) {
    id_ = glCreateProgram();
    glAttachShader(id_, corners);
    glAttachShader(id_, pixels);
    glLinkProgram(id_);
    GLint isLinked = 0;
    glGetProgramiv(id_, GL_LINK_STATUS, &isLinked);
    if (!isLinked) glDeleteProgram(std::exchange(id_, 0)), complaint = "its parts do not fit together";
  }
  // An attached shader lives on until its program is deleted, and deleting 0 does nothing, so both
  // calls fit every outcome above.
  glDeleteShader(corners);
  glDeleteShader(pixels);
  if (!id_) {
    log("The graphics card refuses a shader: " + complaint);
    return;
  }
  view = glGetUniformLocation(id_, "view");
  maskPlace = glGetUniformLocation(id_, "maskPlace");
  // Uniforms are set on the program in use, so this comes first. The picture units stay with the
  // program and need no setting again.
  glUseProgram(id_);
  glUniform1i(glGetUniformLocation(id_, "firstPicture"), 0);
  glUniform1i(glGetUniformLocation(id_, "secondPicture"), 1);
  constexpr GLint kMaskUnits[kMasks] = {2, 3};
  glUniform1iv(glGetUniformLocation(id_, "maskPictures"), kMasks, kMaskUnits);
}

Program::~Program() {
  // After a change of context the id may belong to nothing or to another program, so it is deleted
  // only in the context it was made in.
  if (id_ && context_ == graphicsContext) glDeleteProgram(id_);
}

const Program& Programs::build(const EffectInfo* info, int masks) {
  std::unique_ptr<Program>& program = built_[info][masks];
  if (!program) {
    program = std::make_unique<Program>(head(info, masks) + std::string(kernels::frame_vertex),
                                        pixelShader(info, masks));
    if (info && !program->isGood()) log("Without the effect " + std::string(info->id));
  }
  return *program;
}

const Program& Programs::plain(int masks) { return build(nullptr, masks); }

const Program* Programs::effect(const EffectInfo& info, int masks) {
  const Program& program = build(&info, masks);
  return program.isGood() ? &program : nullptr;
}

}  // namespace engine
