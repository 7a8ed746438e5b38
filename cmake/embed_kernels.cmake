# Writes a header that holds the GLSL files of a folder as texts named for their files.
#   cmake -DFOLDER=… -DHEADER=… -P embed_kernels.cmake
# A line #include "name" is replaced by the file common/name.
set(header "#pragma once\n\n#include <string_view>\n\nnamespace kernels {\n")
file(GLOB files ${FOLDER}/*.glsl)
foreach(file ${files})
  get_filename_component(name ${file} NAME_WE)
  file(READ ${file} text)
  while(text MATCHES "#include \"([a-z_]+\\.glsl)\"\n")
    set(include "${CMAKE_MATCH_0}")
    file(READ ${FOLDER}/common/${CMAKE_MATCH_1} common)
    string(REPLACE "${include}" "${common}" text "${text}")
  endwhile()
  string(APPEND header "inline constexpr std::string_view ${name} = R\"glsl(${text})glsl\";\n")
endforeach()
file(WRITE ${HEADER} "${header}}  // namespace kernels\n")
