/*
 * Turns a material's name, a place and an amount of light into a colour. A caller looks a material
 * up by name, then asks shine() for the colour of one place after another. shine() lets grainAt()
 * disturb the light and uses the result to pick a shade between the material's three colours.
 * Nothing here keeps state between calls, so their order does not matter.
 */
#include "materials.h"

#include <cmath>
#include <stdexcept>
#include <string>

#include "noise.h"

namespace pictures {
namespace {

// material() hands out references to these rows, so they have to stay in place for the whole run.
// The search goes from the top: of two rows with one name, the lower would never be found.
const Material kPalette[] = {
    {"steel", rgb(0x2a2925), rgb(0x858278), rgb(0xf3eddd), 0.75f, Material::brushed, 0.12f},
    {"iron", rgb(0x191714), rgb(0x524e46), rgb(0xb9b09d), 0.45f, Material::stained, 0.16f},
    {"gunmetal", rgb(0x131311), rgb(0x403f3a), rgb(0xa5a093), 0.65f, Material::brushed, 0.08f},
    {"rust", rgb(0x24150e), rgb(0x7b4a30), rgb(0xc48e66), 0.15f, Material::stained, 0.3f},
    {"brass", rgb(0x35200a), rgb(0xb07a2c), rgb(0xfadf95), 0.7f, Material::brushed, 0.1f},
    {"copper", rgb(0x32130a), rgb(0xa9562f), rgb(0xf5b98a), 0.6f, Material::brushed, 0.1f},
    {"gold", rgb(0x4a2b08), rgb(0xd69a2e), rgb(0xfff0b0), 0.8f, Material::smooth, 0.05f},
    {"wood", rgb(0x2a180d), rgb(0x86552f), rgb(0xd8a86c), 0.08f, Material::wood, 0.22f},
    {"darkwood", rgb(0x170e08), rgb(0x523420), rgb(0xa67c50), 0.1f, Material::wood, 0.22f},
    {"leather", rgb(0x22120a), rgb(0x77492a), rgb(0xc8925c), 0.2f, Material::cracked, 0.14f},
    {"khaki", rgb(0x22241a), rgb(0x737354), rgb(0xc4c194), 0.02f, Material::woven, 0.14f},
    {"cloth", rgb(0x352a1e), rgb(0xa18a68), rgb(0xe6d7b4), 0.02f, Material::woven, 0.12f},
    {"denim", rgb(0x141d26), rgb(0x48606f), rgb(0x9fb5ba), 0.02f, Material::woven, 0.14f},
    {"red", rgb(0x2e0c09), rgb(0x9e3325), rgb(0xea8462), 0.15f, Material::stained, 0.1f},
    {"blood", rgb(0x260605), rgb(0x861a14), rgb(0xd65a42), 0.5f, Material::smooth, 0.05f},
    {"orange", rgb(0x3a1706), rgb(0xc6641f), rgb(0xfdbb6c), 0.15f, Material::stained, 0.08f},
    {"yellow", rgb(0x43300a), rgb(0xcf9e34), rgb(0xfbe79a), 0.15f, Material::stained, 0.08f},
    {"green", rgb(0x191f10), rgb(0x66713a), rgb(0xbcc07e), 0.08f, Material::stained, 0.12f},
    {"moss", rgb(0x14190e), rgb(0x4b5730), rgb(0x98a166), 0.03f, Material::stained, 0.2f},
    {"toxic", rgb(0x1d2409), rgb(0x7e9230), rgb(0xdce08a), 0.5f, Material::smooth, 0.08f},
    {"blue", rgb(0x152430), rgb(0x4f7688), rgb(0xb6d2d4), 0.25f, Material::stained, 0.08f},
    {"water", rgb(0x12262f), rgb(0x4d8494), rgb(0xd4eeea), 0.6f, Material::smooth, 0.05f},
    {"ice", rgb(0x2d4654), rgb(0x90b7c5), rgb(0xf3fdff), 0.7f, Material::cracked, 0.1f},
    {"violet", rgb(0x201426), rgb(0x6b4a74), rgb(0xc6a2c8), 0.3f, Material::stained, 0.08f},
    {"bone", rgb(0x43372a), rgb(0xc9b694), rgb(0xfaf1da), 0.15f, Material::cracked, 0.1f},
    {"paper", rgb(0x4a3a26), rgb(0xcdb385), rgb(0xf7e9c8), 0, Material::stained, 0.12f},
    {"white", rgb(0x4a4942), rgb(0xcfccbd), rgb(0xfffdf2), 0.2f, Material::smooth, 0.04f},
    {"pale", rgb(0x8f8878), rgb(0xe4dcc8), rgb(0xfffaec), 0.1f, Material::stained, 0.06f},
    {"grey", rgb(0x24221d), rgb(0x79746a), rgb(0xcbc4b2), 0.1f, Material::stained, 0.12f},
    {"stone", rgb(0x22211d), rgb(0x706b5f), rgb(0xbdb6a3), 0.03f, Material::cracked, 0.22f},
    {"black", rgb(0x0b0a09), rgb(0x302c27), rgb(0x8b8172), 0.35f, Material::smooth, 0.06f},
    {"rubber", rgb(0x0c0c0b), rgb(0x2e2d2a), rgb(0x77736a), 0.25f, Material::stained, 0.08f},
    {"glass", rgb(0x1d2e2c), rgb(0x6f958c), rgb(0xe6f6ea), 0.9f, Material::smooth, 0.03f},
    {"brownglass", rgb(0x241206), rgb(0x7d4516), rgb(0xeeb165), 0.9f, Material::smooth, 0.03f},
    {"skin", rgb(0x44251a), rgb(0xb27a58), rgb(0xf2c9a0), 0.15f, Material::smooth, 0.05f},
    {"meat", rgb(0x3b110f), rgb(0xac4e42), rgb(0xf3b59d), 0.35f, Material::stained, 0.16f},
    {"bread", rgb(0x3d210c), rgb(0xb97a3a), rgb(0xf3cd8c), 0.1f, Material::stained, 0.14f},
    {"fur", rgb(0x21170f), rgb(0x705338), rgb(0xbf9c70), 0, Material::hairy, 0.34f},
    {"greyfur", rgb(0x1d1c1a), rgb(0x6a675f), rgb(0xbdb8a8), 0, Material::hairy, 0.34f},
    {"straw", rgb(0x3c2b10), rgb(0xb58f45), rgb(0xeed591), 0, Material::woven, 0.25f},
    {"earth", rgb(0x1a110a), rgb(0x563c26), rgb(0x9b7a53), 0, Material::stained, 0.25f},
    {"concrete", rgb(0x3a3833), rgb(0xa39c8a), rgb(0xe2dac4), 0, Material::stained, 0.1f},
    {"brick", rgb(0x34160f), rgb(0xa05236), rgb(0xd8926a), 0, Material::stained, 0.16f},
    {"ochre", rgb(0x4a3517), rgb(0xc79f52), rgb(0xf2d998), 0, Material::stained, 0.12f},
    {"mint", rgb(0x1d352d), rgb(0x62a088), rgb(0xbadfc6), 0, Material::stained, 0.12f},
    {"slate", rgb(0x20282c), rgb(0x5c7078), rgb(0x9fb0b0), 0, Material::stained, 0.14f},
    {"tar", rgb(0x1a1512), rgb(0x4f4136), rgb(0x846e58), 0, Material::stained, 0.2f},
    {"asphalt", rgb(0x1f1e1c), rgb(0x45423d), rgb(0x716c62), 0, Material::cracked, 0.25f},
    {"soot", rgb(0x090807), rgb(0x1b1816), rgb(0x38322c), 0, Material::stained, 0.2f},
    {"leaves", rgb(0x4a2a0c), rgb(0xbd7d26), rgb(0xeec65a), 0, Material::stained, 0.3f},
    {"fire", rgb(0x8c2407), rgb(0xee7a1c), rgb(0xfff0a4), 0, Material::burning, 0.12f},
    {"coldfire", rgb(0x14506a), rgb(0x58b6cc), rgb(0xeaffff), 0, Material::burning, 0.12f},
    {"ghost", rgb(0x2b4434), rgb(0x86b78d), rgb(0xecffe2), 0, Material::burning, 0.12f},
};

// What the surface adds to or takes from the light, about -1 to 1.
float grainAt(Material::Grain grain, float x, float y, uint32_t seed) {
  const Noise noise{seed};
  switch (grain) {
    case Material::smooth:
      return noise.clouds(x * 2, y * 2, 2);
    case Material::brushed:
      // A step in which x and y grow together moves the first noise by 10, one at right angles to
      // it by 120. That stretches it into fine scratches along the diagonal; the second noise adds
      // broad patches.
      return noise.clouds(x * 5 + y * 5, (y - x) * 60, 2) * 0.8f + noise.clouds(x * 3, y * 3, 2) * 0.6f;
    case Material::wood: {
      const float bend = noise.clouds(x * 3, y * 3, 2) * 0.9f;
      // The sine makes parallel rings, one every 2 * pi / 34, or about 0.18, along y, and the
      // factor 0.8 slants them. The bend shifts its phase so that they waver.
      return std::sin((x * 0.8f + y) * 34 + bend * 7) * 0.55f + noise.clouds(x * 8, y * 40, 2) * 0.6f;
    }
    case Material::woven:
      // Two noises stretched at right angles make the threads: the first along y, the second along
      // x.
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
  // The switch names every grain and has no default, so a compiler can warn when a new one is
  // forgotten.
  return 0;
}

}  // namespace

const Material& material(std::string_view name) {
  for (const Material& one : kPalette)
    if (one.name == name) return one;
  throw std::runtime_error("the palette has no " + std::string(name));
}

// Keeps the order and the repeats of the names. An empty string gives an empty list, and one
// unknown name makes the whole call throw.
std::vector<const Material*> materials(std::string_view names) {
  std::vector<const Material*> result;
  while (!names.empty()) {
    const size_t end = std::min(names.find(' '), names.size());
    // A space in front or two in a row give an empty word, on which material() would throw.
    if (end > 0) result.push_back(&material(names.substr(0, end)));
    // The last word has no space behind it: "iron rust" loses 5 characters, then min(5, 4) = 4, as
    // remove_prefix() must not go past the end.
    names.remove_prefix(std::min(end + 1, names.size()));
  }
  return result;
}

Color shine(const Material& material, float light, float x, float y, uint32_t seed) {
  // The grain counts half in full shadow and wholly in full light, so dark places stay calmer.
  // Steel under 0.5 with a grain of 1 gives 0.5 + 1 * 0.12 * 0.75 = 0.59.
  light = clamp01(light + grainAt(material.grain, x, y, seed) * material.strength * (0.5f + light * 0.5f));
  // Both halves meet in the middle colour at 0.5, so no edge shows there. A light of 0.59 goes
  // 0.18 of the way from middle to light.
  return light < 0.5f ? mix(material.dark, material.middle, light * 2)
                      : mix(material.middle, material.light, light * 2 - 1);
}

}  // namespace pictures
