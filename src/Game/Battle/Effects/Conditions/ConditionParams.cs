namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>What one test of conditions may look at, besides the battle itself.</summary>
public sealed class ConditionParams
{
    /// <summary>Only a role: whether a card or a skill may be used.</summary>
    public ConditionParams(BattleData_Role intentionRole) => this.intentionRole = intentionRole;

    /// <summary>The role on whose behalf the test runs.</summary>
    public BattleData_Role intentionRole { get; }

    public BattleData_Role OppositeRole => intentionRole.oppositeRole;

    public IReadOnlyList<IntentionCommands> curStrikeCommonds { get; private init; } = [];

    public IReadOnlyList<IntentionCommands> lastStrikeCommonds { get; private init; } = [];

    /// <summary>The intentions dealt with in this step of the battle.</summary>
    public IReadOnlyList<TempIntentionParams> lastIntentions { get; private init; } = [];

    /// <summary>The intention that is being answered, if any.</summary>
    public BattleData_Intention? currentTimingIntention { get; private init; }

    public BattleData_Card? lastCardPlayed { get; private init; }

    public BattleData_Card? lastDrawCard { get; private init; }

    public BattleData_Card? lastDiscardCard { get; private init; }

    /// <summary>The moment that is being answered, if any.</summary>
    public TimingVKRBase? timing { get; private init; }

    public BattleData_Role RoleOfSide(bool isOpposite) => isOpposite ? intentionRole.oppositeRole : intentionRole;

    public static ConditionParams InBattle(
        BattleData_Role role,
        IReadOnlyList<TempIntentionParams> lastIntentions,
        BattleData_Intention? currentTimingIntention = null,
        IReadOnlyList<IntentionCommands>? lastStrikeCommonds = null,
        IReadOnlyList<IntentionCommands>? curStrikeCommonds = null,
        TimingVKRBase? timing = null)
    {
        var info = role.dataCenter.BattleInfo;
        return new ConditionParams(role)
        {
            lastIntentions = lastIntentions,
            currentTimingIntention = currentTimingIntention,
            lastStrikeCommonds = lastStrikeCommonds ?? [],
            curStrikeCommonds = curStrikeCommonds ?? [],
            timing = timing,
            lastCardPlayed = info.lastCardPlayed,
            lastDrawCard = info.LastDrawCard,
            lastDiscardCard = info.lastDiscardCard,
        };
    }
}
