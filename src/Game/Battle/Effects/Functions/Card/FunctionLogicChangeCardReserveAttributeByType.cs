namespace Dusmere.Game;

/// <summary>Marks hand cards. Parameters: card types joined by "-"; 1 when they stay in the hand at the end of the turn.</summary>
[BattleFunction("ChangeReserveByTypes")]
public sealed class FunctionLogicChangeCardReserveAttributeByType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Ids, Whole);

    protected override void Execute(ParameterText value)
    {
        foreach (int type in value.IntList(1))
        {
            Queue(new StrikeCommandChangeCardReserveAttributeByType(isPlayer, isTargetSelf, type, value.Int(2) == 1));
        }
    }
}
