# Every script that builds reads this first, in the project's folder. It installs what build and game need on Debian-like systems, when it is
# missing, and fails where it may not.

refuse() {
  echo "Please install $1" >&2
  exit 1
}

install_missing() {
  local package missing=() as_root=()
  for package in ca-certificates libfontconfig1 libgl1 libgl1-mesa-dri libegl1; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'install ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  if [ "$(id -u)" -ne 0 ]; then
    as_root=(sudo)
    sudo true 2>/dev/null || refuse "what build and game need: sudo apt install ${missing[*]}"
  fi
  echo "Installing ${missing[*]} ..." >&2
  "${as_root[@]}" apt-get update -qq >&2 || true
  "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" >/dev/null
}

# A clock that ran ahead, or a ZIP unpacked further west, leaves files from a time to come. What was built then would hide every edit: it
# goes. Everything else counts as changed now, and only once. An editor or a test may take files away meanwhile: that stops no build, and
# brings none back.
forget_times_to_come() {
  touch artifacts/now
  find src tests benchmarks content artifacts Directory.* global.json .editorconfig -newer artifacts/now \
    \( \( -path '*/obj/*.dll' -o -name .stamp -o -path 'artifacts/run/*' \) -exec rm -f {} + -o -exec touch -c {} + \) 2>/dev/null || true
}

# Runs a build when no other of these scripts does: two at a time would write the same files.
alone() {
  mkdir -p artifacts
  {
    # By Perl, for macOS has no command for it.
    if command -v perl >/dev/null; then
      perl -MFcntl=:flock -e '
        open my $lock, ">&=9";
        flock $lock, LOCK_EX | LOCK_NB and exit;
        print STDERR "Waiting for another build ...\n";
        flock $lock, LOCK_EX;'
    fi
    forget_times_to_come
    # Servers that the build leaves running must not keep the lock.
    "$@" 9>&-
  } 9> artifacts/building
}

# The SDK needs no ICU then, which a bare Debian lacks.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

command -v dotnet >/dev/null || refuse "the .NET 10 SDK: https://dotnet.microsoft.com/download"
if command -v apt-get >/dev/null && command -v dpkg-query >/dev/null; then
  install_missing
fi
if [ ! -d artifacts/content ]; then
  echo "The first build compiles the whole game, paints its pictures and plays its sounds. This takes some minutes ..." >&2
fi
