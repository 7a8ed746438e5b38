/*
 * Words an amount for the player, in litres for what carries the fuel tag and as a whole or
 * shortened number for the rest, and puts the times sign and the name round that one text.
 */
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
    // The more there is, the fewer drops are counted; but the last ones never read as none.
    const double litres = count / 1000, step = count < 10 ? 1000 : litres < 10 ? 100 : litres < 100 ? 10 : 1;
    // 5 drops keep three places and read as 0.005, while 12340 are 12.34 litres, whose step of 10
    // leaves 12.3.
    return figure(math2::round(litres * step) / step) + tr("ltr");
  }
  return count < shortFrom ? Value(count).str() : converter::getQuantityK(count);
}

std::string getTimesSign(Key idOrTag) { return isFuel(idOrTag) ? "" : "x"; }
std::string getTimesText(Key idOrTag, double count) {
  // No finite count reaches HUGE_VAL, so numbers aren't shortened here.
  return " " + getTimesSign(idOrTag) + getAmountText(idOrTag, count, HUGE_VAL);
}

std::string getCountedName(Key idOrTag, double count) {
  return main::itemlist->getTagName(idOrTag) + getTimesText(idOrTag, count);
}

}  // namespace vastel
