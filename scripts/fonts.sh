#!/usr/bin/env bash
# Cuts the game's fonts anew out of Debian's fonts-noto-cjk: every sign in the game's texts, the standard set of each script, and
# western letters, which the name of a player's folder may have.
# Needed only when a test finds a text with a sign that they lack. Build the game first.
set -euo pipefail
cd "$(dirname "$0")/.."
command -v hb-subset >/dev/null && [ -n "$(fc-list 'Noto Serif CJK SC')" ] || { echo "Please install: fonts-noto-cjk libharfbuzz-bin fontconfig" >&2; exit 1; }
signs=$(mktemp)
trap 'rm -f "$signs"' EXIT

# All signs of an encoding whose first byte lies between two numbers.
standard() {
  local first second code
  for ((first = $2; first <= $3; first++)); do
    for second in {64..254}; do
      printf -v code '\\x%x\\x%x' "$first" "$second"
      printf "$code"
    done
  done | iconv -c -f "$1" -t UTF-8
}

cut() {
  local file=$1 font=$2; shift 2
  {
    cat artifacts/content/Language/*.txt
    git grep -hI '' -- content src ':!content/Language/traditional.txt'
    standard "$@"
    standard ISO-8859-15 0xA1 0xFF
  } > "$signs"
  hb-subset "$(fc-match -f '%{file}' "$font")" --face-index="$(fc-match -f '%{index}' "$font")" --text-file="$signs" --output-file="src/Engine/Text/Fonts/$file.otf" \
    --no-hinting --layout-features= --drop-tables+=GSUB,GPOS,GDEF,BASE,VORG,vhea,vmtx --name-IDs='*' --name-languages=1033
}

cut Serif "Noto Serif CJK SC:bold" GB2312 0xA1 0xF7
cut Sans "Noto Sans CJK SC:regular" GB2312 0xA1 0xF7
cut SerifTraditional "Noto Serif CJK TC:bold" BIG5 0xA1 0xC6
cut SansTraditional "Noto Sans CJK TC:regular" BIG5 0xA1 0xC6
