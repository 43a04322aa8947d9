namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// How one resolved intention is shown: as its row says, and where that says nothing, by what it did. So a new card is never mute.
/// A row that wants no effect or no words writes 0.
/// </summary>
public sealed record IntentionLook(IReadOnlyList<string> Moves, SideLook OnSelf, SideLook OnEnemy)
{
    private static readonly IntentionLook Nothing = new([], default, default);

    public bool HasEffect => OnSelf.Effect is not null || OnEnemy.Effect is not null;

    /// <summary>It takes a time of its own in the replay.</summary>
    public bool IsShown => Moves.Count > 0 || HasEffect;

    public static IntentionLook Of(CapturedBattleData captured)
    {
        if (captured.Intention is not { IsInternalIntentionMaskAnim: false, getConfig: var row } intention)
        {
            return Nothing;
        }

        var moves = intention.IsHasAction ? intention.attackActions : UsualLooks.MovesOf(captured);
        var onSelf = Written(row.selfEffect, row.selfFloatText, UsualLooks.On(captured.IsActionPlayer, captured));
        var onEnemy = Written(row.enemyEffect, row.enemyFloatText, UsualLooks.On(!captured.IsActionPlayer, captured));

        // What is done to the opponent from afar is seen flying there.
        if (onSelf.Effect is null && onEnemy.Effect is not null && moves is [var move, ..] && !RoleAnimator.IsCloseBlow(move))
        {
            onSelf = onSelf with { Effect = UsualLooks.Missile };
        }

        return new IntentionLook(moves, onSelf, onEnemy);
    }

    private static SideLook Written(string? effect, string? textKey, SideLook usual) => usual with
    {
        Effect = effect == "0" ? null : effect.IsHasContent() ? effect : usual.Effect,
        Text = textKey == "0" ? null : textKey.IsHasContent() ? LocalizationManager.Instance.GetString(textKey) : usual.Text,
    };
}
