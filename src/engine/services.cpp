/*
 * Supplies two sets of platform services: a desktop's, which sells nothing, signs nobody in and
 * logs its events, and an acted one, which plays out the answer chosen in FakeOptions. Callbacks
 * pass through answerAfter(), which hands them to the program's clock. What the acted cards,
 * notifications and tracker are told lands in the one serviceRecord(), which fakeServices()
 * empties before it builds a set. The acted store keeps purchases as lines of text and signs them
 * anew whenever it reads them, so buying, finishing and restoring share nothing but those lines.
 */
#include "engine/services.h"

#include <algorithm>
#include <sstream>

#include "engine/codec.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/time.h"

namespace engine {
namespace {

// Two packs, because the callback's signature and the arguments may differ in type: a callback
// that takes `const Purchase&` is handed a plain Purchase, and a single pack could not be deduced
// as both.
template <class... Values, class... Given>
void answerAfter(double delay, const std::function<void(Values...)>& done, Given... given) {
  // The clock gets copies of the callback and its values and no pointer to the service, so an
  // answer under way outlives the service and still goes to the listener that was set when it was
  // asked for. An empty callback is dropped, for instance when buy() comes before start().
  if (done) after(delay, [done, given...] { done(given...); });
}

class NoStore : public Store {
 public:
  bool isAvailable() const override { return false; }
  void start(std::function<void(const Purchase&)> listener) override { listener_ = std::move(listener); }
  void loadProducts(std::vector<std::string>, std::function<void(std::vector<Product>)> done) override {
    answerAfter(0, done, std::vector<Product>{});
  }
  void buy(const std::string& id) override {
    answerAfter(0, listener_, Purchase{Purchase::State::failed, id});
  }
  void finish(const Purchase&) override {}
  void consume(const Purchase&) override {}
  void restore() override {}

 private:
  std::function<void(const Purchase&)> listener_;
};

class NoCards : public Cards {
 public:
  bool isAvailable() const override { return false; }
  void pay(const CardPayment&, std::function<void(const std::string&)> done) override {
    answerAfter(0, done, std::string());
  }
};

class NoSignIn : public SignIn {
 public:
  bool isAvailable() const override { return false; }
  // The callback is dropped, so nothing that waits for `ready` goes on here.
  void start(std::function<void()>) override {}
  void signIn(bool, std::function<void(const Account&)> done) override { answerAfter(0, done, Account{}); }
  void signOut() override {}
};

class NoNotifications : public Notifications {
 public:
  bool isAvailable() const override { return false; }
  // Zero means that nothing was planned; the acted service below numbers from 1.
  int plan(double, const std::string&, const Fields&) override { return 0; }
  void cancel(int) override {}
  void cancelAll() override {}
};

class LogTracker : public Tracker {
 public:
  // Writes one line per event: service "shop", name "buy" and a field item=sword become "shop: buy
  // item=sword".
  void event(const std::string& service, const std::string& name, const Fields& fields) override {
    std::string line = service + ": " + name;
    for (const auto& [key, value] : fields) line += ' ' + key + '=' + value;
    log(line);
  }
  std::string instanceId(const std::string&) const override { return {}; }
};

using Answer = FakeOptions::Answer;
using Dialect = FakeOptions::Dialect;

// Twelve bytes are a multiple of three, so base64 makes 16 characters without padding. The id has
// to be free of blanks and quotes, as it goes unescaped into the stored lines and the JSON
// receipts.
std::string freshId() { return toBase64(secureRandom(12), true); }

// Keeps its purchases as lines "state product purchase", in memory or in a file.
class FakeStore : public Store {
 public:
  explicit FakeStore(FakeOptions options) : options_(std::move(options)) {}
  bool isAvailable() const override { return true; }
  void start(std::function<void(const Purchase&)> listener) override { listener_ = std::move(listener); }
  // Only `fail` says no; `cancel` still counts as available, since the player cancels later, in
  // the purchase itself.
  void askAvailability(std::function<void(bool)> done) override {
    if (options_.answer != Answer::never) answerAfter(options_.delay, done, options_.answer != Answer::fail);
  }

  void loadProducts(std::vector<std::string> ids, std::function<void(std::vector<Product>)> done) override {
    std::vector<Product> found;
    // The result follows the order of the options, not that of the ids asked for, and ids without
    // a product are left out silently.
    for (const Product& product : options_.products)
      if (std::find(ids.begin(), ids.end(), product.id) != ids.end()) found.push_back(product);
    if (options_.answer == Answer::fail) found.clear();
    if (options_.answer != Answer::never) answerAfter(options_.delay, done, found);
  }

