/*
 * Makes picture objects, paints fills, and builds frames of metal and leather. makeImage chooses a
 * picture and the shape that carries it, while fillWith paints an object that exists already from
 * a texture, gradient, composite or filter. The metal border is a group put together from a bar,
 * an optional net and two corners. Leather comes in two ways, as an effect in the rectangle's own
 * fill or as four strips beside it, and both finish with placeCorners, which remembers its corners
 * on the rectangle.
 */
#include "ui/catalogue.h"
#include "ui/part.h"

// Pictures, fills, and the metal and leather that frame panels.
namespace vastel {

using engine::Display;
using engine::Ref;

namespace {

// A texture id, an image id, or a file.
Ref<engine::Picture> anyPicture(const Value& name) {
  // The first hit wins, so a texture hides an image or a file of the same name.
  if (const auto texture = main::texture->getPreloadResource(name)) return texture.picture;
  if (Ref<engine::Picture> image = main::images->getPicture(name)) return image;
  return engine::loadPicture(name.text());
}

void fillWithTexture(engine::Fill& fill, const Display& display, const WidgetDescriptor& d) {
  const auto texture = main::texture->getPreloadResource(d.texture);
  // A texture that is not preloaded leaves the fill as it was.
  if (!texture) return;
  const Value& record = main::texture->get(d.texture);
  const double width = record["width"].number(), height = record["height"].number();
  // A scale is the share of the object that one tile covers. A texture of 200 by 100 repeated
  // along an object of 800 by 50 gets 2 * 50 / 800 = 0.125, eight tiles of 100; with simpleTexture
  // it gets 200 / 800 = 0.25, four tiles at their own size.
  const double own = display.width(), tall = display.height();
  fill.picture = texture.picture;
  // A repeating texture keeps its shape: at its own size, or as high (or wide) as the object.
  if (record["repeatX"]) fill.scaleX = d.simpleTexture ? width / own : width / height * tall / own;
  if (record["repeatY"]) fill.scaleY = d.simpleTexture ? height / tall : height / width * own / tall;
}

void fillWithComposite(engine::Fill& fill, const Display& display, const WidgetDescriptor& d) {
  // The entries of `composite` count from 1: first the picture, then the second one that the
  // effect reads.
  fill.picture = anyPicture(d.composite[1]);
  fill.second = anyPicture(d.composite[2]);
  // "paperBorder" is a short name with parameters reckoned here; other filters are given by their
  // full id and keep their starting values unless filterValues changes them.
  if (d.filter != Value("paperBorder")) {
    fill.setEffect(d.filter.text());
    return;
  }
  engine::Effect* paper = fill.setEffect("composite.custom.paperBorder");
  if (!paper) return;
  const double ratio = display.width() / display.height();
  const double border = d.borderX.value(0.05);
  paper->set("ratio", ratio);
  paper->set("borderX", border);
  paper->set("borderY", d.borderY.value(border / ratio));
  // Repeats grow with the height on screen, so the paper's grain stays alike on large and small
  // panels: half of SH at a ratio of 2 gives 0.5 * 1.5 * 2 = 1.5. The absolute value is for
  // objects flipped by a negative scale.
  paper->set("duplicate", d.duplicate.value(display.height() * std::abs(display.yScale) / SH * 1.5 * ratio));
}

// The recipe for one metal border. middleY and middleHeight are shares of the border's height, and
// `mirror` names the end whose image is flipped, so that one picture can serve both ends.
struct Strip {
  Key left, right;
  Value middle;
  double middleY, middleHeight;
  enum class Net { none, narrow, wide } net;
  enum class Mirror { none, left, right } mirror;
};
const Strip& stripOf(int type) {
  using Net = Strip::Net;
  using Mirror = Strip::Mirror;
  static const Strip strips[] = {
      {"metal_corner1", "metal_corner1", "metal_middle1", 0.305, 0.4, Net::none, Mirror::none},
      {"metal_corner1", "metal_corner1", "metal_middle1", 0.304, 0.4, Net::none, Mirror::right},
      {"metal_corner4", "metal_corner4", "metal_middle3", -0.124, 0.75, Net::none, Mirror::right},
      {"metal_corner2", "metal_corner3", "metal_middle2", -0.124, 0.75, Net::narrow, Mirror::none},
      {"metal_corner2", "metal_corner5", "metal_middle2", -0.124, 0.75, Net::narrow, Mirror::none},
      {"metal_corner2", "metal_corner2", "metal_middle2", -0.124, 0.75, Net::wide, Mirror::right},
      {"metal_corner3", "metal_corner3", "metal_middle2", -0.124, 0.75, Net::none, Mirror::left},
      {"metal_corner3", "metal_corner3", "metal_middle2", -0.124, 0.75, Net::wide, Mirror::left},
  };
  // Row 0 also serves any type outside 1 to 7. The table is static, so the returned reference
  // stays valid.
  return strips[type >= 1 && type <= 7 ? type : 0];
}

double shapeOf(Key image) {
  const Value& record = main::images->get(image);
  // A size missing from the record counts as 1, which also keeps the division from meeting a
  // missing height.
  return record["width"].number(1) / record["height"].number(1);
}

// Four corners in the rectangle's parent, made once and moved with it.
void placeCorners(const Widget& rectangle, engine::Group* parent, double inset, double size) {
  Value kept = rectangle("cornerList");
  int number = 0;
  for (int x : {-1, 1})
    for (int y : {-1, 1}) {
      // Corners are numbered 1 to 4 in the order (-1,-1), (-1,1), (1,-1), (1,1). The order must
      // stay the same between calls, since a corner is flipped for its place only when it is made.
      Widget corner(kept[++number].object<Display>());
      if (!corner) {
        corner =
            obj::create({.parent = Ref<engine::Group>(parent), .image = "leather_corner", .width = size});
        // The image fits the corner at (-1,-1) and is mirrored for the others. This belongs to the
        // making: repeated on a later call it would flip the corner back.
        if (x > 0) corner->xScale *= -1;
        if (y > 0) corner->yScale *= -1;
        kept.set(number, Value::object(Ref<engine::Shared>(corner.display())));
      }
      // Set on every call, so corners follow a rectangle that was moved or resized. A width of 400
      // and an inset of 10 put them 190 either side of its middle.
      corner->x = rectangle->x + x * (rectangle.getWidth() / 2 - inset);
      corner->y = rectangle->y + y * (rectangle.getHeight() / 2 - inset);
    }
  rectangle.remember("cornerList", kept);
}

}  // namespace

Built makeImage(WidgetDescriptor& d) {
  const Ref<engine::Picture> known = main::images->getPicture(d.image);
  Ref<engine::Picture> picture = known;
  if (!picture)
    picture = engine::loadPicture(
        d.image.text(), d.baseDir == Value("caches") ? engine::Folder::caches : engine::Folder::resources);
  // The default is tried only after both the known images and the file have failed.
  if (!picture && d.imageDefault) picture = anyPicture(d.imageDefault);
  // A missing side takes the length of the other, which makes a square.
  const double width = d.width.value(d.height.value()), height = d.height.value(d.width.value());
  if (!picture) {
    // Without a picture a sized object still becomes a bare rectangle that holds its place;
    // without any size there is nothing to build.
    if (width == 0) return {};
    return engine::make<engine::Rectangle>(width, height, d.rectRadius.value());
  }
  Ref<engine::Shape> shape;
  // Rounded corners or a circle need a shape with the picture as its fill. rectRadius wins over
  // radius, and a circle takes no notice of width and height.
  if (d.rectRadius.isGiven())
    shape = engine::make<engine::Rectangle>(width, height, d.rectRadius.value());
  else if (d.radius.isGiven())
    shape = engine::make<engine::Circle>(d.radius.value());
  else
    return engine::make<engine::Image>(picture);
  shape->fill.picture = picture;
  return shape;
}

void fillWith(Display& display, const WidgetDescriptor& d) {
  engine::Fill* fill = display.paint();
  if (!fill) return;
  // The first source that is given wins, so a texture hides a gradient. `composite` is asked
  // before `filter` because it uses `filter` itself, as the effect that joins its two pictures.
  if (d.texture)
    fillWithTexture(*fill, display, d);
  else if (d.gradient.from.isGiven())
    fill->setGradient(d.gradient.from.colour(), d.gradient.to.colour(), d.gradient.direction);
  else if (d.composite)
    fillWithComposite(*fill, display, d);
  else if (d.filter)
    fill->setEffect(d.filter.text());
  // Comes after the fill is set up, as there is no effect to set values on before; values given
  // here override those that fillWithComposite reckoned.
  if (engine::Effect* effect = fill->effect())
    for (const auto& [name, value] : d.filterValues) effect->set(name.name(), value.number());
}

Built makeMetalBorder(WidgetDescriptor& d) {
  const Strip& strip = stripOf(static_cast<int>(d.metalBorderType.value(1)));
  const double width = d.width.value(), height = d.height.value();
  // Corners are as high as the border and keep the shape of their image.
  const double left = height * shapeOf(strip.left), right = height * shapeOf(strip.right);
  // The bar and the net behind it reach under the corners; a hooked one on the right covers less of them.
  const double from = 0.73 * left - width / 2;
  // With corners 100 wide and a width of 600 the bar runs from -227 to 227, so it reaches 27 under
  // each corner. With the narrow net it stops at 210, only 10 under the right one.
  const double to = width / 2 - (strip.net == Strip::Net::narrow ? 0.9 : 0.73) * right;
  const double x = (from + to) / 2, y = strip.middleY * height, tall = strip.middleHeight * height;

  auto group = engine::make<engine::Group>();
  if (strip.net != Strip::Net::none)
    obj::create({.parent = group,
                 .width = to - from,
                 .height = 0.8 * tall,
                 .x = x,
                 .y = y,
                 .color = 0.6,
                 .texture = "bg_net",
                 .simpleTexture = true});
  obj::create({.parent = group,
               .width = to - from,
               .height = tall,
               .x = x,
               .y = y,
               .color = "white",
               .texture = strip.middle});
  // Centred so that its outer edge meets the end of the border: 100 wide in 600 gives x = -250.
  // The corners are made after the bar, so that they cover its ends.
  obj::create({.parent = group,
               .image = strip.left,
               .width = left,
               .height = height,
               .x = (left - width) / 2,
               .flipX = strip.mirror == Strip::Mirror::left});
  obj::create({.parent = group,
               .image = strip.right,
               .width = right,
               .height = height,
               .x = (width - right) / 2,
               .flipX = strip.mirror == Strip::Mirror::right});
  // The parts have used up the sizes; cleared, they cannot be applied once more to the group by
  // code that reads the descriptor afterwards.
  d.width = d.height = Number();
  return group;
}

void obj::addLeatherBorder(const Widget& rectangle) {
  const auto paper = main::texture->getPreloadResource("bg_paper"),
             rim = main::texture->getPreloadResource("leather_edge");
  engine::Fill* fill = rectangle ? rectangle->paint() : nullptr;
  // Needs something to paint and a parent for the corners, otherwise nothing is changed.
  if (!fill || !rectangle->parent()) return;
  const double width = rectangle.getWidth(), height = rectangle.getHeight();
  // If either texture is not preloaded, the rectangle keeps its fill and gets just the corners.
  if (paper && rim) {
    const double paperWidth = paper.record["width"].number(1);
    fill->colour = engine::Colour{};
    fill->picture = paper.picture;
    fill->second = rim.picture;
    engine::Effect* border = fill->setEffect("composite.custom.solidBorderFilter");
    if (border) {
      // Paper repeats at its own size: a rectangle 900 wide with paper of 300 gives 3.
      border->set("duplicate", width / paperWidth);
      border->set("bgToBorderRatio", paperWidth / rim.record["width"].number(1));
      // The effect wants the rim as a share of the width, so SWK * 0.01 is divided by it and the
      // rim stays equally thick on any rectangle.
      border->set("borderWidth", SWK * 0.01 / width);
      border->set("WHRatio", width / height);
    }
  }
  placeCorners(rectangle, rectangle->parent(), SWK * 0.0168, SWK * 0.048);
}

void obj::addLeatherBorderNoFilter(const Widget& rectangle, engine::Group* parent) {
  if (!rectangle) return;
  // Positions come from the rectangle's own x and y, so a parent passed in has to share its
  // coordinates.
  if (!parent) parent = rectangle->parent();
  const double width = rectangle.getWidth(), height = rectangle.getHeight(), thick = SWK * 0.01;
  // The mark keeps a second call from laying four more strips over the first.
  if (!rectangle("borderList")) {
    const auto strip = [&](double length, double x, double y, double turn) {
      obj::create({.parent = Ref<engine::Group>(parent),
                   .width = length,
                   .height = thick,
                   .x = rectangle->x + x,
                   .y = rectangle->y + y,
                   .rotation = turn,
                   .color = "white",
                   .texture = "leather_edge"});
    };
    // Half the thickness inwards, so the outer side of a strip meets the edge: height 200 and
    // thickness 10 give offsets of -95 and 95.
    strip(width, 0, (thick - height) / 2, 0);
    strip(width, 0, (height - thick) / 2, 0);
    // The upright strips are made lying down, as long as the height, and turned by 90 degrees, so
    // the leather runs along them too.
    strip(height, (thick - width) / 2, 0, 90);
    strip(height, (width - thick) / 2, 0, 90);
    rectangle.remember("borderList", true);
  }
  placeCorners(rectangle, parent, SWK * 0.015, SWK * 0.043);
}

}  // namespace vastel
