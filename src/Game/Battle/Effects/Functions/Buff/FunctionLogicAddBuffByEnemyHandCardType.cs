namespace Dusmere.Game;

/// <summary>A buff by hand cards of a type. Parameters: whose, 0 the acting role's; card type; buff; layers for each.</summary>
[BattleFunction("AddBuffByHandCardType", "int;CardType;Buff;number")]
public sealed class FunctionLogicAddBuffByEnemyHandCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Reported };

    protected override void Execute(ParameterText value)
    {
        int cards = BattleData_Role.GetCardsNumByType(RoleOfSide(value.Int(1)).cardHands, value.Int(2));
        QueueBuff(value.Int(3), (int)(value.Float(4) * cards));
    }
}
