namespace Dusmere.Game;

/// <summary>A card is held or let go; while it is held, the monster's bars show what would be left.</summary>
public sealed class BattleEventDragCardTip(bool mouseDown) : BattleEventBase
{
    public BattleEventDragCardTip(CardSimulateResult result)
        : this(mouseDown: true) => (num, shieldNum, hp) = (result.damage, result.shield, result.hp);

    public bool mouseDown { get; } = mouseDown;

    /// <summary>The card's damage.</summary>
    public int num { get; }

    public int shieldNum { get; }

    public int hp { get; }
}

public sealed class BattleEventTipCardSimulatorResult(CardSimulateResult simulateResult) : BattleEventBase
{
    public CardSimulateResult simulateResult { get; } = simulateResult;
}
