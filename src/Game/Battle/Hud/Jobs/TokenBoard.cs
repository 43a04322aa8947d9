namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A board of signs that light up. Which buffs they stand for is written in its template.</summary>
public abstract class TokenBoard : JobFeatureBoard
{
    private List<JobToken>? tokens;

    /// <summary>What a gain sounds like; nothing where the hero himself is seen and heard to gain the buff.</summary>
    protected virtual string? SoundOfGain => null;

    public override void Refresh(BattleDataCenter battle)
    {
        bool isGain = false;
        foreach (var token in tokens ??= Object.GetAllBelow<JobToken>(includeHidden: true))
        {
            isGain |= token.Show(battle.BattleDataPlayer);
        }

        if (isGain && SoundOfGain is { } sound)
        {
            AudioManager.Shot(sound);
        }
    }
}
