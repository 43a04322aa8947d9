/*
 * Answers to the key "RandomCurseCard" and sets the switch that IsPassCurseCardOpen tests.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("RandomCurseCard", "")]
internal sealed class PassLayerGetRandomCard : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenPassCurseCard = 1;
}
