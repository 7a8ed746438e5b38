/*
 * Turns each call of the game into a request to the master server and its reply into plain data.
 * Most requests are built from a link in the settings, go out through the line, and come back
 * through a decoder that gives nothing after any failure. Some calls also note in main::server how
 * the request went, before the caller hears of it. The access key belongs to the pincode
 * controller, which gets it by having the pincode validated.
 */
#include "rules/account/master_server.h"

#include "base/helpers.h"
#include "engine/log.h"
#include "protocol/master.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

using engine::HttpAnswer;
using engine::HttpRequest;

// The first two are states of a letter; 413 is the HTTP status for a body that is too large.
constexpr int kTaken = 1, kConfirmed = 2, kTooLarge = 413;
constexpr size_t kLongestTime = 1 << 10, kLongestReply = 1 << 20, kLongestSaves = 32 << 20;  // bytes

std::string masterKey() { return main::server->config.getLink("MASTER_ENCRYPTION_KEY"); }

// Without its link or the key a request has no address, and fails like any other.
HttpRequest get(Key link, const std::string& rest = {}) {
  const std::string address = main::server->config.getLink(link);
  // The rest is joined on without a separator, so a link that is used with one must bring its own
  // slash. An empty address makes MasterLine answer with a failure a frame later.
  return {.url = address.empty() || masterKey().empty() ? "" : address + rest,
          .headers = {{"Content-Type", "application/x-www-form-urlencoded"},
                      {"Accept-Language", "en-US"},
                      {"Cache-Control", "no-cache"}},
          .timeout = kMasterWait,
          .most = kLongestReply};
}

HttpRequest post(Key link, const Value& record) {
  HttpRequest request = get(link);
  request.method = "POST";
  // The whole record is ciphered with the master key here and now, which is why large saves take
  // another way.
  request.body = protocol::writeRequest(record, masterKey());
  return request;
}

HttpRequest withoutHeaders(HttpRequest request) {
  request.headers.clear();
  return request;
}

// A segment of nothing but dots would climb up the path.
std::string segment(std::string_view text) {
  return text == ".." ? "%2E%2E" : text == "." ? "%2E" : engine::urlEncode(text);
}

Value payloadOf(const HttpAnswer& answer, bool keepsNames = false) {
  // Data comes back only from an answer that arrived, could be read and has result 1. A refusal
  // and a lost connection look the same to the caller.
  if (answer.isError) return {};
  const Value envelope = protocol::readReply(answer.body, masterKey(), keepsNames);
  // Never the body itself: it may hold keys.
  if (!envelope) engine::log("json decoding error = " + std::to_string(answer.body.size()) + " bytes");
  return envelope["result"] == Value(1) ? envelope["data"] : Value();
}

MasterLine::Done decoded(MasterReply done, bool keepsNames = false) {
  // The result can always be called, even when the caller gave no callback, as MasterLine calls
  // what it is given without a check.
  return [=](const HttpAnswer& answer) {
    if (done) done(payloadOf(answer, keepsNames));
  };
}

Value mailRecord(int status) {
  const Hero& hero = main::multiplayer->hero;
  return Value::record(
      {{"user_id", hero.getUserId()}, {"account_uid", hero.getUserLogin()}, {"status", status}});
}

}  // namespace

// The setting remembers the server that is chosen of them.
void MasterServerController::getSettings(MasterReply done) {
  line.send(get("MASTER_URL_SETTINGS2"), decoded(done, true));
}

void MasterServerController::getTime(MasterReply done) {
  HttpRequest request = get("MASTER_URL_TIME");
  request.most = kLongestTime;
  line.send(std::move(request), [done](const HttpAnswer& answer) {
    // Tells whether the server was reached, not whether its reply could be read, and is up to date
    // when the callback runs.
    main::server->edit("access", !answer.isError);
    decoded(done)(answer);
  });
}

void MasterServerController::authSave(const Value& record, MasterReply done) {
  const auto hear = [done](const HttpAnswer& answer) {
    // Set anew with each answer, so a later upload that fits clears it. It must be written before
    // the callback, where the saves controller reads it.
    main::server->edit("isSaveTooLarge", answer.status == kTooLarge);
    decoded(done)(answer);
  };
  // Only the save's text is measured, as the other fields are short. A larger one is sent without
  // a body, which sendLarge makes from the record over several frames.
  if (record["data"].text().size() <= MasterLine::kSmallBody)
    return line.send(post("MASTER_AUTH_SAVE", record), hear);
  HttpRequest request = get("MASTER_AUTH_SAVE");
  request.method = "POST";
  line.sendLarge(request, record, masterKey(), hear);
}

void MasterServerController::authLoad(const Value& record, MasterReply done, double limit) {
  HttpRequest request = withoutHeaders(post("MASTER_AUTH_LOAD", record));
  request.timeout = limit;
  // Whole saves come back in this reply, so it may have 32 MiB instead of the usual 1 MiB.
  request.most = kLongestSaves;
  line.send(std::move(request), decoded(done));
}

