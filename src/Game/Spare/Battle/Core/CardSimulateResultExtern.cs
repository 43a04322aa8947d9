/*
 * Accepts a simulation result only if it exists and is initialised.
 */
namespace Dusmere.Game;

using System.Diagnostics.CodeAnalysis;

public static class CardSimulateResultExtern
{
    public static bool IsValid([NotNullWhen(true)] this CardSimulateResult? result) => result is { IsInit: true };
}
