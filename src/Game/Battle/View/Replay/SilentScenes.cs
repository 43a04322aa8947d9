namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>What a replay acts out of its own accord: intentions with a movement and no commands.</summary>
internal static class SilentScenes
{
    public static CapturedBattleData Death(BattleData_Role role, BattleDataCenter state) =>
        Of(SyntheticIntention.CreateRoleDeathIntention(), role, state);

    public static CapturedBattleData Rebirth(BattleData_Role role) =>
        Of(SyntheticIntention.CreateRoleRebirthIntention(), role, role.dataCenter);

    private static CapturedBattleData Of(Intention row, BattleData_Role role, BattleDataCenter state) =>
        new(state, BattleData_Intention.CreateForView(new IntentionDefinition(row), role), []);
}
