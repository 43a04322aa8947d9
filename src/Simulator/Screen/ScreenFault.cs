namespace Dusmere.Simulator;

using System;

/// <summary>The screen has let the player down: it hangs, or shows or does something else than the rules.</summary>
public sealed class ScreenFault(string message) : Exception(message)
{
    public static void Compare(string what, string byTheRules, string? onScreen)
    {
        if (byTheRules != onScreen)
        {
            throw new ScreenFault($"{what}\n  rules  {byTheRules}\n  screen {onScreen}");
        }
    }
}
