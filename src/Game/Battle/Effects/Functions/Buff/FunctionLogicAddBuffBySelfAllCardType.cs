namespace Dusmere.Game;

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
