/*
 * Sets the share of hit points a run begins with: "BirthLife;0.8" gives 0.8, unreadable text 0.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("BirthLife", "number")]
internal sealed class BirthLifePercent : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.InithpPercent = Fraction(paras[1]);
        }
    }
}
