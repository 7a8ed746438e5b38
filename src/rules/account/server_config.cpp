/*
 * Works out which server the game talks to and builds the addresses and keys for it. init first
 * reads server.json, then copies the content config and writes a link for each service into that
 * copy, where getLink finds it. Without an address in the file the embedded server is deployed and
 * its keys are taken over; a damaged file leaves the game without a server, and a late start step
 * tells the player so.
 */
#include <filesystem>

#include "../server/deployment.h"
#include "base/constants.h"
#include "base/content.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/log.h"
#include "protocol/master.h"
#include "rules/account/server.h"

namespace vastel {

namespace {

constexpr std::string_view kFile = "server.json";

// What follows the host must be a port, a path or nothing, so a longer name that merely begins
// with localhost does not pass. An `@` is refused because the text before it would be a user name
// and the real host would come after it.
bool isLoopback(std::string_view address) {
  if (address.find('@') != address.npos) return false;
  for (const std::string_view host : {"http://127.0.0.1", "http://localhost", "http://[::1]"})
    if (address.starts_with(host))
      return address.size() == host.size() || address[host.size()] == ':' || address[host.size()] == '/';
  return false;
}

// An empty one without the file, and no table when it is damaged.
Value readFile() {
  const std::optional<std::string> text = engine::readFile(kFile);
  return text ? fromJson(*text) : Value::table();
}

// Last of all, when no screen that opens by itself covers it any more.
const StartAction told("98%", "server.config.tellDamage", [](StartPause) {
  if (!readFile().isTable())
    main::interface->tell(tr("warning"), tr("saves.serverDamaged",
                                            {{"file", engine::pathOf(kFile, engine::Folder::documents)}}));
});

}  // namespace

// A file that cannot be read names no server: the game must not quietly put its own in the place of the
// player's.
void ServerConfig::readDeployment() {
  deployment_ = readFile();
  if (!deployment_.isTable()) engine::log("The file server.json cannot be read; the game has no server.");
  // A missing file gives an empty table and so the embedded server. A file that sets only other
  // options, such as allowPlainHttp, leads there too.
  isEmbedded_ =
      deployment_.isTable() && !deployment_["address"] && !deployment_["live"] && !deployment_["test"];
  if (!isEmbedded_) return;
  const local::Deployment own = local::deploy(std::string(kEmbeddedFolder), true);
  // The keys of the deployment replace those of the file, so that the game and its embedded server
  // use the same ones.
  deployment_.set("masterKey", own.masterKey)
      .set("mailToken", own.mailToken)
      .set("paymentKey", own.paymentKey)
      .set("receiptKey", own.receiptKey);
}

// "content", "account" and "purchase" may each have an address of their own, under `live` and `test`.
std::string ServerConfig::baseOf(Key kind) const {
  if (isEmbedded_) return std::string(kEmbedded);
  // An address for this kind goes before the common one. With only "account" under `live`,
  // "content" and "purchase" still use `address`.
  std::string address(
      deployment_.get(IS_SERVER_TEST ? Key("test") : Key("live"), kind).text(getSecret("address")));
  // The paths bring their own leading slash.
  if (address.ends_with('/')) address.pop_back();
  const bool mayBePlain = isLoopback(address) || deployment_["allowPlainHttp"];
  if (address.starts_with("https://") || (address.starts_with("http://") && mayBePlain)) return address;
  engine::logOnce("A server on another machine needs an https address, or allowPlainHttp in server.json.");
  return {};
}

// readDeployment must come first, since the secrets and base addresses below are read from what it
// fills.
void ServerConfig::init() {
  using namespace protocol;
  readDeployment();
  // A copy, because the links written below belong to this deployment and not to the shared
  // content.
  table_ = content("config/server", true).copy();
  Value links = table_.sub("serverLinks").set("MASTER_ENCRYPTION_KEY", getSecret("masterKey"));
  const auto add = [&](Key kind, std::initializer_list<std::pair<Key, std::string_view>> paths,
                       const std::string& token = {}) {
    // Without a usable base, or with an empty path, the link stays as the content config has it.
    const std::string base = baseOf(kind);
    for (const auto& [key, path] : paths)
      if (!base.empty() && !path.empty()) links.set(key, base + std::string(path) + token);
  };
  add("content", {{"MASTER_URL_SETTINGS", "/settings/client"},
                  {"MASTER_URL_SETTINGS2", kSettings},
                  {"MASTER_URL_TIME", kTime},
                  {"MASTER_PROMOCODE", kPromocode},
                  {"MASTER_ACCESS", kAccess},
                  {"REMOTE_RESOURCES_PATH", kResources}});
  // Without the token the mail links are not written. It closes the address, hence the encoding.
  if (const std::string token = getSecret("mailToken"); !token.empty())
    add("content", {{"LOAD_MAIL_LIST", kMailList}, {"TAKE_MAIL", kMailTake}}, engine::urlEncode(token));
  add("account", {{"MASTER_AUTH_SAVE", kSave},
                  {"MASTER_AUTH_LOAD", kLoad},
                  {"MASTER_AUTH_NAME", kName},
                  {"MASTER_MAINTENANCE", IS_SERVER_TEST ? "/maintenance/status" : ""},
                  {"MASTER_SEARCH_USER_ID", kSearchId},
                  {"MASTER_SEARCH_USER_ACCOUNT", kSearchAccount},
                  {"MASTER_SEARCH_USER_DEVICE", kSearchDevice},
                  {"MASTER_SEARCH_USER_NAME", kSearchName}});
  // The test paths serve test payments on the live server; the test server takes them on its
  // ordinary paths.
  const bool isTest = IS_TEST_TRANSACTION && !IS_SERVER_TEST;
  add("purchase", {{"PURCHASE_VALIDATE", isTest ? kValidateTest : kValidate},
                   {"PURCHASE_HUAWEI_VALIDATE", isTest ? kValidateHuaweiTest : kValidateHuawei}});

  // What lies beside the game is not fetched from afar.
  if (isEmbedded_ || std::filesystem::exists(engine::pathOf("", engine::Folder::resources) + "/../remote"))
    links.set("REMOTE_RESOURCES_PATH", remoteResources);
  else
    remoteResources = getLink("REMOTE_RESOURCES_PATH");
}

}  // namespace vastel
