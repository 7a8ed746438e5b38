#include "materials.h"

#include <cmath>
#include <stdexcept>
#include <string>

#include "noise.h"

namespace pictures {
namespace {

constexpr Color hex(uint32_t value) {
  return {float(value >> 16 & 255) / 255, float(value >> 8 & 255) / 255, float(value & 255) / 255, 1};
}

const Material kPalette[] = {
    {"steel", hex(0x2a2925), hex(0x858278), hex(0xf3eddd), 0.75f, Material::brushed, 0.12f},
    {"iron", hex(0x191714), hex(0x524e46), hex(0xb9b09d), 0.45f, Material::stained, 0.16f},
    {"gunmetal", hex(0x131311), hex(0x403f3a), hex(0xa5a093), 0.65f, Material::brushed, 0.08f},
    {"rust", hex(0x24150e), hex(0x7b4a30), hex(0xc48e66), 0.15f, Material::stained, 0.3f},
    {"brass", hex(0x35200a), hex(0xb07a2c), hex(0xfadf95), 0.7f, Material::brushed, 0.1f},
    {"copper", hex(0x32130a), hex(0xa9562f), hex(0xf5b98a), 0.6f, Material::brushed, 0.1f},
    {"gold", hex(0x4a2b08), hex(0xd69a2e), hex(0xfff0b0), 0.8f, Material::smooth, 0.05f},
    {"wood", hex(0x2a180d), hex(0x86552f), hex(0xd8a86c), 0.08f, Material::wood, 0.22f},
    {"darkwood", hex(0x170e08), hex(0x523420), hex(0xa67c50), 0.1f, Material::wood, 0.22f},
    {"leather", hex(0x22120a), hex(0x77492a), hex(0xc8925c), 0.2f, Material::cracked, 0.14f},
    {"khaki", hex(0x22241a), hex(0x737354), hex(0xc4c194), 0.02f, Material::woven, 0.14f},
    {"cloth", hex(0x352a1e), hex(0xa18a68), hex(0xe6d7b4), 0.02f, Material::woven, 0.12f},
    {"denim", hex(0x141d26), hex(0x48606f), hex(0x9fb5ba), 0.02f, Material::woven, 0.14f},
    {"red", hex(0x2e0c09), hex(0x9e3325), hex(0xea8462), 0.15f, Material::stained, 0.1f},
    {"blood", hex(0x260605), hex(0x861a14), hex(0xd65a42), 0.5f, Material::smooth, 0.05f},
    {"orange", hex(0x3a1706), hex(0xc6641f), hex(0xfdbb6c), 0.15f, Material::stained, 0.08f},
    {"yellow", hex(0x43300a), hex(0xcf9e34), hex(0xfbe79a), 0.15f, Material::stained, 0.08f},
    {"green", hex(0x191f10), hex(0x66713a), hex(0xbcc07e), 0.08f, Material::stained, 0.12f},
    {"moss", hex(0x14190e), hex(0x4b5730), hex(0x98a166), 0.03f, Material::stained, 0.2f},
    {"toxic", hex(0x1d2409), hex(0x7e9230), hex(0xdce08a), 0.5f, Material::smooth, 0.08f},
    {"blue", hex(0x152430), hex(0x4f7688), hex(0xb6d2d4), 0.25f, Material::stained, 0.08f},
    {"water", hex(0x12262f), hex(0x4d8494), hex(0xd4eeea), 0.6f, Material::smooth, 0.05f},
    {"ice", hex(0x2d4654), hex(0x90b7c5), hex(0xf3fdff), 0.7f, Material::cracked, 0.1f},
    {"violet", hex(0x201426), hex(0x6b4a74), hex(0xc6a2c8), 0.3f, Material::stained, 0.08f},
    {"bone", hex(0x43372a), hex(0xc9b694), hex(0xfaf1da), 0.15f, Material::cracked, 0.1f},
    {"paper", hex(0x4a3a26), hex(0xcdb385), hex(0xf7e9c8), 0, Material::stained, 0.12f},
    {"white", hex(0x4a4942), hex(0xcfccbd), hex(0xfffdf2), 0.2f, Material::smooth, 0.04f},
    {"pale", hex(0x8f8878), hex(0xe4dcc8), hex(0xfffaec), 0.1f, Material::stained, 0.06f},
    {"grey", hex(0x24221d), hex(0x79746a), hex(0xcbc4b2), 0.1f, Material::stained, 0.12f},
    {"stone", hex(0x22211d), hex(0x706b5f), hex(0xbdb6a3), 0.03f, Material::cracked, 0.22f},
    {"black", hex(0x0b0a09), hex(0x302c27), hex(0x8b8172), 0.35f, Material::smooth, 0.06f},
    {"rubber", hex(0x0c0c0b), hex(0x2e2d2a), hex(0x77736a), 0.25f, Material::stained, 0.08f},
    {"glass", hex(0x1d2e2c), hex(0x6f958c), hex(0xe6f6ea), 0.9f, Material::smooth, 0.03f},
    {"brownglass", hex(0x241206), hex(0x7d4516), hex(0xeeb165), 0.9f, Material::smooth, 0.03f},
    {"skin", hex(0x44251a), hex(0xb27a58), hex(0xf2c9a0), 0.15f, Material::smooth, 0.05f},
    {"meat", hex(0x3b110f), hex(0xac4e42), hex(0xf3b59d), 0.35f, Material::stained, 0.16f},
    {"bread", hex(0x3d210c), hex(0xb97a3a), hex(0xf3cd8c), 0.1f, Material::stained, 0.14f},
    {"fur", hex(0x21170f), hex(0x705338), hex(0xbf9c70), 0, Material::hairy, 0.34f},
    {"greyfur", hex(0x1d1c1a), hex(0x6a675f), hex(0xbdb8a8), 0, Material::hairy, 0.34f},
    {"straw", hex(0x3c2b10), hex(0xb58f45), hex(0xeed591), 0, Material::woven, 0.25f},
    {"earth", hex(0x1a110a), hex(0x563c26), hex(0x9b7a53), 0, Material::stained, 0.25f},
    {"fire", hex(0x8c2407), hex(0xee7a1c), hex(0xfff0a4), 0, Material::burning, 0.12f},
    {"coldfire", hex(0x14506a), hex(0x58b6cc), hex(0xeaffff), 0, Material::burning, 0.12f},
    {"ghost", hex(0x2b4434), hex(0x86b78d), hex(0xecffe2), 0, Material::burning, 0.12f},
};

// What the surface adds to or takes from the light, about -1 to 1.
float grainAt(Material::Grain grain, float x, float y, uint32_t seed) {
  const Noise noise{seed};
  switch (grain) {
    case Material::smooth:
      return noise.clouds(x * 2, y * 2, 2);
    case Material::brushed:
      return noise.clouds(x * 5 + y * 5, (y - x) * 60, 2) * 0.8f + noise.clouds(x * 3, y * 3, 2) * 0.6f;
    case Material::wood: {
      const float bend = noise.clouds(x * 3, y * 3, 2) * 0.9f;
      return std::sin((x * 0.8f + y) * 34 + bend * 7) * 0.55f + noise.clouds(x * 8, y * 40, 2) * 0.6f;
    }
    case Material::woven:
      return noise.clouds(x * 70, y * 9, 2) * 0.5f + noise.clouds(x * 9, y * 70, 2) * 0.5f +
             noise.clouds(x * 7, y * 7, 3) * 0.7f;
    case Material::hairy:
      return noise.clouds((x + y * 0.45f) * 46, (y - x * 0.45f) * 9, 3) * 1.2f +
             noise.clouds(x * 6, y * 6, 2) * 0.5f;
    case Material::stained:
      return noise.clouds(x * 6, y * 6, 4, 0.6f) * 1.4f;
    case Material::cracked:
      return noise.clouds(x * 6, y * 6, 3) - step(0.06f, 0, noise.cells(x * 9, y * 9).border) * 0.9f;
    case Material::burning:
      return noise.clouds(x * 5, y * 3, 3) * 1.5f;
  }
  return 0;
}

}  // namespace

const Material& material(std::string_view name) {
  for (const Material& one : kPalette)
    if (one.name == name) return one;
  throw std::runtime_error("the palette has no " + std::string(name));
}

std::vector<const Material*> materials(std::string_view names) {
  std::vector<const Material*> result;
  while (!names.empty()) {
    const size_t end = std::min(names.find(' '), names.size());
    if (end > 0) result.push_back(&material(names.substr(0, end)));
    names.remove_prefix(std::min(end + 1, names.size()));
  }
  return result;
}

Color shine(const Material& material, float light, float x, float y, uint32_t seed) {
  light = clamp01(light + grainAt(material.grain, x, y, seed) * material.strength * (0.5f + light * 0.5f));
  return light < 0.5f ? mix(material.dark, material.middle, light * 2)
                      : mix(material.middle, material.light, light * 2 - 1);
}

}  // namespace pictures
