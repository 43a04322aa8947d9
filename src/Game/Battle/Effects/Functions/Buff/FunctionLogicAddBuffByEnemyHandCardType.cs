namespace Dusmere.Game;

/// <summary>Parameters: side; card type; buff; layers for each hand card of the type.</summary>
[BattleFunction("AddBuffByHandCardType")]
public sealed class FunctionLogicAddBuffByEnemyHandCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value)
    {
        int cards = BattleData_Role.GetCardsNumByType(RoleOfSide(value.Int(1)).cardHands, value.Int(2));
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(3), (int)(value.Float(4) * cards), role, intention));
    }
}
