namespace Dusmere.Difficulty;

using System.Collections.Generic;
using System.Globalization;
using Dusmere.Game;

/// <summary>One kind of entry in the effect cell of a difficulty level: changes the level's rules.</summary>
public abstract class GameDiffEffect
{
    /// <param name="diff">The rules to change.</param>
    /// <param name="paras">The entry's fields: the effect's key, then its parameters.</param>
    public abstract void ProcessDifficulty(GameDiffCulty diff, List<string> paras);

    /// <summary>Whether there is a parameter; without one the effect changes nothing.</summary>
    protected bool HasParameter(List<string> paras)
    {
        if (paras.Count > 1)
        {
            return true;
        }

        Debug.LogError(GetType().Name + " error!");
        return false;
    }

    /// <summary>A decimal number; 0 for any other text.</summary>
    protected static float Fraction(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float fraction) ? fraction : 0;
}
