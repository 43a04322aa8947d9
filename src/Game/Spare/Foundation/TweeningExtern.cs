/*
 * Tells whether a tween is there and playing; null gives false.
 */
namespace Dusmere.Game;

using System.Diagnostics.CodeAnalysis;
using Dusmere.Engine;

public static class TweeningExtern
{
    public static bool IsTweening([NotNullWhen(true)] this Tween? tween) => tween is { IsPlaying: true };
}
