#!/usr/bin/env bash
# Builds everything and runs all tests.
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)
"$root/scripts/setup.sh"
cd "$root"
dotnet build Dusmere.slnx -c Release -v quiet --nologo -clp:ErrorsOnly
dotnet test --solution Dusmere.slnx -c Release --no-build "$@"
