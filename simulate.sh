#!/usr/bin/env bash
# Plays runs and battles without a screen: ./simulate.sh run --job 1 --count 100 --player sensible
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)

# Only the result goes to the standard output, so that --json can be piped on.
build() (
  cd "$root"
  . scripts/setup.sh
  alone dotnet build "$1" -c Release -p:IsTrial=true -v quiet --nologo -clp:ErrorsOnly
) >&2

build src/Simulator
if [ "${1:-}" = kill ]; then
  build src/Desktop
  set -- kill --program "$root/src/Desktop/bin/Release/net10.0/Dusmere.dll" "${@:2}"
fi
# Every collection stops all threads: have one for each 32 MB, not for each 4. Only the environment can say so.
export DOTNET_GCgen0size=0x2000000
exec dotnet "$root/src/Simulator/bin/Release/net10.0/Dusmere.Simulator.dll" "$@"
