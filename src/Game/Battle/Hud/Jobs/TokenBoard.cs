namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A board of signs that light up. Which buffs they stand for is written in its template.</summary>
public abstract class TokenBoard : JobFeatureBoard
{
    private List<JobToken>? tokens;

    public override void Refresh(BattleDataCenter battle)
    {
        foreach (var token in tokens ??= Object.GetAllBelow<JobToken>(includeHidden: true))
        {
            token.Show(battle.BattleDataPlayer);
        }
    }
}
