namespace Dusmere.Game;

using System;

/// <summary>Pays for a played card and takes it out of the hand; the first intention of every card.</summary>
[BattleFunction("ExecuteCardCost", "")]
public sealed class FunctionLogicExecuteCardCost : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        var card = CardBelongTo ?? throw new InvalidOperationException("Only a card pays a card's cost.");

        // A printed cost below 0 means that the card has no cost of that kind, whatever effects do to it.
        if (card.config.actionCost >= 0)
        {
            Queue(new StrikeCommandActionChange(isPlayer, isTargetSelf: true, -card.TempActionCost, isSetValue: false) { isCost = true });
        }

        if (!IsSimulating)
        {
            Queue(new StrikeCommandRefreshCostInternal(isPlayer: true, isTargetSelf: true, [card]));
        }

        if (card.config.manaCost >= 0)
        {
            Queue(new StrikeCommandManaCost(isPlayer, isTargetSelf: true, -card.temp_ManaCost));
        }

        Queue(new StrikeCommandPlayACard(isPlayer, isTargetSelf: true, card));
    }
}
