#!/usr/bin/env bash
# Opens the game. Options are passed on: ./run.sh --scene Gallery --shot gallery.png --after 2
# It builds no more than it must: nothing when no file is newer, the content alone when no code is.
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)
game=$root/src/Desktop/bin/Release/net10.0
builder=$root/src/ContentBuilder/bin/Release/net10.0/Dusmere.ContentBuilder.dll
marks=$root/artifacts/run

# Whether something is newer than a mark. Folders count too: they are the only trace of a file that is gone. A mark from a time to come,
# left by a clock that ran ahead, tells nothing.
changed_since() {
  local mark=$marks/$1; shift
  [ ! -e "$mark" ] || [ -n "$(find "$mark" -newermt now)" ] ||
    [ -n "$(find "$@" \( -name bin -o -name obj \) -prune -o -newer "$mark" -print -quit)" ]
}

is_code_old() {
  [ ! -e "$game/Dusmere.dll" ] || [ ! -e "$builder" ] || changed_since code "$root/src" "$root"/Directory.* "$root/global.json"
}

# A mark bears the time at which its build began, so that an edit made meanwhile is not missed. The folders that a first build makes
# beside the code come before it, or the next call would take them for an edit.
build() {
  local mark=$marks/$1 project; shift
  for project in "$root"/src/*/; do
    mkdir -p "$project"{bin,obj}
  done
  mkdir -p "$marks"
  rm -f "$mark" "$marks/content"
  touch "$mark.begun"
  "$@"
  mv "$mark.begun" "$mark"
}

# Asked once more when the turn has come: another call may have built it meanwhile.
build_what_is_old() {
  if is_code_old; then
    echo "Compiling the game ..."
    # A game that is still being played keeps its files when they are gone, but not when a build writes into them.
    rm -f "$game"/Dusmere*.dll
    build code dotnet build src/Desktop/Desktop.csproj -c Release -p:BuildsContent=false -v quiet --nologo -clp:ErrorsOnly
  fi
  if changed_since content "$root/content"; then
    build content dotnet "$builder" content artifacts/content --copy-to "$game/Content"
  fi
}

if is_code_old || changed_since content "$root/content"; then
  (
    cd "$root"
    . scripts/setup.sh
    alone build_what_is_old
  ) >&2
fi
exec dotnet "$game/Dusmere.dll" "$@"
