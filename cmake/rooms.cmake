# room(NAME [USES room…] [LIBRARIES library…])
#
# Makes one static library of all sources in the folder (and in its screens/). USES names the rooms whose
# headers it includes; every room sees the whole of src/ on its include path.
function(room name)
  cmake_parse_arguments(ROOM "" "" "USES;LIBRARIES" ${ARGN})
  file(GLOB sources CONFIGURE_DEPENDS *.cpp screens/*.cpp)
  add_library(${name} STATIC ${sources})
  target_include_directories(${name} PUBLIC ${PROJECT_SOURCE_DIR}/src)
  target_link_libraries(${name} PUBLIC ${ROOM_USES} ${ROOM_LIBRARIES})
  if(NOT name STREQUAL "base" AND TARGET base)
    target_precompile_headers(${name} REUSE_FROM base)
  endif()
  set_property(GLOBAL APPEND PROPERTY VASTEL_ROOMS ${name})
endfunction()

# kernels(ROOM)
#
# Gives the sources of a room the header "kernels.h", in which each GLSL file of its folder kernels/ is a text
# named for the file: kernels::fire.
function(kernels room)
  file(GLOB_RECURSE files CONFIGURE_DEPENDS kernels/*.glsl)
  set(header ${CMAKE_CURRENT_BINARY_DIR}/kernels/kernels.h)
  set(script ${PROJECT_SOURCE_DIR}/cmake/embed_kernels.cmake)
  add_custom_command(
    OUTPUT ${header}
    COMMAND ${CMAKE_COMMAND} -DFOLDER=${CMAKE_CURRENT_SOURCE_DIR}/kernels -DHEADER=${header} -P ${script}
    DEPENDS ${files} ${script}
    VERBATIM)
  target_sources(${room} PRIVATE ${header})
  target_include_directories(${room} PRIVATE ${CMAKE_CURRENT_BINARY_DIR}/kernels)
endfunction()

# link_whole(TARGET room…)
#
# Links rooms with all their objects. Rooms add their steps and screens to the start-up by themselves, so none
# may be left out although nobody calls them.
function(link_whole name)
  list(TRANSFORM ARGN REPLACE "(.+)" "$<TARGET_FILE:\\1>" OUTPUT_VARIABLE archives)
  list(JOIN archives " " archives)
  target_link_libraries(${name} PRIVATE ${ARGN})
  target_link_options(${name} PRIVATE "SHELL:-Wl,--whole-archive ${archives} -Wl,--no-whole-archive")
endfunction()

# rooms_under(RESULT room…)
#
# The rooms and all that they use, directly or not.
function(rooms_under result)
  get_property(rooms GLOBAL PROPERTY VASTEL_ROOMS)
  set(open ${ARGN})
  while(open)
    list(POP_FRONT open room)
    if(room IN_LIST rooms AND NOT room IN_LIST found)
      list(APPEND found ${room})
      get_target_property(used ${room} LINK_LIBRARIES)
      list(APPEND open ${used})
    endif()
  endwhile()
  set(${result} ${found} PARENT_SCOPE)
endfunction()

# program(NAME source…)
#
# A program with every room in it, whole.
function(program name)
  get_property(rooms GLOBAL PROPERTY VASTEL_ROOMS)
  if(NOT ARGN)
    return()
  endif()
  file(GLOB sources CONFIGURE_DEPENDS ${ARGN})
  if(NOT sources)
    return()
  endif()
  add_executable(${name} ${sources})
  link_whole(${name} ${rooms})
endfunction()

# maker(NAME OUTPUT folder [USES room…] [LIBRARIES library…] [INPUTS file…])
#
# A program in tools/ that makes part of what the game ships: runs as NAME <project>/content <build>/resources
# and leaves a stamp, so that it runs again only when it or one of its inputs changed.
function(maker name)
  cmake_parse_arguments(MAKER "" "" "USES;LIBRARIES;INPUTS;ARGUMENTS" ${ARGN})
  file(GLOB sources CONFIGURE_DEPENDS *.cpp)
  add_executable(make_${name} ${sources})
  target_include_directories(make_${name} PRIVATE ${PROJECT_SOURCE_DIR}/src)
  target_link_libraries(make_${name} PRIVATE ${MAKER_USES} ${MAKER_LIBRARIES})
  target_compile_options(make_${name} PRIVATE -O2)
  set(stamp ${CMAKE_BINARY_DIR}/made/${name}.stamp)
  add_custom_command(
    OUTPUT ${stamp}
    COMMAND ${CMAKE_COMMAND} -E make_directory ${CMAKE_BINARY_DIR}/made ${RESOURCES}
    COMMAND make_${name} ${PROJECT_SOURCE_DIR}/content ${RESOURCES} ${MAKER_ARGUMENTS}
    COMMAND ${CMAKE_COMMAND} -E touch ${stamp}
    DEPENDS make_${name} ${MAKER_INPUTS}
    COMMENT "Making ${name}"
    VERBATIM USES_TERMINAL)
  add_custom_target(${name}_made ALL DEPENDS ${stamp})
  set_property(GLOBAL APPEND PROPERTY VASTEL_MADE ${name}_made)
endfunction()

# What the game ships lies in one folder. What is slow to make may come from another checkout's; the content
# lists are always this one's own, read where they lie.
set(own ${CMAKE_BINARY_DIR}/resources)
set(RESOURCES ${own} CACHE PATH "The folder that the programs in tools/ fill")
file(MAKE_DIRECTORY ${own})
file(CREATE_LINK ${PROJECT_SOURCE_DIR}/content ${own}/content SYMBOLIC)
if(NOT RESOURCES STREQUAL own)
  file(GLOB made RELATIVE ${RESOURCES} ${RESOURCES}/*)
  list(REMOVE_ITEM made content)
  foreach(name ${made})
    file(CREATE_LINK ${RESOURCES}/${name} ${own}/${name} SYMBOLIC)
  endforeach()
endif()
