namespace Dusmere.Game;

/// <summary>As "AddBuffByCardValue", but to the other side.</summary>
[BattleFunction("AddOppoBuffByCardValue")]
public sealed class FunctionLogicAddOppoBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        if (CardBelongTo is { } card)
        {
            Queue(new StrikeCommandAddBuffByCardValue(isPlayer, isTargetSelf, card, value.Int(1), value.Int(2), value.Int(3), role.oppositeRole));
        }
    }
}
