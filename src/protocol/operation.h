#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <tuple>
#include <vector>

// What all messages between a game and the game server have in common. A message is a plain struct; its
// `params` names its members in the order in which they travel, and their types say how:
//   int, uint8_t, float, std::string, Timestamp   one value
//   std::vector                                   a count and the elements
//   a struct with `params` of its own             a record
//   std::optional                                 may be left out; a mask before the first param tells
namespace vastel::protocol {

enum class NetCodes : uint8_t;
enum OperationType : uint8_t { OPERATION_REQUEST, OPERATION_RESPONSE, OPERATION_EVENT };

struct Timestamp {
  int64_t milliseconds = 0;
};

template <NetCodes Code>
struct QalNetworkResponse {
  static constexpr OperationType kType = OPERATION_RESPONSE;
  static constexpr NetCodes kCode = Code;
  uint8_t identifier = 0;  // that of the request
  std::optional<uint8_t> errorCode = {};
  bool HasError() const { return errorCode.has_value(); }
  static auto baseParams(auto& m) { return std::tie(m.identifier, m.errorCode); }
  static auto params(auto&) { return std::tie(); }
};

// A request is known by the response that answers it.
template <class Answer>
struct QalNetworkRequest {
  using Response = Answer;
  static constexpr OperationType kType = OPERATION_REQUEST;
  static constexpr NetCodes kCode = Answer::kCode;
  uint8_t identifier = 0;  // given when it is sent
  static auto baseParams(auto& m) { return std::tie(m.identifier); }
};

template <NetCodes Code>
struct QalNetworkEvent {
  static constexpr OperationType kType = OPERATION_EVENT;
  static constexpr NetCodes kCode = Code;
  std::optional<int> errorCode = {};
  static auto baseParams(auto& m) { return std::tie(m.errorCode); }
};

}  // namespace vastel::protocol
