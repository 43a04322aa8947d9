namespace Dusmere.Game;

/// <summary>A moment of the battle: whose it is, and for some moments what it is about.</summary>
public abstract class TimingVKRBase(ETiming timing, BattleData_Role? role, BattleData_Intention? intention = null) : BattleEventBase
{
    public ETiming Timing { get; } = timing;

    /// <summary>None at the start and the end of the battle.</summary>
    public BattleData_Role? role { get; } = role;

    public BattleData_Intention? IntentionBelongTo { get; } = intention;

    /// <summary>What fires now joins the card being played instead of being dealt with on its own.</summary>
    public bool isInsertInCard => Timing == ETiming.WhenCardEffectMulti;

    public override string ToString() =>
        $"<{(role is null ? "" : role.Name() + "-")}{IntentionBelongTo?.FullName}-{GetType().Name["Timing".Length..]}>";
}
