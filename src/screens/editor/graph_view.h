#pragma once

#include "screens/editor/kit.h"

// The drawing that both graphs of an event show: boxes that tell where they lead when they are tapped, on
// paper that is dragged and zoomed. The secondary mouse button clears the arrows, the middle one hides the
// rest.
namespace vastel::editor::graph {

enum class Mark : uint8_t { lost, received, change, battle, condition, picture, ending, noText };
WidgetDescriptor markOf(Mark mark, double size);

// In what the two graphs differ.
struct Style {
  Key screenId;
  std::string episodeBoxId, choiceBoxId;
  std::string heading = {};  // before the number of a page
  double choiceSpacing = 0;
  std::vector<std::pair<Mark, std::string>> legend;
  std::vector<Mark> (*marksOfEpisode)(const Value& episode) = nullptr;
  std::vector<Mark> (*marksOfChoice)(const Value& choice) = nullptr;
  // Double taps.
  void (*openEpisode)(const Value& episode) = nullptr;
  void (*openChoice)(const Value& choice) = nullptr;
  // Without these the boxes have no button to remove them. A free answer has no page.
  void (*removeEpisode)(const Value& episode) = nullptr;
  void (*removeChoice)(const Value& choice, const Value& episode) = nullptr;
};

// A screen with the paper, the legend and the given controls over it. Set its `update`.
ScreenDefinition graphScreen(const Style& style, const WidgetList& controls);
// Draws an event from scratch, and leaves the view where it is.
void draw(Screen& screen, const Value& event);
void showFirstView(Screen& screen);

}  // namespace vastel::editor::graph
