/*
 * Sets the RemoveOrderRune mark in the rules to 1; no rune is touched here.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("RemoveOrderRune", "")]
internal sealed class RemoveOrderRune : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.RemoveOrderRune = 1;
}
