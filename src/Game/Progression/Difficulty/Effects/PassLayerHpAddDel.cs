/*
 * Sets the share of hit points regained on passing a layer, replacing the inherited one;
 * unreadable text gives 0.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("PassLayerHpAddDel", "number")]
internal sealed class PassLayerHpAddDel : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.PassLayerHpRegainPercent = Fraction(paras[1]);
        }
    }
}
