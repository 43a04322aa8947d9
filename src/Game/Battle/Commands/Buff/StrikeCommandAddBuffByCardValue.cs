/*
 * Multiplies a number saved on the card by a ratio, read when the command is applied; the cast
 * drops fractions, so 1.5 times 3 gives 4.
 */
namespace Dusmere.Game;

/// <summary>Layers by a number that a card keeps.</summary>
public sealed class StrikeCommandAddBuffByCardValue(
    bool isPlayer, bool isTargetSelf, BattleData_Card card, int valueIndex, int buffId, float layer)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        Give(dataCenter, buffId, (int)(layer * card.SavedValue[valueIndex]), source: null);
}
