namespace Dusmere.Game;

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
