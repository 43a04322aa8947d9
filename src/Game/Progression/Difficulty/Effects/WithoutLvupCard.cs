/*
 * Clears the flag that allows level-up card drops, which is true on level 0.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("WithoutLvupCard", "")]
internal sealed class WithoutLvupCard : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.IsCanDropLvupCard = false;
}
