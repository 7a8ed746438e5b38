#include "rules/items/amount.h"

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/items/itemlist.h"

namespace vastel {

std::string getAmountText(Key idOrTag, double count, double shortFrom) {
  if (checkTag(main::itemlist->getTagItemObj(idOrTag), "fuel_tag")) {
    constexpr double kLitre = 1000, kWhole = 10;  // from here on nobody counts the drops
    const double litres = count / kLitre, step = litres < kWhole ? 100 : 1;
    return Value(math2::round(litres * step) / step).str() + tr("ltr");
  }
  return count < shortFrom ? Value(count).str() : converter::getQuantityK(count);
}

}  // namespace vastel
