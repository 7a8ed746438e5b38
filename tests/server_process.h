#pragma once

#include <signal.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <filesystem>
#include <stdexcept>

#include "../server/deployment.h"
#include "engine/files.h"

namespace vastel {

// The program vastel_server, running beside this one with its files in the folder "host/" of the documents.
// Games may download what lies in "public/" there. It is killed when this object ends. Behind a proxy it
// doesn't tell its own port: one has to be given.
class ServerProcess {
 public:
  explicit ServerProcess(int wantedPort = 0, const char* proxy = nullptr)
      : key(local::deploy("host/").gameKey), port(wantedPort) {
    const std::string program =
        std::filesystem::read_symlink("/proc/self/exe").replace_filename("vastel_server");
    const std::string folder = engine::pathOf("host/", engine::Folder::documents),
                      files = engine::pathOf("public/", engine::Folder::documents),
                      wanted = std::to_string(wantedPort);
    int ends[2];
    if (pipe(ends) != 0 || (id = fork()) < 0) throw std::runtime_error("no process");
    if (id == 0) {
      prctl(PR_SET_PDEATHSIG, SIGKILL);
      dup2(ends[1], STDOUT_FILENO);
      execl(program.c_str(), program.c_str(), "--folder", folder.c_str(), "--port", wanted.c_str(),
            "--public", files.c_str(), proxy ? "--proxy" : nullptr, proxy, nullptr);
      _exit(1);
    }
    close(ends[1]);
    char greeting[1000] = {};
    const bool isUp = read(ends[0], greeting, sizeof greeting - 1) > 0 &&
                      (proxy || std::sscanf(greeting, "Listening at http://127.0.0.1:%d", &port) == 1);
    close(ends[0]);
    if (!isUp) throw std::runtime_error(program + " has not started");
  }
  ~ServerProcess() {
    kill(id, SIGKILL);
    waitpid(id, nullptr, 0);
  }
  ServerProcess(const ServerProcess&) = delete;

  const std::string key;  // of its frames
  int port = 0;
  pid_t id = 0;
};

}  // namespace vastel
