#include "rules/items/amount.h"

#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/items/itemlist.h"

namespace vastel {

static bool isFuel(Key idOrTag) { return checkTag(main::itemlist->getTagItemObj(idOrTag), "fuel_tag"); }

std::string getAmountText(Key idOrTag, double count, double shortFrom) {
  if (isFuel(idOrTag)) {
    constexpr double kLitre = 1000, kWhole = 10;  // from here on nobody counts the drops
    const double litres = count / kLitre, step = litres < kWhole ? 100 : 1;
    return figure(math2::round(litres * step) / step) + tr("ltr");
  }
  return count < shortFrom ? Value(count).str() : converter::getQuantityK(count);
}

std::string getTimesText(Key idOrTag, double count) {
  return (isFuel(idOrTag) ? " " : " x") + getAmountText(idOrTag, count, HUGE_VAL);
}

std::string getCountedName(Key idOrTag, double count) {
  return main::itemlist->getTagName(idOrTag) + getTimesText(idOrTag, count);
}

}  // namespace vastel
