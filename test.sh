#!/usr/bin/env bash
# Builds everything and runs all tests.
set -euo pipefail
cd "$(dirname "$0")"
. scripts/setup.sh
echo "Compiling everything ..."
alone dotnet build Dusmere.slnx -c Release -v quiet --nologo -clp:ErrorsOnly
dotnet test --solution Dusmere.slnx -c Release --no-build "$@"
