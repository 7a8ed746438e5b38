#pragma once

#include <string>
#include <string_view>

// Fixed numbers and names that every room may use, and the flags that say what kind of build this run is.
namespace vastel {

constexpr int CURRENT_VERSION = 797;

// Build flags: values set once at the start, so that one program can run as any platform against fakes. These
// are those of the desktop game.
inline bool GOOGLE_PC = true;  // frame-time scaling, keyboard and mouse, no adverts
inline bool HUAWEI = false;
inline bool RUSTORE = false;
inline bool WINDOWS = false;
inline bool IOS = false;
inline bool ANDROID = false;
extern std::string PLATFORM;  // what servers are told
inline bool TEST_BUILD = false;
inline bool IS_SERVER_TEST = false;       // the test set of server addresses
inline bool IS_SERVER_SEND_SAVE = false;  // lets a test build upload cloud saves
inline bool IS_TEST_TRANSACTION = false;  // purchases are checked as test purchases
inline bool IS_YOOKASSA_TEST = false;     // always the payment by card
inline bool IS_PRINT = false;             // developer's log lines

// Works out the flags that follow from the store flags and from the device's platform and environment; for
// builds other than the desktop game.
void setPlatform(std::string_view platform, std::string_view environment);

// Sets a flag by its name, as the command line does; false for an unknown name.
bool setFlag(std::string_view name, std::string_view value);

// Biomes by number: the digits of the world's raster, and what a town lies in.
constexpr int WASTELAND = 0;
constexpr int MOUNTAIN = 1;
constexpr int ROAD = 2;
constexpr int COAST = 3;
constexpr int WATER = 4;
constexpr int SWAMP = 5;
constexpr int FOREST = 6;
constexpr int RAD_WASTELAND = 7;
constexpr int RAD_SWAMP = 8;
constexpr int RAD_FOREST = 9;
constexpr int BIOME_CITY = 10;

// Kinds of places, the field `areaType` of their records.
constexpr int CITY = 1;
constexpr int MINILOC = 2;  // a building site inside a town
constexpr int LOCATION = 3;
constexpr int CAMP = 4;
constexpr int MARKER = 5;
constexpr int ZONE = 6;

// The digits of codes, from 0 to 63.
constexpr std::string_view CHAR_LIST = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ-,";
// The position of a digit in CHAR_LIST, counted from 1; 0 for any other character.
constexpr int charPosition(char digit) { return static_cast<int>(CHAR_LIST.find(digit) + 1); }

}  // namespace vastel
