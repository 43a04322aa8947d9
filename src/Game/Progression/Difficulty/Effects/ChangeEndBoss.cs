/*
 * Names the monster id that replaces the end boss; until an entry sets it, the rules hold -1.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;
using Dusmere.Game;

[GameDifficultyEffectAttr("ChangeEndBoss", "MonsterConfig")]
internal sealed class ChangeEndBoss : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.ReplaceEndBoss = paras[1].ToInt();
        }
    }
}
