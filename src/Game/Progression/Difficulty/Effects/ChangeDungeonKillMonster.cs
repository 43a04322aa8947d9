/*
 * Replaces the dungeon's kill count of 6 and marks it as changed; a later level's entry overrides
 * the number again.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;
using Dusmere.Game;

[GameDifficultyEffectAttr("ChangeDungeonKillMonster", "int")]
internal sealed class ChangeDungeonKillMonster : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.OpenChangeDungeonNeedKillMonster = 1;
            diff.NeedKillNum = paras[1].ToInt();
        }
    }
}
