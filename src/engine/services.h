#pragma once

#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

// Services of a platform's stores: purchases, adverts, sign-in, notifications, trackers. A desktop has none
// of them; each has a stand-in that answers like the real one, after a delay and also with a refusal.
namespace engine {

using Fields = std::vector<std::pair<std::string, std::string>>;

struct Product {
  std::string id, title, price;  // the price as the store shows it
  double amount = 0;
  std::string currency;
};
struct Purchase {
  enum class State { bought, cancelled, failed, restored } state = State::failed;
  std::string productId, receipt, signature, reason;
};
class Store {
 public:
  virtual ~Store() = default;
  virtual bool isAvailable() const = 0;
  virtual void loadProducts(std::vector<std::string> ids, std::function<void(std::vector<Product>)> done) = 0;
  virtual void buy(const std::string& productId, std::function<void(const Purchase&)> done) = 0;
  virtual void consume(const Purchase& purchase) = 0;
  virtual void restore(std::function<void(std::vector<Purchase>)> done) = 0;
};

class Adverts {
 public:
  enum class End { watched, skipped, failed };
  virtual ~Adverts() = default;
  virtual void start(std::function<void(bool)> done) = 0;
  virtual void load(std::function<void(bool)> done) = 0;
  virtual bool isLoaded() const = 0;
  virtual void show(std::function<void(End)> done) = 0;
};

struct Account {
  bool isSignedIn = false;
  std::string id, name, token;
};
class SignIn {
 public:
  virtual ~SignIn() = default;
  virtual bool isAvailable() const = 0;
  virtual void signIn(bool isSilent, std::function<void(const Account&)> done) = 0;
  virtual void signOut() = 0;
};

class Notifications {
 public:
  virtual ~Notifications() = default;
  virtual int plan(double seconds, const std::string& text) = 0;  // answers its number
  virtual void cancel(int number) = 0;
  virtual void cancelAll() = 0;
};

class Tracker {
 public:
  virtual ~Tracker() = default;
  virtual void start() = 0;
  virtual void event(const std::string& name, const Fields& fields) = 0;
};

// The services of this run; never empty.
struct Services {
  std::unique_ptr<Store> store;
  std::unique_ptr<Adverts> adverts;
  std::unique_ptr<SignIn> signIn;
  std::unique_ptr<Notifications> notifications;
  std::unique_ptr<Tracker> tracker;
};
Services& services();
// The desktop's: nothing to buy or watch, nobody to sign in; events go to the log.
Services desktopServices();

// Stand-ins for tests and test builds, all on the program's clock.
struct FakeOptions {
  std::vector<Product> products;
  double delay = 500;
  bool isRefusing = false;
  Account account{true, "test", "Tester", "token"};
};
Services fakeServices(FakeOptions options = {});

}  // namespace engine