void MasterServerController::changeName(const Value& record, MasterReply done) {
  // With a field missing, a request without an address is sent: nothing goes out, yet the caller
  // still hears of a failure.
  const bool isWhole = record["user_id"] && record["account_uid"] && record["name"];
  line.send(isWhole ? withoutHeaders(post("MASTER_AUTH_NAME", record)) : HttpRequest{}, decoded(done));
}

void MasterServerController::promocode(std::string_view code, std::string_view number, MasterReply done) {
  const Value record = Value::record({{"code", code}, {"number", number}});
  line.send(post("MASTER_PROMOCODE", record), [done](const HttpAnswer& answer) {
    const Value payload = payloadOf(answer);
    // Here the caller can tell two failures apart: an empty table means that the server answered
    // but gave nothing for the code, nothing at all that the request failed.
    done(payload || answer.isError ? payload : Value::table());
  });
}

void MasterServerController::validatePincode(std::string_view pin, MasterReply done) {
  // The pincode is typed text and goes into the path, so it is encoded as one segment.
  const std::string userId = Value(main::multiplayer->hero.getUserId()).str();
  line.send(get("MASTER_ACCESS", userId + "/" + segment(pin)), decoded(done));
}

void MasterServerController::validatePurchase(const Value& record, MasterReply done) {
  line.send(post("PURCHASE_VALIDATE", record), decoded(done));
}

void MasterServerController::validatePurchaseHuawei(const Value& record, MasterReply done) {
  line.send(post("PURCHASE_HUAWEI_VALIDATE", record), decoded(done));
}

void MasterServerController::loadMailList(MasterReply done, int status) {
  line.send(post("LOAD_MAIL_LIST", mailRecord(status)), decoded(done));
}

// A letter that is confirmed never comes again: what it held is on the disk by then.
void MasterServerController::takeMail(const Value& info, MasterReply done, int status) {
  // A letter takes two requests. The first, with status 1, has the server hand it over, and the
  // callback gives its contents to the player; the second, with status 2, confirms it. If the game
  // isn't kept by then, the confirmation is left out and no callback runs.
  if (status == kConfirmed && !main::game->isKept()) return;
  line.send(post("TAKE_MAIL", mailRecord(status).set("mail_id", info["id"])),
            [=, this](const HttpAnswer& answer) {
              // The status may come as a number or as text, so it is converted before the
              // comparison.
              const bool isGiven = toNumber(payloadOf(answer)["status"].str()) == Value(kTaken);
              if (done)
                done(isGiven ? Value::record({{"info", info}, {"status", kTaken}})
                             : Value::record({{"isError", true}}));
              // Comes after the callback, so that what the letter held is in the game before
              // isKept is asked. The check of the status ends the chain after one confirmation.
              if (isGiven && status != kConfirmed) takeMail(info, {}, kConfirmed);
            });
}

void MasterServerController::search(Key link, std::string_view value, MasterReply done) {
  // The path ends with the access key, so the pincode has to be validated first. The body is
  // passed on as raw text, without deciphering.
  line.send(withoutHeaders(get(link, segment(value) + "/" + segment(pincode.key()))),
            [done](const HttpAnswer& answer) { done(answer.isError ? Value() : Value(answer.body)); });
}

bool MasterPinCodeController::isValid() const { return key_.size() == protocol::kAccessKeyLength; }

void MasterPinCodeController::validate(std::function<void(bool)> done) {
  if (!done) return;
  main::masterServer->validatePincode(get(), [this, done](const Value& reply) {
    // A key of the wrong length is stored but reported as bad. A reply without a key leaves the
    // earlier one in place, though the caller hears false.
    if (reply["key"]) key_ = reply["key"].str();
    const bool isGood = reply["key"] && isValid();
    if (!isGood) engine::log("Can not validate pincode response");
    done(isGood);
  });
}

void MasterPinCodeController::set(std::string_view pin) {
  // Saved at once. The access key stays that of the former pincode until validate is called.
  main::profile->edit("pincode", pin);
  main::profile->save();
}

std::string MasterPinCodeController::get() const { return std::string(main::profile->get("pincode").text()); }

// Creating the controller creates its line, which reads the server's settings, so main::server
// must exist by then. The later start actions use what is made here.
static const StartAction made("3%", "masterServer", [](StartPause) { main::masterServer.make(); });
// A server far away gets a second to wake up.
static const StartAction woken("65%", "masterServer.getSettings", [](StartPause pause) {
  constexpr double kWait = 1000;
  // The embedded server runs within the game and needs no waiting.
  if (!main::server->config.isEmbedded()) pause.hold(kWait);
  main::masterServer->getSettings();
});

}  // namespace vastel
