#!/usr/bin/env bash
# Opens the game. Options are passed on: ./run.sh --scene Gallery --shot gallery.png --after 2
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)
"$root/scripts/setup.sh"
dotnet build "$root/src/Desktop/Desktop.csproj" -c Release -v quiet --nologo -clp:ErrorsOnly
exec dotnet "$root/src/Desktop/bin/Release/net10.0/Dusmere.dll" "$@"
