#!/usr/bin/env bash
# Makes folders that play on their own, for those who have no SDK: scripts/publish.sh [linux] [windows] [macos], all three without a name.
# They lie in artifacts/publish, or where OUTPUT says.
set -euo pipefail
cd "$(dirname "$0")/.."
. scripts/setup.sh
output=${OUTPUT:-artifacts/publish}
mkdir -p "$output"
output=$(cd "$output" && pwd)

publish() {
  local system=$1 folder=$2; shift 2
  rm -rf "$folder"
  echo "Compiling for $system ..."
  alone dotnet publish src/Desktop -c Release -r "$system" --self-contained -o "$folder" -v quiet --nologo "$@"
}

[ $# -gt 0 ] || set -- linux windows macos
for system; do
  case $system in
    linux) publish linux-x64 "$output/linux/app" -p:ProgramFolder="$output/linux" ;;
    windows) publish win-x64 "$output/windows/app" -p:ProgramFolder="$output/windows" ;;
    macos)
      # A program there is a folder of a given shape.
      bundle=$output/macos/Dusmere.app/Contents
      publish osx-arm64 "$bundle/MacOS"
      mkdir -p "$bundle/Resources"
      cp src/Desktop/Info.plist "$bundle/"
      dotnet src/ContentBuilder/bin/Release/net10.0/Dusmere.ContentBuilder.dll --icon AppIcon/Lantern "$bundle/Resources/Dusmere.icns"
      ;;
    *) echo "There is no system \"$system\": linux, windows, macos." >&2; exit 2 ;;
  esac
  echo "$output/$system"
done