  // A refused purchase is reported without an id and leaves no line behind, so finish() and
  // restore() know nothing of it.
  void buy(const std::string& productId) override {
    switch (options_.answer) {
      case Answer::never:
        return;
      case Answer::cancel:
        return report({Purchase::State::cancelled, productId});
      case Answer::fail:
        return report({Purchase::State::failed, productId});
      case Answer::yes:
      case Answer::twice:
        break;
    }
    const Purchase purchase = sign(Purchase::State::purchased, productId, freshId());
    std::vector<Purchase> owned = read();
    owned.push_back(purchase);
    // Stored before the delayed report: if the program ends in between and a file is in use,
    // restore() finds the purchase in its paid state.
    write(owned);
    report(purchase);
    // Both reports carry the same id while one line is stored, so the listener has to tell a
    // repeat by the id.
    if (options_.answer == Answer::twice) report(purchase);
  }

  // Works by dialect: huawei ignores it, apple deletes a consumable without a report, and
  // otherwise the stored line turns to finished and is reported once. A second call for the same
  // id finds it finished and reports nothing.
  void finish(const Purchase& purchase) override {
    if (options_.dialect == Dialect::huawei) return;
    if (options_.dialect == Dialect::apple && isConsumable(purchase.productId)) return consume(purchase);
    std::vector<Purchase> owned = read();
    for (Purchase& one : owned)
      if (one.id == purchase.id && one.state != Purchase::State::finished) {
        one.state = Purchase::State::finished;
        report(one);
      }
    write(owned);
  }

  // Drops the stored line with this id and tells the listener nothing; an unknown id changes
  // nothing.
  void consume(const Purchase& purchase) override {
    std::vector<Purchase> owned = read();
    std::erase_if(owned, [&](const Purchase& one) { return one.id == purchase.id; });
    write(owned);
  }

  // Reports what is stored whatever the chosen answer is, even `never`. A finished purchase goes
  // out as restored, but only in the copy: its line stays finished, so the next restore() reports
  // it again.
  void restore() override {
    for (Purchase one : read()) {
      if (one.state == Purchase::State::finished) one.state = Purchase::State::restored;
      report(one.state == Purchase::State::restored && options_.dialect == Dialect::apple ? renamed(one)
                                                                                          : one);
    }
  }

 private:
  // Searches for a product that is marked as not consumable, so an id missing from the options
  // counts as consumable, like the default in Product.
  bool isConsumable(const std::string& productId) const {
    return std::none_of(options_.products.begin(), options_.products.end(),
                        [&](const Product& one) { return one.id == productId && !one.isConsumable; });
  }
  // Makes a new id at each call and leaves receipt and signature empty; the payment can be traced
  // through originalId and originalReceipt. As the new id is not stored, finish() with a renamed
  // purchase matches no line.
  static Purchase renamed(const Purchase& paid) {
    return {paid.state, paid.productId, freshId(), "", "", paid.id, paid.receipt};
  }
  void report(const Purchase& purchase) const { answerAfter(options_.delay, listener_, purchase); }

  // The same id, product and key give the same receipt, which is why the stored lines need not
  // hold it. Ids go into the JSON as they are, so a product id must contain no quotes or
  // backslashes.
  Purchase sign(Purchase::State state, const std::string& productId, const std::string& id) const {
    if (options_.dialect == Dialect::huawei) {
      const std::string token = hmacSha512(id + ' ' + productId, options_.receiptKey);
      return {
          state, productId, id,
          R"({"payOrderId":")" + id + R"(","productId":")" + productId + R"(","token":")" + token + R"("})",
          token};
    }
    const std::string facts = R"({"orderId":")" + id + R"(","productId":")" + productId + R"("})";
    // The HMAC covers the JSON text byte for byte, without the line end that follows it; a checker
    // has to split at that line end and must not format the JSON again.
    const std::string signature = hmacSha512(facts, options_.receiptKey);
    return {state, productId, id, facts + '\n' + signature, signature};
  }

  // A file that can't be read counts as empty, and reading stops at the first entry that does not
  // parse. The parts are split at blanks, so a product id with a space would upset the entries
  // after it.
  std::vector<Purchase> read() const {
    std::istringstream lines(options_.purchases.empty() ? lines_ : readFile(options_.purchases).value_or(""));
    std::vector<Purchase> owned;
    int state;
    for (std::string product, id; lines >> state >> product >> id;)
      owned.push_back(sign(Purchase::State(state), product, id));
    return owned;
  }
  void write(const std::vector<Purchase>& owned) {
    lines_.clear();
    // The state is written as its number in the enum: a paid "coins" becomes "0 coins <id>", and
    // "2 coins <id>" once finished. Reordering Purchase::State would change the meaning of files
    // already written.
    for (const Purchase& one : owned)
      lines_ += std::to_string(int(one.state)) + ' ' + one.productId + ' ' + one.id + '\n';
    if (!options_.purchases.empty()) writeFile(options_.purchases, lines_);
  }

