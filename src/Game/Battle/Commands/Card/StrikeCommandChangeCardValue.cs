namespace Dusmere.Game;

/// <summary>Changes a number that a card keeps; it never falls below 0.</summary>
public sealed class StrikeCommandChangeCardValue(bool isPlayer, bool isTargetSelf, BattleData_Card? card, int valueIndex, float value)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Card? Card { get; } = card;

    public int ValueIndex { get; } = valueIndex;

    public float Value { get; } = value;

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (Card is not null)
        {
            Card.SavedValue[ValueIndex] = float.Max(0, Card.SavedValue[ValueIndex] + Value);
        }
    }
}
