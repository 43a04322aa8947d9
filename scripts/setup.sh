#!/usr/bin/env bash
# What every build begins with: installs what the game needs on Debian-like systems, when it is missing, and fails where it may not.
set -euo pipefail
cd "$(dirname "$0")/.."

refuse() {
  echo "Please install $1" >&2
  exit 1
}

install_missing() {
  local missing=() as_root=()
  for package in libfontconfig1 libgl1 libgl1-mesa-dri libegl1; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'install ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  if [ "$(id -u)" -ne 0 ]; then
    as_root=(sudo)
    sudo true 2>/dev/null || refuse "what the game needs: sudo apt install ${missing[*]}"
  fi
  echo "Installing ${missing[*]} ..."
  "${as_root[@]}" apt-get update -qq || true
  "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" >/dev/null
}

command -v dotnet >/dev/null || refuse "the .NET 10 SDK: https://dotnet.microsoft.com/download"
if command -v apt-get >/dev/null && command -v dpkg-query >/dev/null; then
  install_missing
fi
[ -d artifacts/content ] || echo "The first build compiles the whole game, paints its pictures and plays its sounds. This takes some minutes ..."
