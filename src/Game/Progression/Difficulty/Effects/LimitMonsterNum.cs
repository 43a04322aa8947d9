/*
 * Sets the monster limit to the entry's number, replacing the inherited one; the built-in level
 * holds -1.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;
using Dusmere.Game;

[GameDifficultyEffectAttr("LimitMonsterNum", "int")]
internal sealed class LimitMonsterNum : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.monsterLimit = paras[1].ToInt();
        }
    }
}
