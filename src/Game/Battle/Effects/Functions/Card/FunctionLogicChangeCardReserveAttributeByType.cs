namespace Dusmere.Game;

/// <summary>Marks hand cards. Parameters: card types; 1 when they stay in the hand at the end of the turn.</summary>
[BattleFunction("ChangeReserveByTypes", "CardType-...;flag")]
public sealed class FunctionLogicChangeCardReserveAttributeByType : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        foreach (int type in value.IntList(1))
        {
            Queue(new StrikeCommandChangeCardReserveAttributeByType(isPlayer, isTargetSelf, type, value.Int(2) == 1));
        }
    }
}
