/*
 * Turns on the switch that IsTwoBossOpen tests for being exactly 1.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("OpenTwoBoss", "")]
internal sealed class OpenTwoBoss : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenTwoBoss = 1;
}
