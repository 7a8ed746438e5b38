#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "engine/adverts.h"

// Services of a platform: purchases, card payments, adverts, sign-in, notifications, trackers. A desktop has
// none of them; each has a stand-in that answers like the real one, after a delay and also with a refusal.
// Answers come on the program's clock, never at once; a service may also never answer.
namespace engine {

using Fields = std::vector<std::pair<std::string, std::string>>;

struct Product {
  std::string id, title, price;  // the price as the store shows it
  double amount = 0;
  std::string currency, details;  // details as the store sent them
  bool isConsumable = true;
};
struct Purchase {
  enum class State { purchased, restored, finished, cancelled, failed } state = State::failed;
  std::string productId, id;                // of what was bought, and of this purchase
  std::string receipt, signature;           // for the server that checks it
  std::string originalId, originalReceipt;  // of the payment, where a restored purchase gets new ones
};
// Reports every step of a purchase to one listener. What was paid and not finished, for instance because the
// program was killed in between, is reported again by restore().
class Store {
 public:
  virtual ~Store() = default;
  virtual bool isAvailable() const = 0;
  virtual void start(std::function<void(const Purchase&)> listener) = 0;
  virtual void askAvailability(std::function<void(bool isServed)>) {}  // for this player
  virtual void loadProducts(std::vector<std::string> ids, std::function<void(std::vector<Product>)> done) = 0;
  virtual void buy(const std::string& productId) = 0;
  virtual void finish(const Purchase& purchase) = 0;   // reported as finished
  virtual void consume(const Purchase& purchase) = 0;  // no longer owned: it can be bought again
  virtual void restore() = 0;                          // not finished: purchased; owned: restored
};

struct CardPayment {
  std::string currency, amount, title, description, email;
};
struct Merchant {
  std::string apiKey, shopId, sdkKey, clientId, customerId;
};
class Cards {
 public:
  virtual ~Cards() = default;
  virtual bool isAvailable() const = 0;
  virtual void start(const Merchant&) {}
  // Calls with the provider's record of the payment as JSON; with nothing when it was not paid.
  virtual void pay(const CardPayment& payment, std::function<void(const std::string& record)> done) = 0;
};

struct Account {
  bool isSignedIn = false;
  std::string id, name, token;
};
class SignIn {
 public:
  virtual ~SignIn() = default;
  virtual bool isAvailable() const = 0;
  virtual void start(std::function<void()> ready) = 0;
  virtual void signIn(bool isSilent, std::function<void(const Account&)> done) = 0;
  virtual void signOut() = 0;
};

class Notifications {
 public:
  virtual ~Notifications() = default;
  virtual bool isAvailable() const = 0;
  virtual void registerForPush() {}  // through the platform's cloud messaging
  // Answers its number. The game gets the custom fields back when the player taps it.
  virtual int plan(double seconds, const std::string& text, const Fields& custom = {}) = 0;
  virtual void cancel(int number) = 0;
  virtual void cancelAll() = 0;
};

// Where events of the named services (analytics, attribution, …) go. Nothing leaves this machine.
class Tracker {
 public:
  virtual ~Tracker() = default;
  virtual void event(const std::string& service, const std::string& name, const Fields& fields) = 0;
  virtual std::string instanceId(const std::string& service) const = 0;  // empty when it has none
  virtual void start(const std::string& /*service*/, const Fields& /*settings*/) {}
  virtual void flush(const std::string& /*service*/) {}  // sends what it has gathered
  // The listener is told by which link the game was installed, when that is found out.
  virtual void listenForInstall(std::function<void(const std::string& link)>) {}
  virtual std::string launchLink() const { return {}; }
  // Whether the player lets himself be tracked: "notDetermined", "restricted", "denied" or "authorized".
  virtual std::string permission() const { return "denied"; }
  virtual void askPermission(std::function<void(const std::string& permission)>) {}
  virtual std::string advertisingId() const { return {}; }  // empty when the device has or tells none
};

// The services of this run; never empty.
struct Services {
  std::unique_ptr<Store> store;
  std::unique_ptr<Cards> cards;
  std::unique_ptr<Adverts> adverts;
  std::unique_ptr<SignIn> signIn;
  std::unique_ptr<Notifications> notifications;
  std::unique_ptr<Tracker> tracker;
};
Services& services();
// The desktop's: nothing to buy or watch, nobody to sign in; events go to the log.
Services desktopServices();

// How the stand-ins behave: one answer for all of them.
struct FakeOptions {
  enum class Answer {
    yes,
    cancel,  // the player closes the purchase, the advert or the sign-in
    fail,
    never,
    twice  // purchases are reported twice
  } answer = Answer::yes;
  std::vector<Product> products;
  double delay = 500;
  Account account{true, "test", "Tester", "token"};
  std::string link;                 // the one that has started the game
  std::string purchases;            // a documents file in which purchases outlive the program
  std::string receiptKey = "test";  // a receipt is JSON, a line end and its HMAC-SHA512 under this key
  // Apple forgets a consumable when it is finished, and renames what it restores. Huawei knows no finishing,
  // and its receipt, like the record of a card payment, is one JSON text with the HMAC as its `token`.
  enum class Dialect { google, apple, huawei } dialect = Dialect::google;
};
Services fakeServices(FakeOptions options = {});
std::unique_ptr<Store> fakeStore(const FakeOptions& options);
std::unique_ptr<Cards> fakeCards(const FakeOptions& options);

// What the stand-ins were told since fakeServices() made them.
struct ServiceRecord {
  struct Notification {
    int number;
    int64_t time;  // in seconds since 1970
    std::string text;
    Fields custom;
  };
  struct Event {
    std::string service, name;
    Fields fields;
  };
  std::vector<Notification> notifications;
  std::vector<Event> events;
  std::map<std::string, Fields> settings;  // of the services that were started
  std::vector<std::string> flushed;
  std::vector<CardPayment> cardPayments;
  bool isPushRegistered = false;
};
ServiceRecord& serviceRecord();

}  // namespace engine
