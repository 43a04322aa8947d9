#!/usr/bin/env bash
# Plays battles without a screen: ./simulate.sh battle --job 1 --monster all --count 100 --player sensible
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)
dotnet build "$root/src/Simulator/Simulator.csproj" -c Release -v quiet --nologo -clp:ErrorsOnly
exec dotnet "$root/src/Simulator/bin/Release/net10.0/Dusmere.Simulator.dll" "$@"