  FakeOptions options_;
  std::function<void(const Purchase&)> listener_;
  // The storage itself when no file is named; otherwise just the text last written, as read() then
  // goes to the file.
  std::string lines_;
};

class FakeCards : public Cards {
 public:
  explicit FakeCards(FakeOptions options) : options_(std::move(options)) {}
  bool isAvailable() const override { return true; }
  // The payment is recorded before the answer is chosen, so refused and unanswered ones are in the
  // record too.
  void pay(const CardPayment& payment, std::function<void(const std::string&)> done) override {
    serviceRecord().cardPayments.push_back(payment);
    const std::string id = freshId();
    // Signs id, amount and currency joined by single spaces, for instance "<id> 5.00 EUR"; whoever
    // checks the record must join them in the same order.
    const std::string token =
        hmacSha512(id + ' ' + payment.amount + ' ' + payment.currency, options_.receiptKey);
    const std::string record = R"({"id":")" + id + R"(","amount":{"value":")" + payment.amount +
                               R"(","currency":")" + payment.currency + R"("},"token":")" + token + R"("})";
    const bool isPaid = options_.answer == Answer::yes || options_.answer == Answer::twice;
    if (options_.answer != Answer::never) answerAfter(options_.delay, done, isPaid ? record : std::string());
    if (options_.answer == Answer::twice) answerAfter(options_.delay, done, record);
  }

 private:
  FakeOptions options_;
};

class FakeSignIn : public SignIn {
 public:
  explicit FakeSignIn(const FakeOptions& options)
      : answer_(options.answer), delay_(options.delay), account_(options.account) {}
  bool isAvailable() const override { return true; }
  void start(std::function<void()> ready) override {
    if (answer_ != Answer::never) answerAfter(delay_, ready);
  }
  // `cancel` and `fail` look the same to the caller: an empty account that is not signed in.
  void signIn(bool, std::function<void(const Account&)> done) override {
    const bool isGood = answer_ == Answer::yes || answer_ == Answer::twice;
    if (answer_ != Answer::never) answerAfter(delay_, done, isGood ? account_ : Account{});
  }
  void signOut() override {}

 private:
  Answer answer_;
  double delay_;
  Account account_;
};

class FakeNotifications : public Notifications {
 public:
  bool isAvailable() const override { return true; }
  void registerForPush() override { serviceRecord().isPushRegistered = true; }
  int plan(double seconds, const std::string& text, const Fields& custom) override {
    // Fractions of a second are cut off: 90.7 seconds from now is planned for 90.
    serviceRecord().notifications.push_back({++last_, epochSeconds() + int64_t(seconds), text, custom});
    return last_;
  }
  void cancel(int number) override {
    std::erase_if(serviceRecord().notifications, [number](const auto& one) { return one.number == number; });
  }
  void cancelAll() override { serviceRecord().notifications.clear(); }

 private:
  // Goes on counting after cancel() and cancelAll(), so an old number can't hit a newer
  // notification.
  int last_ = 0;
};

class FakeTracker : public Tracker {
 public:
  explicit FakeTracker(FakeOptions options) : options_(std::move(options)) {}
  void start(const std::string& service, const Fields& settings) override {
    serviceRecord().settings[service] = settings;
  }
  void flush(const std::string& service) override { serviceRecord().flushed.push_back(service); }
  void listenForInstall(std::function<void(const std::string&)> onLink) override {
    // Without a link the listener is not called, not even with an empty text.
    if (!options_.link.empty()) answerAfter(options_.delay, onLink, options_.link);
  }
  std::string launchLink() const override { return options_.link; }
  std::string permission() const override { return "notDetermined"; }
  void askPermission(std::function<void(const std::string&)> done) override {
    if (options_.answer != Answer::never)
      answerAfter(options_.delay, done,
                  std::string(options_.answer == Answer::yes ? "authorized" : "denied"));
  }
  void event(const std::string& service, const std::string& name, const Fields& fields) override {
    serviceRecord().events.push_back({service, name, fields});
  }
  std::string instanceId(const std::string& service) const override { return service + "-test"; }
  std::string advertisingId() const override { return "advertising-test"; }

 private:
  FakeOptions options_;
};

}  // namespace

// Starts as the desktop's set, made at the first call. The reference lets a program assign another
// set; that destroys the old services, so don't keep pointers to single ones across it.
Services& services() {
  static Services services = desktopServices();
  return services;
}

Services desktopServices() {
  return {std::make_unique<NoStore>(),  std::make_unique<NoCards>(),         std::make_unique<Adverts>(),
          std::make_unique<NoSignIn>(), std::make_unique<NoNotifications>(), std::make_unique<LogTracker>()};
}

// Unlike fakeServices(), this and fakeCards() leave the service record as it is, so one acted
// service can join another set.
std::unique_ptr<Store> fakeStore(const FakeOptions& options) { return std::make_unique<FakeStore>(options); }
std::unique_ptr<Cards> fakeCards(const FakeOptions& options) { return std::make_unique<FakeCards>(options); }

Services fakeServices(FakeOptions options) {
  // Empties the record in place: references to the record itself stay valid, those to its entries
  // do not.
  serviceRecord() = {};
  return {std::make_unique<FakeStore>(options),
          std::make_unique<FakeCards>(options),
          fakeAdverts(),
          std::make_unique<FakeSignIn>(options),
          std::make_unique<FakeNotifications>(),
          std::make_unique<FakeTracker>(options)};
}

ServiceRecord& serviceRecord() {
  static ServiceRecord record;
  return record;
}

}  // namespace engine
