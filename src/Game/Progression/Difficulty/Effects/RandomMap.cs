/*
 * Turns on the switch that IsRandomMapOpen tests for being exactly 1.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("RandomMap", "")]
internal sealed class RandomMap : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenRandomMap = 1;
}
