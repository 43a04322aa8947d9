namespace Dusmere.Game;

/// <summary>A buff by the cards of a deck. Parameters: whose, 0 the acting role's; buff; layers for each.</summary>
[BattleFunction("AddBuffByDeckCards", "int;Buff;number")]
public sealed class FunctionLogicAddBuffByDeckCards : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "Function-AddBuffByDeckCards para is error!{0}" };

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(3) * RoleOfSide(value.Int(1)).DeckNum);
        QueueBuff(value.Int(2), layers);
    }
}
