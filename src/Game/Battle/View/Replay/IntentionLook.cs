namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>How one resolved intention is shown.</summary>
public sealed record IntentionLook(IReadOnlyList<string> Moves, SideLook OnSelf, SideLook OnEnemy)
{
    public bool HasEffect => OnSelf.Effect is not null || OnEnemy.Effect is not null;

    /// <summary>It takes a time of its own in the replay.</summary>
    public bool IsShown => Moves.Count > 0 || HasEffect;

    public static IntentionLook Of(CapturedBattleData captured)
    {
        if (captured.Intention is not { getConfig: var row } intention)
        {
            return new IntentionLook([], default, default);
        }

        return new IntentionLook(
            intention.attackActions,
            new SideLook(Named(row.selfEffect), Words(row.selfFloatText)),
            new SideLook(Named(row.enemyEffect), Words(row.enemyFloatText)));
    }

    private static string? Named(string? cell) => cell.IsHasContent() && cell != "0" ? cell : null;

    private static string? Words(string? cell) => Named(cell) is { } key ? LocalizationManager.Instance.GetString(key) : null;
}
