namespace Dusmere.Game;

/// <summary>Marks hand cards. Parameters: card ids; 1 when they stay in the hand at the end of the turn.</summary>
[BattleFunction("ChangeReserveByIds", "NewCard-...;flag")]
public sealed class FunctionLogicChangeCardReserveAttributeById : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        foreach (int id in value.IntList(1))
        {
            Queue(new StrikeCommandChangeCardReserveAttributeById(isPlayer, isTargetSelf, id, value.Int(2) == 1));
        }
    }
}
