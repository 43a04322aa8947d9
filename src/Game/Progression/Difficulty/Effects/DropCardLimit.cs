namespace Dusmere.Difficulty;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>Takes any number of pairs such as "2-1"; a later pair of the same key replaces the earlier one.</summary>
[GameDifficultyEffectAttr("DropCardLimit", "int-int;...")]
internal sealed class DropCardLimit : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            foreach (var pair in paras.Skip(1).Select(text => text.ToIntList('-')).Where(pair => pair.Count >= 2))
            {
                diff.MonDropCardLimit[pair[0]] = pair[1];
            }
        }
    }
}
