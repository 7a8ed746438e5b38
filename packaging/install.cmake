# A part of `cmake --install`: what is written anew for the place that the game comes to.
get_filename_component(prefix "${CMAKE_INSTALL_PREFIX}" ABSOLUTE)
set(share "$ENV{DESTDIR}${prefix}/share")

# A list of an earlier version would still be read.
file(REMOVE_RECURSE ${share}/games/vastel-survival)

# A desktop doesn't look for programs in each folder to which one can install.
configure_file(${CMAKE_CURRENT_LIST_DIR}/vastel-survival.desktop ${share}/applications/vastel-survival.desktop @ONLY)

# Whose work the game holds, with the licences as their packages bring them.
file(READ ${CMAKE_CURRENT_LIST_DIR}/licences.txt text)
string(REGEX MATCHALL "@/[^@\n]+@" places "${text}")
foreach(place ${places})
  string(REPLACE "@" "" file ${place})
  file(READ ${file} licence)
  string(REPLACE ${place} "${licence}" text "${text}")
endforeach()
file(WRITE ${share}/games/vastel-survival/licences.txt "${text}")
