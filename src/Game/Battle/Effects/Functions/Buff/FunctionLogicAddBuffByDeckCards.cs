namespace Dusmere.Game;

/// <summary>Parameters: side; buff; layers for each card in the deck.</summary>
[BattleFunction("AddBuffByDeckCards")]
public sealed class FunctionLogicAddBuffByDeckCards : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(3) * RoleOfSide(value.Int(1)).DeckNum);
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(2), layers, role, intention));
    }
}
