/*
 * Collects re-priced cards while subclasses handle each selected card, then raises one refresh for
 * the whole list when the selection finishes.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A choice of cards that then cost something else.</summary>
public abstract class StrikeCommandCostChoice(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public List<BattleData_Card> cardListToRefreshCost { get; } = [];

    /// <summary>
    /// Both flags are fixed to true, whatever side this command itself was made for.
    /// </summary>
    protected override void OnSelectCardFinish() =>
        dataCenter.Events.Raise(new StrikeCommandRefreshCostInternal(isPlayer: true, isTargetSelf: true, cardListToRefreshCost));
}
