#pragma once

#include <string>
#include <string_view>

#include "base/value.h"

// What the game and the master server say to each other. A request is a form with one ciphered field, a reply
// the envelope {result, data}, plain or ciphered.
namespace vastel::protocol {

// The paths. One that ends in a slash goes on with further segments.
constexpr std::string_view kSettings = "/settings/2.0/client", kTime = "/time", kSave = "/save_2.0",
                           kLoad = "/load_2.0", kName = "/name_2.0", kPromocode = "/promocode",
                           kAccess = "/security/retrive/", kMailList = "/post/list/",
                           kMailTake = "/post/get/", kResources = "/public/resources/",
                           kValidate = "/purchases/validate", kValidateTest = "/purchases/test/validate",
                           kValidateHuawei = "/purchases/validate_huawei",
                           kValidateHuaweiTest = "/purchases/test/validate_huawei", kSearchId = "/search/id/",
                           kSearchAccount = "/search/account/", kSearchDevice = "/search/device/",
                           kSearchName = "/search/name/";

constexpr int kSlots = 3;
constexpr size_t kAccessKeyLength = 32;
// The field of a whole cloud save that holds a slot.
inline std::string slotField(int slot) { return "data" + std::to_string(slot); }

// The body that carries a record, and the record of a body: nothing when it doesn't decrypt to one.
std::string writeRequest(const Value& record, std::string_view key);
std::string cipherRequest(std::string_view json, std::string_view key);  // from the record's text
Value readRequest(std::string_view body, std::string_view key);
// Whether a body of which so much has come may be such a request: a stranger's hardly ever is.
constexpr size_t kBeginning = 5 + 24;
bool isBeginning(std::string_view body, std::string_view key);

// The ciphered form of a reply's JSON text, and the envelope of a reply in either form. Only one of which
// something is written again keeps its names: see fromForeignJson.
std::string cipherReply(std::string_view json, std::string_view key);
Value readReply(std::string_view body, std::string_view key, bool keepsNames = false);

}  // namespace vastel::protocol
