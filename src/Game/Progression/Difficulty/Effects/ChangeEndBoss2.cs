/*
 * Names the second end boss's replacement in its own field, which starts at 0, unlike the first's
 * -1.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;
using Dusmere.Game;

[GameDifficultyEffectAttr("ChangeEndBoss2", "MonsterConfig")]
internal sealed class ChangeEndBoss2 : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.ReplaceEndBoss2 = paras[1].ToInt();
        }
    }
}
