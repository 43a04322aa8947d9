/*
 * Turns on the monster bribe switch, which later levels inherit when they copy these rules.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("BribeMonster", "")]
internal sealed class BribeMonster : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.OpenBribeMonster = 1;
}
