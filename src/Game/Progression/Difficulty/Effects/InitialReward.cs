/*
 * Turns on the initial reward switch; a repeated entry changes nothing, as it only sets 1.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("InitialReward", "")]
internal sealed class InitialReward : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenInitialReward = 1;
}
