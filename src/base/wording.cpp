/*
 * Builds the texts around names and numbers from the language's strings, falling back to the plain
 * number without a `decimalMark`.
 */
#include "base/wording.h"

#include "base/registry.h"
#include "base/text.h"

namespace vastel {

std::string caption(std::string_view name, std::string_view value) {
  std::string text = std::string(name) + tr("colon");
  // A heading drops the colon's trailing space.
  if (value.empty() && text.ends_with(' ')) text.pop_back();
  return text.append(value);
}

std::string figure(double number) {
  const Value& mark = strings["decimalMark"];
  const std::string plain = Value(number).str();
  return mark ? replaceAll(plain, ".", mark.text()) : plain;
}

}  // namespace vastel
