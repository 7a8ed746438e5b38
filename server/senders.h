#pragma once

#include <functional>
#include <map>
#include <string>

namespace vastel::local {

// How often one sender may do what costs others something. A sender is the address that he comes from, or
// "player 5" for what counts for a player wherever he is; the game that carries its server inside has none
// ("") and no limits.
class Senders {
 public:
  explicit Senders(std::function<double()> clock) : clock_(std::move(clock)) {}

  enum class Deed { line, call, gift, name, account, code, pin };
  // Seconds until he may do that again; 0 when he may now, and then it counts. Of several friends behind one
  // address each may do as much as anybody.
  double getWait(const std::string& sender, Deed deed, int friends = 1);

  // A wrong secret costs a wait that doubles each time. Meanwhile he isn't heard, whatever he says.
  bool mayTry(const std::string& sender);
  void noteTry(const std::string& sender, bool isGood);

 private:
  struct Tries {
    int wrong = 0;
    double next = 0;  // milliseconds
  };
  std::function<double()> clock_;                          // milliseconds
  std::map<std::pair<std::string, Deed>, double> paidAt_;  // when he has waited for all that he did
  std::map<std::string, Tries> tries_;
};

}  // namespace vastel::local
