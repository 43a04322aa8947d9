namespace Dusmere.Game;

/// <summary>A buff by the acting role's hand, deck and grave. Parameters: card type, 0 any; cards for each layer; buff.</summary>
[BattleFunction("AddBuffBySelfAllCardType", "CardType;number;Buff")]
public sealed class FunctionLogicAddBuffBySelfAllCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Reported };

    protected override void Execute(ParameterText value)
    {
        int type = value.Int(1);
        int cards = type == 0 ? role.AllCardNum : role.FindAllCardNumWithType(type);
        if (value.Float(2) != 0)
        {
            QueueBuff(value.Int(3), (int)(cards / value.Float(2)));
        }
    }
}
