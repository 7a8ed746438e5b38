// Memory that the graphics driver keeps until the program ends is no leak of ours.
extern "C" const char* __lsan_default_suppressions() {
  return "leak:swrast_dri\nleak:libgallium\nleak:libEGL\nleak:libGLES\nleak:libLLVM\n";
}
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }
