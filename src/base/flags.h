#pragma once

#include <string>
#include <string_view>

// What kind of build this run is. Set once at the start, so one program can run as any platform.
namespace vastel {

constexpr int CURRENT_VERSION = 797;

inline bool HUAWEI = false;  // the stores' builds
inline bool RUSTORE = false;
inline bool GOOGLE_PC = true;  // a PC: keys and wheel, no adverts, no notifications
inline bool WINDOWS = false;
inline bool ANDROID = false, IOS = false;
inline std::string PLATFORM = "android";  // what servers are told

inline bool TEST_BUILD = false;           // developers' screens, content editors and overrides
inline bool IS_PRINT = false;             // lets log lines through; the setting `printDebug` turns it on too
inline bool IS_SERVER_TEST = false;       // the test set of server addresses
inline bool IS_SERVER_SEND_SAVE = false;  // a test build may upload cloud saves
inline bool IS_TEST_TRANSACTION = false;
inline bool IS_YOOKASSA_TEST = false;

// Sets a flag by its name, as the command line does; false for an unknown name.
bool setFlag(std::string_view name, std::string_view value);

}  // namespace vastel
