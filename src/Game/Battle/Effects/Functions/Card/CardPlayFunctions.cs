namespace Dusmere.Game;

/// <summary>Decides where the card being played goes this once. Parameter: 1 hand, 2 deck, 3 grave, 4 out of the battle.</summary>
[BattleFunction("SetCardPlayedType")]
public sealed class FunctionLogicSetCardPlayedType : FunctionVKRBattleBase<int>
{
    protected override void ExecuteTargetOtherCommonds(int place)
    {
        if (!IsSimulating && strikesFlowManager.GetCommondsByType<StrikeCommandPlayACard>() is [var play, ..])
        {
            play.CardPlayedTypeOnce = (ECardPlayedTypeOnce)place;
        }
    }
}

/// <summary>The target's next card acts twice. Parameters: a number that is only shown; 1 when that card then leaves the battle.</summary>
[BattleFunction("SetNextCardTwice")]
public sealed class FunctionLogicSetNextCardTwice : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int isExile) => Queue(new StrikeCommandSetNextCardTwice(isPlayer, isTargetSelf, count, isExile));
}

/// <summary>Parameters: card ids joined by "-"; 1 when they stay in the hand at the end of the turn.</summary>
[BattleFunction("ChangeReserveByIds")]
public sealed class FunctionLogicChangeCardReserveAttributeById : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value)
    {
        foreach (int id in value.IntList(1))
        {
            Queue(new StrikeCommandChangeCardReserveAttributeById(isPlayer, isTargetSelf, id, value.Int(2) == 1));
        }
    }
}

/// <summary>Parameters: card types joined by "-"; 1 when they stay in the hand at the end of the turn.</summary>
[BattleFunction("ChangeReserveByTypes")]
public sealed class FunctionLogicChangeCardReserveAttributeByType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value)
    {
        foreach (int type in value.IntList(1))
        {
            Queue(new StrikeCommandChangeCardReserveAttributeByType(isPlayer, isTargetSelf, type, value.Int(2) == 1));
        }
    }
}
