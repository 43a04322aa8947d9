/*
 * Adds one layer per entry, on top of those copied from earlier levels.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("AddLayer", "")]
internal sealed class AddLayer : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.LayerAdd++;
}
