namespace Dusmere.Game;

using System.Collections.Generic;
using System.Runtime.CompilerServices;

/// <summary>
/// One resolved intention on its way to the view: what it did, and the battle as it was right after. The view replays it
/// later, when the battle has long moved on.
/// </summary>
public sealed partial class CapturedBattleData(
    BattleDataCenter battleDataCenter, BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> strikeComonds)
{
    public BattleDataCenter battleDataCenter { get; } = battleDataCenter;

    public BattleData_Intention? Intention { get; } = intention;

    /// <summary>In the order in which they were applied.</summary>
    public IReadOnlyList<BaseBattleStrikeCommand> strikeComonds { get; } = strikeComonds;

    /// <summary>While a role of the picture is dead, only deaths and rebirths are acted out.</summary>
    public bool IsDeathCantPlayAnim { get; set; } = true;

    /// <summary>Tells the intentions of one play apart; 0 without one.</summary>
    public int IntentionHash { get; } = intention is null ? 0 : RuntimeHelpers.GetHashCode(intention);

    public bool IsActionPlayer { get; } = intention is { IsActionPlayer: true };

    public BattleData_Role CaptureActionRole => battleDataCenter.GetTargetRole(IsActionPlayer);

    public override string ToString() => $"{Intention?.keyName}_{strikeComonds.Count}";
}
