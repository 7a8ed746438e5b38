#include "engine/services.h"

#include "engine/log.h"
#include "engine/time.h"

namespace engine {
namespace {

// Answers in a later round, as a real service would.
template <class Done, class... Answer>
void answer(double delay, Done done, Answer... values) {
  if (done) after(delay, [done = std::move(done), values...] { done(values...); });
}

class NoStore : public Store {
 public:
  bool isAvailable() const override { return false; }
  void loadProducts(std::vector<std::string>, std::function<void(std::vector<Product>)> done) override {
    answer(0, std::move(done), std::vector<Product>{});
  }
  void buy(const std::string& id, std::function<void(const Purchase&)> done) override {
    answer(0, std::move(done), Purchase{Purchase::State::failed, id, "", "", "no store"});
  }
  void consume(const Purchase&) override {}
  void restore(std::function<void(std::vector<Purchase>)> done) override {
    answer(0, std::move(done), std::vector<Purchase>{});
  }
};

class NoAdverts : public Adverts {
 public:
  void start(std::function<void(bool)> done) override { answer(0, std::move(done), false); }
  void load(std::function<void(bool)> done) override { answer(0, std::move(done), false); }
  bool isLoaded() const override { return false; }
  void show(std::function<void(End)> done) override { answer(0, std::move(done), End::failed); }
};

class NoSignIn : public SignIn {
 public:
  bool isAvailable() const override { return false; }
  void signIn(bool, std::function<void(const Account&)> done) override {
    answer(0, std::move(done), Account{});
  }
  void signOut() override {}
};

class NoNotifications : public Notifications {
 public:
  int plan(double, const std::string&) override { return ++last_; }
  void cancel(int) override {}
  void cancelAll() override {}

 private:
  int last_ = 0;
};

class LogTracker : public Tracker {
 public:
  void start() override {}
  void event(const std::string& name, const Fields& fields) override {
    std::string line = "event " + name;
    for (const auto& [key, value] : fields) line += ' ' + key + '=' + value;
    log(line);
  }
};

class FakeStore : public Store {
 public:
  explicit FakeStore(const FakeOptions& options) : options_(options) {}
  bool isAvailable() const override { return true; }
  void loadProducts(std::vector<std::string> ids, std::function<void(std::vector<Product>)> done) override {
    std::vector<Product> found;
    for (const Product& product : options_.products)
      if (std::find(ids.begin(), ids.end(), product.id) != ids.end()) found.push_back(product);
    answer(options_.delay, std::move(done), options_.isRefusing ? std::vector<Product>{} : found);
  }
  void buy(const std::string& id, std::function<void(const Purchase&)> done) override {
    Purchase purchase{Purchase::State::bought, id, "receipt-" + id, "signature-" + id, ""};
    if (options_.isRefusing) purchase = {Purchase::State::cancelled, id, "", "", "refused"};
    if (!options_.isRefusing) open_.push_back(purchase);
    answer(options_.delay, std::move(done), purchase);
  }
  void consume(const Purchase& purchase) override {
    std::erase_if(open_, [&](const Purchase& one) { return one.receipt == purchase.receipt; });
  }
  void restore(std::function<void(std::vector<Purchase>)> done) override {
    std::vector<Purchase> restored = open_;
    for (Purchase& one : restored) one.state = Purchase::State::restored;
    answer(options_.delay, std::move(done), restored);
  }

 private:
  FakeOptions options_;
  std::vector<Purchase> open_;  // paid for, not consumed
};

class FakeAdverts : public Adverts {
 public:
  explicit FakeAdverts(const FakeOptions& options) : options_(options) {}
  void start(std::function<void(bool)> done) override {
    answer(options_.delay, std::move(done), !options_.isRefusing);
  }
  void load(std::function<void(bool)> done) override {
    after(options_.delay, [this, done = std::move(done)] {
      isLoaded_ = !options_.isRefusing;
      if (done) done(isLoaded_);
    });
  }
  bool isLoaded() const override { return isLoaded_; }
  void show(std::function<void(End)> done) override {
    answer(options_.delay, std::move(done), isLoaded_ ? End::watched : End::failed);
    isLoaded_ = false;
  }

 private:
  FakeOptions options_;
  bool isLoaded_ = false;
};

class FakeSignIn : public SignIn {
 public:
  explicit FakeSignIn(const FakeOptions& options) : options_(options) {}
  bool isAvailable() const override { return true; }
  void signIn(bool, std::function<void(const Account&)> done) override {
    answer(options_.delay, std::move(done), options_.isRefusing ? Account{} : options_.account);
  }
  void signOut() override {}

 private:
  FakeOptions options_;
};

}  // namespace

Services& services() {
  static Services services = desktopServices();
  return services;
}

Services desktopServices() {
  return {std::make_unique<NoStore>(), std::make_unique<NoAdverts>(), std::make_unique<NoSignIn>(),
          std::make_unique<NoNotifications>(), std::make_unique<LogTracker>()};
}

Services fakeServices(FakeOptions options) {
  return {std::make_unique<FakeStore>(options), std::make_unique<FakeAdverts>(options),
          std::make_unique<FakeSignIn>(options), std::make_unique<NoNotifications>(),
          std::make_unique<LogTracker>()};
}

}  // namespace engine
