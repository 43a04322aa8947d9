namespace Dusmere.Game;

/// <summary>
/// Tells by costs and conditions alone whether a card can be played. The battle asks a preview instead, which also knows the buffs.
/// </summary>
public static class BattleCardLogicManager
{
    public static bool IsCanPlayCard(BattleData_Card card, BattleData_Role? role) =>
        role is not null && role.MpAll >= card.temp_ManaCost && role.Action >= card.TempActionCost && card.AreConditionsFit(role);
}
