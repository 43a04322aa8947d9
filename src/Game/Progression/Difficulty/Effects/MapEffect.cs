/*
 * Turns on the map effect switch for this level and those copied from it.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("MapEffect", "")]
internal sealed class MapEffect : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenMapEffect = 1;
}
