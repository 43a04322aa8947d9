namespace Dusmere.Game;

// Buffs by something of a side: 0 is the acting role, any other number its opposite.

/// <summary>Parameters: side; buff; layers for each action point.</summary>
[BattleFunction("AddBuffByActionNum")]
public sealed class FunctionLogicAddBuffByActionNum : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(3) * RoleOfSide(value.Int(1)).Action);
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(2), layers, role, intention));
    }
}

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

/// <summary>Parameters: card type, 0 any; cards for each layer; buff. Counts the acting role's hand, deck and grave.</summary>
[BattleFunction("AddBuffBySelfAllCardType")]
public sealed class FunctionLogicAddBuffBySelfAllCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        int type = value.Int(1);
        int cards = type == 0 ? role.AllCardNum : role.FindAllCardNumWithType(type);
        if (value.Float(2) != 0)
        {
            Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(3), (int)(cards / value.Float(2)), role, intention));
        }
    }
}

/// <summary>Parameters: buff; layers for each point; property word of the acting role.</summary>
[BattleFunction("AddBuffBySelfProperty")]
public sealed class FunctionLogicAddBuffBySelfProperty : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(2) * role.getPropertyValueByConfig(value[3]));
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(1), layers, role, intention));
    }
}

/// <summary>Parameters: side; buff; layers for each frozen hand card.</summary>
[BattleFunction("AddBuffByHandFreeze")]
public sealed class FunctionLogicAddBuffByHandFreeze : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddBuffByHandFreeze(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
