/*
 * Replaces the hand limit of 10 and sets the switch that marks it as changed; without a parameter
 * both stay.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;
using Dusmere.Game;

[GameDifficultyEffectAttr("ChangeCardLimit", "int")]
internal sealed class ChangeCardLimit : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.OpenChangeHandCardLimit = 1;
            diff.HandCardLimit = paras[1].ToInt();
        }
    }
}
