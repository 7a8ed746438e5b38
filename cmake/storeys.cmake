# storey(NAME [ON storey…] [LIBRARIES library…])
#
# Makes one library of all sources below the folder of that name. Every storey sees the whole of src/ on its include
# path.
function(storey name)
  cmake_parse_arguments(STOREY "" "" "ON;LIBRARIES" ${ARGN})
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${name}/*.cpp)
  add_library(${name} STATIC ${sources})
  target_include_directories(${name} PUBLIC ${PROJECT_SOURCE_DIR}/src)
  target_link_libraries(${name} PUBLIC ${STOREY_ON} ${STOREY_LIBRARIES})
  share_headers(${name})
endfunction()

# rooms(STOREY folder…)
#
# Compiles all sources of each folder as one, in half the time, since they read the same headers. No name may have two
# meanings there. The checked programs compile every source by itself, so none can do without a header of its own.
function(rooms storey)
  if(VASTEL_CHECKED)
    return()
  endif()
  set_target_properties(${storey} PROPERTIES UNITY_BUILD ON UNITY_BUILD_MODE GROUP)
  foreach(room ${ARGN})
    file(GLOB sources CONFIGURE_DEPENDS ${room}/*.cpp)
    string(REPLACE / _ group ${room})  # a file is named for it
    set_source_files_properties(${sources} PROPERTIES UNITY_GROUP ${group})
  endforeach()
  if(CMAKE_CXX_COMPILER_ID STREQUAL GNU)
    # Or it inlines less than in the single sources, as a room is long.
    target_compile_options(${storey} PRIVATE --param=large-unit-insns=1000000)
  endif()
endfunction()

# precompile(TARGET header…)
#
# Reads headers of the system once for all sources of a target. None of ours belongs here: the compiler cache takes
# the list of names for the precompiled file, which differs from folder to folder.
set(COMMON_HEADERS algorithm any array cmath functional map memory optional set span string string_view
    unordered_map utility variant vector)
function(precompile name)
  list(TRANSFORM ARGN REPLACE "(.+)" "<\\1>" OUTPUT_VARIABLE headers)
  target_precompile_headers(${name} PRIVATE ${headers})
  file(GENERATE OUTPUT ${CMAKE_CURRENT_BINARY_DIR}/CMakeFiles/${name}.dir/cmake_pch.hxx.gch.sum
       CONTENT "${CMAKE_CXX_COMPILER_VERSION} ${CMAKE_BUILD_TYPE} ${VASTEL_CHECKED} ${name} ${ARGN}")
endfunction()

# share_headers(TARGET)
#
# A precompiled header weighs 80 MB, so all that stands on the engine uses the engine's.
function(share_headers name)
  if(name STREQUAL engine)
    precompile(engine ${COMMON_HEADERS})
  else()
    target_precompile_headers(${name} REUSE_FROM engine)
  endif()
endfunction()

# kernels(STOREY FOLDER)
#
# Gives the sources of a storey the header "kernels.h", in which each GLSL file of the folder is a text named for the
# file: kernels::fire.
function(kernels name folder)
  file(GLOB_RECURSE files CONFIGURE_DEPENDS ${folder}/*.glsl)
  set(header ${CMAKE_CURRENT_BINARY_DIR}/${folder}/kernels.h)
  set(script ${PROJECT_SOURCE_DIR}/cmake/embed_kernels.cmake)
  add_custom_command(
    OUTPUT ${header}
    COMMAND ${CMAKE_COMMAND} -DFOLDER=${CMAKE_CURRENT_SOURCE_DIR}/${folder} -DHEADER=${header} -P ${script}
    DEPENDS ${files} ${script}
    VERBATIM)
  target_sources(${name} PRIVATE ${header})
  target_include_directories(${name} PRIVATE ${CMAKE_CURRENT_BINARY_DIR}/${folder})
endfunction()

# link_whole(TARGET storey…)
#
# Links storeys with all their objects. Rooms add their steps and screens to the start-up by themselves, so none
# may be left out although nobody calls them.
set(WITHOUT_SCREENS base services rules start)
set(WHOLE_GAME ${WITHOUT_SCREENS} ui screens)
function(link_whole name)
  list(TRANSFORM ARGN REPLACE "(.+)" "'$<TARGET_FILE:\\1>'" OUTPUT_VARIABLE archives)  # a path may have blanks
  list(JOIN archives " " archives)
  target_link_libraries(${name} PRIVATE ${ARGN})
  target_link_options(${name} PRIVATE "SHELL:-Wl,--whole-archive ${archives} -Wl,--no-whole-archive")
endfunction()

# program(NAME pattern…)
#
# A program with the whole game in it.
function(program name)
  file(GLOB sources CONFIGURE_DEPENDS ${ARGN})
  add_executable(${name} ${sources})
  link_whole(${name} ${WHOLE_GAME})
  share_headers(${name})
endfunction()

# maker(NAME [SOURCES file…] [USES storey…] [LIBRARIES library…] [INPUTS file…])
#
# A program in tools/ that makes part of what the game ships: runs as NAME <project>/content <build>/resources
# and leaves a stamp, so that it runs again only when it or one of its inputs changed.
function(maker name)
  cmake_parse_arguments(MAKER "" "" "SOURCES;USES;LIBRARIES;INPUTS;ARGUMENTS" ${ARGN})
  if(NOT MAKER_SOURCES)
    file(GLOB MAKER_SOURCES CONFIGURE_DEPENDS *.cpp)
  endif()
  add_executable(make_${name} ${MAKER_SOURCES})
  target_include_directories(make_${name} PRIVATE ${PROJECT_SOURCE_DIR}/src)
  target_link_libraries(make_${name} PRIVATE ${MAKER_USES} ${MAKER_LIBRARIES})
  target_compile_options(make_${name} PRIVATE -O2)
  # What it has made counts as made by these very bytes: without debug information they are the same in every checkout.
  target_link_options(make_${name} PRIVATE -s -Wl,--build-id=none)
  set(stamp ${CMAKE_BINARY_DIR}/made/${name}.stamp)
  add_custom_command(
    OUTPUT ${stamp}
    COMMAND ${CMAKE_COMMAND} -E make_directory ${CMAKE_BINARY_DIR}/made ${RESOURCES}
    COMMAND make_${name} ${PROJECT_SOURCE_DIR}/content ${RESOURCES} ${MAKER_ARGUMENTS}
    COMMAND ${CMAKE_COMMAND} -E touch ${stamp}
    DEPENDS make_${name} ${MAKER_INPUTS}
    COMMENT "Making ${name}"
    VERBATIM USES_TERMINAL)
  made(${name} ${stamp})
endfunction()

# packages(file…)
#
# Files that come with the data packages of this folder, which npm fetches only where they are missing.
function(packages)
  add_custom_command(
    OUTPUT ${ARGN}
    COMMAND ${PROJECT_SOURCE_DIR}/scripts/npm .
    COMMAND ${CMAKE_COMMAND} -E touch_nocreate ${ARGN}
    DEPENDS package-lock.json
    WORKING_DIRECTORY ${CMAKE_CURRENT_SOURCE_DIR}
    VERBATIM)
endfunction()

# made(NAME file…)
#
# Has the build make these files. Those in another checkout's folder are only read: nothing is made anew there.
function(made name)
  if(RESOURCES STREQUAL own)
    add_custom_target(${name}_made ALL DEPENDS ${ARGN})
    set_property(GLOBAL APPEND PROPERTY VASTEL_MADE ${name}_made)
  endif()
endfunction()

# What the game ships lies in one folder. What is slow to make may come from another checkout's; the content
# lists are always this one's own, read where they lie.
set(own ${CMAKE_BINARY_DIR}/resources)
set(RESOURCES ${own} CACHE PATH "What the programs in tools/ have made, here or in another checkout")
file(MAKE_DIRECTORY ${own})
file(GLOB held ${own}/*)
foreach(file ${held})
  if(IS_SYMLINK ${file})  # from the checkout that was named before
    file(REMOVE ${file})
  endif()
endforeach()
file(CREATE_LINK ${PROJECT_SOURCE_DIR}/content ${own}/content SYMBOLIC)
if(NOT RESOURCES STREQUAL own)
  file(GLOB made RELATIVE ${RESOURCES} ${RESOURCES}/*)
  list(REMOVE_ITEM made content)
  foreach(name ${made})
    file(CREATE_LINK ${RESOURCES}/${name} ${own}/${name} SYMBOLIC)
  endforeach()
endif()
