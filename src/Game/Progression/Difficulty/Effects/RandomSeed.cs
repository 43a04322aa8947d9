/*
 * Turns on the random seed switch, which starts at 0 on level 0.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("RandomSeed", "")]
internal sealed class RandomSeed : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenRandomSeed = 1;
}
