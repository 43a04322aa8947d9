#!/usr/bin/env bash
# Installs what the game needs on Debian-like systems, when it is missing; elsewhere it does nothing.
set -euo pipefail
command -v apt-get >/dev/null && command -v dpkg-query >/dev/null || exit 0
missing=()
for package in libfontconfig1 libgl1 libgl1-mesa-dri libegl1; do
  dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'install ok installed' || missing+=("$package")
done
[ ${#missing[@]} -eq 0 ] && exit 0
if [ "$(id -u)" -eq 0 ]; then sudo=""; elif command -v sudo >/dev/null; then sudo="sudo"; else
  echo "Please install: ${missing[*]}" >&2; exit 0
fi
echo "Installing ${missing[*]} ..."
$sudo apt-get update -qq || true
DEBIAN_FRONTEND=noninteractive $sudo apt-get install -y -qq "${missing[@]}" >/dev/null
