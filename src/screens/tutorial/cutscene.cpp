/*
 * Plays a story as a chain of episodes under a full-screen button. `begin` prepares the screen and
 * shows the first episode; a tap then goes through the button's action to the screen's update
 * hook, which calls `updateEpisode`. These calls share the Viewer kept in the screen's state,
 * whose two ids form a gate that a timer opens after an episode's fades. Running past the last
 * episode, or a script calling `complete`, closes the screen behind a curtain and then passes the
 * stored onComplete on. A raw script draws into the group itself and skips the episodes.
 */
#include "rules/tutorial/cutscene.h"

#include "base/constants.h"
#include "screens/animation/animation.h"
#include "ui/screen.h"

// "cutscene" {cutsceneObj, onComplete}: pictures on paper and a band of words, one episode a tap. The list
// gives sizes and places in shares of the picture area. A script or an episode's `action` is a function that
// gets the screen's group; there it finds `complete`, which ends the viewer, and may set `extraEpisodeDelay`.
namespace vastel {

using namespace effect;

namespace {

constexpr Key kScreen = "cutscene";
constexpr double kBandAlpha = 0.6;

// Scales the fades, the curtain and the wait between taps together: a fade takes 2000 * 0.5 =
// 1000, or 400 in a test build.
double speed() { return TEST_BUILD ? 0.2 : 0.5; }
double fadeTime() { return 2000 * speed(); }
double halfFade() { return fadeTime() / 2; }

struct Viewer {
  Value cutsceneObj, onComplete;
  // Once an episode is shown, episodeId is the number of the one to come. With episode 1 on screen
  // both are 2; the timer makes nextEpisodeId 3, and the tap that finds them unequal shows episode
  // 2.
  int episodeId = 1, nextEpisodeId = 1;  // equal while taps don't count
  // Pictures of the present episode that fade out when the next one starts; the others stay until
  // the screen closes.
  std::vector<Widget> removeOnUpdate;
};

// ---- Pictures

// The numbers of a picture that a record of the list names, as far as it does.
std::vector<engine::Move> movesOf(const Value& to, const Widget& picture) {
  // Places are shares of the picture area, while scales multiply the scale the picture has at this
  // moment: 1.2 on a picture scaled to 0.5 moves it to 0.6. Rotation and alpha are taken as they
  // stand.
  const struct {
    Key field;
    Property property;
    double unit;
  } rows[] = {{"x", Property::x, SWK},
              {"y", Property::y, SHK},
              {"xScale", Property::xScale, picture->xScale},
              {"yScale", Property::yScale, picture->yScale},
              {"rotation", Property::rotation, 1},
              {"alpha", Property::alpha, 1}};
  std::vector<engine::Move> moves;
  for (const auto& row : rows)
    if (to[row.field]) moves.push_back({row.property, to[row.field].number() * row.unit});
  return moves;
}

void startTransition(const Widget& picture, const Value& tween) {
  if (!tween) return;
  constexpr std::pair<std::string_view, Easing> kEasings[] = {
      {"inQuad", Easing::inQuad}, {"outQuad", Easing::outQuad}, {"inOutSine", Easing::inOutSine}};
  // A missing or unlisted easing name leaves the movement linear.
  Easing easing = Easing::linear;
  for (const auto& [name, known] : kEasings)
    if (tween["easing"].text() == name) easing = known;
  engine::transit(*picture.display(), movesOf(tween, picture),
                  {.time = tween["time"].number(500), .easing = easing});
}

Widget addPicture(Screen& screen, const Value& entry) {
  // An absent field yields an empty Number rather than 0, so a picture without `left` isn't placed
  // at 0.
  const auto share = [&](Key field, double whole) {
    return entry[field] ? Number(entry[field].number() * whole) : Number();
  };
  const Widget picture = obj::create({.parent = screen["cont"],
                                      .image = entry["image"],
                                      .width = entry["width"].number(1) * SWK,
                                      .height = share("height", SHK),
                                      .x = share("x", SWK),
                                      .y = share("y", SHK),
                                      .left = share("left", SWK),
                                      .right = share("right", SWK),
                                      .top = share("top", SHK),
                                      .bottom = share("bottom", SHK),
                                      .alpha = entry["alphaStart"].number(),
                                      .blendMode = entry["blendMode"]});
  // This is the alpha to arrive at; `alphaStart` above is where the picture begins.
  const double alpha = entry["alpha"].number(1);
  if (!entry["isInstantCreate"]) {
    // "default" waits one fadeTime, just as long as the old pictures take to fade out, so the new
    // one appears after they are gone.
    const double delay = entry["delay"] == Value("default") ? fadeTime() : entry["delay"].number();
    fade(picture, alpha, {.time = fadeTime(), .delay = delay, .onComplete = [picture, entry] {
                            startTransition(picture, entry["transition"]);
                          }});
    return picture;
  }
  // An instant picture has no fade to wait for, so its movement starts at once.
  picture->alpha = alpha;
  startTransition(picture, entry["transition"]);
  // The endless loop is read for instant pictures alone, and `transition` takes precedence, so the
  // two never drive the same properties together.
  if (const Value& loop = entry["transitionLoop"]; loop && !entry["transition"])
    engine::transit(*picture.display(), movesOf(loop, picture),
                    {.time = loop["time"].number(1000), .easing = Easing::thereAndBack, .iterations = 0});
  return picture;
}

// ---- Words

// What stands there fades first.
void replaceText(const Widget& text, const Value& words) {
  const auto set = [text, words] { text.setText(words ? words : Value("")); };
  // Fades still pending from the previous episode must not run on into the new words.
  engine::cancelTransitions(*text.display());
  if (text->alpha > 0)
    fade(text, 0, {.time = halfFade(), .onComplete = set});
  else
    set();
}

void underline(const Widget& band) {
  const Widget line = band["underbutton"];
  // Measures the words, so it has to run after replaceText has set them; showWords calls it when
  // their fade-in ends.
  line.scaling(band["actionText"].getWidth() + 0.025 * SWK, 0.0075 * SHK);
  engine::transit(*line.display(), {{Property::alpha, 1}},
                  {.time = 1500, .delay = 100, .easing = Easing::thereAndBack, .iterations = 0});
}

// The old words leave during the first halfFade, and the new ones wait at least that long, so the
// text changes while it can't be seen.
void showWords(const Widget& band, const Value& episode) {
  replaceText(band["mainText"], episode["text"]);
  replaceText(band["actionText"], episode["actionText"]);
  // The pulse repeats without end and would work against the fade below.
  engine::cancelTransitions(*band["underbutton"].display());
  fade(band["underbutton"], 0, {.time = halfFade()});
  // An episode without words leaves the dark ground as it is, ready for later ones.
  if (!episode["text"] && !episode["actionText"]) return;

  const Widget ground = band["background"];
  if (ground->alpha == 0) fade(ground, kBandAlpha, {.time = fadeTime(), .delay = fadeTime()});
  // The first words wait for the ground: with a fadeTime of 1000 it fades in from 1000 to 2000,
  // the text from 1000 to 1500 and the action text from 1500 to 2000. With the ground in place
  // they start at 500 and 1000. The 0.01 allows for an alpha that reads slightly under its goal.
  const double delay = ground->alpha < kBandAlpha - 0.01 ? fadeTime() : halfFade();
  if (episode["text"]) fade(band["mainText"], 1, {.time = halfFade(), .delay = delay});
  if (episode["actionText"])
    fade(band["actionText"], 1,
         {.time = halfFade(), .delay = halfFade() + delay, .onComplete = [band] { underline(band); }});
}

// ---- Episodes

// The curtain outlives the screen, which may have been closed from outside meanwhile.
void complete(const Widget& group) {
  const Value behindCurtain = callback([group](const Value&) {
    if (!group) return;
    // Taken before the close, because the Viewer belongs to the screen's state.
    const Value onComplete = screens().screen(kScreen)->state<Viewer>().onComplete;
    screens().close(kScreen);
    Cutscenes::complete(onComplete);
  });
  // If the curtain doesn't start, the ending runs directly, so the cutscene can't hang.
  if (!main::animation->run(
          Value::record({{"id", "event_curtain"}, {"time", 3000 * speed()}, {"action", behindCurtain}})))
    call(behindCurtain);
}

void updateEpisode(Screen& screen) {
  Viewer& viewer = screen.state<Viewer>();
  const Value episode = Cutscenes::getEpisode(viewer.cutsceneObj, viewer.episodeId);
  // Shuts the gate: taps do nothing until the timer below raises nextEpisodeId. After the last
  // episode no timer is set, so further taps can't start a second ending.
  viewer.episodeId = viewer.nextEpisodeId;
  if (!episode) return complete(screen.group);

  // The list is emptied before the loop below fills it with this episode's pictures.
  for (const Widget& old : std::exchange(viewer.removeOnUpdate, {})) {
    engine::cancelTransitions(*old.display());  // a pulse or a late fade would bring it back
    fadeAndRemove(old, fadeTime());
  }
  showWords(screen["foreground"], episode);
  for (const Value& entry : episode["imageList"].items()) {
    const Widget picture = addPicture(screen, entry);
    if (entry["isRemovable"]) viewer.removeOnUpdate.push_back(picture);
  }
  // Called before the delay is read, so that an action can still lengthen the wait for its own
  // episode.
  call(episode["action"], screen.group.asValue());
  // Two fadeTimes cover the old pictures going and "default" ones coming.
  after(screen.group, 2 * fadeTime() + screen("extraEpisodeDelay").number(),
        [&viewer] { viewer.nextEpisodeId = viewer.episodeId + 1; });
}

// On a wide screen the pictures lose some sky and ground in place of standing between black bars.
void fillWidth(const Screen& screen) {
  // Both axes get the same factor, so nothing is distorted: with SW at 1.2 * SWK the height grows
  // by 1.2 too and runs over the edges. The foreground is left out, and its words keep their size.
  for (const Key part : {Key("bgView"), Key("cont"), Key("mainView")})
    screen[part]->xScale = screen[part]->yScale = SW / SWK;
}

void createMainView(Screen& screen) {
  obj::create({.parent = screen["bgView"],
               .width = SWK,
               .height = SHK,
               .color = "white",
               .texture = "bg_paper",
               .simpleTexture = true});
  // Vignette and mask go into mainView, above the pictures, and multiply, so they darken what lies
  // below; the paper lies under it all in bgView.
  const Widget vignette = iris(screen["mainView"], 0.5, 1 - SW / SH, 0);
  vignette->blend = engine::Blend::multiply;
  vignette.setFilterValue("smoothness", 0.5);
  moveIris(vignette, 1, {.time = fadeTime(), .delay = 100 * speed()});
  obj::create({.parent = screen["mainView"],
               .image = "effect_mask3",
               .width = SWK,
               .height = SHK,
               .blendMode = "multiply"});
}

void begin(Screen& screen, const Parameters& request) {
  Viewer& viewer = screen.state<Viewer>();
  // Assigning a whole new Viewer also puts both ids back to 1 and empties the removal list.
  viewer = {.cutsceneObj = request["cutsceneObj"], .onComplete = request["onComplete"]};
  if (!viewer.cutsceneObj) return;
  // Looks the screen up when called, as a script may keep this and call it after the screen has
  // closed.
  screen.remember("complete", callback([](const Value&) {
                    if (const Screen* open = screens().screen(kScreen)) complete(open->group);
                  }));
  if (viewer.cutsceneObj["isRawScript"] && viewer.cutsceneObj["action"]) {
    // Without the foreground there is nothing to tap, so the script itself must call `complete`.
    screen["foreground"].remove();
    return void(call(viewer.cutsceneObj["action"], screen.group.asValue()));
  }
  createMainView(screen);
  fillWidth(screen);
  // Has to come before updateEpisode, which copies it into episodeId; left at 1, the first tap
  // would show episode 1 again.
  viewer.nextEpisodeId = 2;
  updateEpisode(screen);
}

const ScreenModule cutsceneModule("tutorial/cutscene", [] {
  // Places count from the middle of the screen: the ground is 0.19 high around 0.385, so it ends
  // at 0.48, just above the lower edge at 0.5.
  const double width = 0.9 * SWK, y = 0.385 * SHK;
  // The parts start at alpha 0 because showWords and replaceText tell from it whether something is
  // already shown. The last, nearly invisible pane covers the screen and takes taps anywhere.
  main::button->init({.id = "cutscene_action",
                      .obj = {{.id = "background",
                               .width = width,
                               .height = 0.19 * SHK,
                               .rectRadius = 0.012 * SHK,
                               .y = y,
                               .color = "black",
                               .alpha = 0,
                               .blendMode = "multiply"},
                              {.id = "mainText",
                               .text = "",
                               .width = 0.94 * width,
                               .y = y - 0.03 * SHK,
                               .color = "beige",
                               .alpha = 0,
                               .fontSize = 0.038 * SHK,
                               .align = "center",
                               .heightMax = 0.11 * SHK},
                              {.id = "actionText",
                               .text = "",
                               .y = y + 0.052 * SHK,
                               .color = "beige",
                               .alpha = 0,
                               .fontSize = 0.033 * SHK},
                              {.id = "underbutton",
                               .image = "divider_horizontal",
                               .width = 0.1 * SWK,
                               .y = y + 0.078 * SHK,
                               .color = "beige",
                               .alpha = 0,
                               .blendMode = "add"},
                              {.width = SW, .height = SH, .color = "black", .alpha = 0.01, .tap = true}},
                      .anchorChildren = Choice::no,
                      .action = [] { main::interface->update("cutscene"); }});
  // The order of the parts is their stacking: paper, pictures, vignette, words.
  screens().init({.id = "cutscene",
                  .layer = "ui_top",
                  .width = 1.5 * SW,
                  .block = true,
                  .stopsTime = true,
                  .stays = true,
                  .obj = {{.id = "bgView", .group = true},
                          {.id = "cont", .container = true, .width = SWK, .height = SHK},
                          {.id = "mainView", .group = true},
                          {.id = "foreground", .button = "cutscene_action"}},
                  .takes = {"cutsceneObj", "onComplete"},
                  .update =
                      [](Screen& screen) {
                        // A tap during the fades finds equal ids and is dropped, not saved for
                        // later.
                        const Viewer& viewer = screen.state<Viewer>();
                        if (viewer.episodeId != viewer.nextEpisodeId) updateEpisode(screen);
                      },
                  .updateAfterOpen = begin,
                  .updateAfterClose = forgetScreen});
});

}  // namespace

}  // namespace vastel
