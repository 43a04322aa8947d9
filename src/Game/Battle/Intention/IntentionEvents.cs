namespace Dusmere.Game;

/// <summary>The buff intentions that were added while a moment of the battle was dealt with are due.</summary>
public sealed class EventDealNewAddBuffIntentionsAtTiming(TimingVKRBase timing) : BaseEvent
{
    public TimingVKRBase Timing { get; } = timing;
}

public sealed class EnemyIsAttackingEvent(StrikesFlowManager strikeFlow) : BattleEventBase
{
    public StrikesFlowManager StrikesFlowManager { get; } = strikeFlow;
}
