namespace Dusmere.Game;

/// <summary>Steals cards of some ids from the target. Parameters: how many can be chosen; zone (1 deck, 2 grave); card ids.</summary>
[BattleFunction("StealCardToHandByIdList", "int;zone;NewCard-...")]
public sealed class FunctionLogicStealCardToHandByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Reported };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandStealCardToHandByIdList(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.IntList(3)));
}
