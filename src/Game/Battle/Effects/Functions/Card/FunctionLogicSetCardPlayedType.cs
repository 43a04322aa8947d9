namespace Dusmere.Game;

/// <summary>Decides where the card being played goes this once. Parameter: 1 hand, 2 deck, 3 grave, 4 out of the battle.</summary>
[BattleFunction("SetCardPlayedType", "int")]
public sealed class FunctionLogicSetCardPlayedType : FunctionVKRBattleBase<int>
{
    protected override void ExecuteTargetOtherCommonds(int place)
    {
        if (strikesFlowManager.GetCommondsByType<StrikeCommandPlayACard>() is [var play, ..])
        {
            play.CardPlayedTypeOnce = (ECardPlayedTypeOnce)place;
        }
    }
}
