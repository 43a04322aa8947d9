namespace Dusmere.Game;

/// <summary>Cards of some ids come to the hand. Parameters: how many can be chosen; zone (1 deck, 2 grave); card ids.</summary>
[BattleFunction("SearchCardToHandByIdList", "int;zone;NewCard-...")]
public sealed class FunctionLogicSearchCardToHandByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Reported };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSearchCardToHandByIdList(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.IntList(3)));
}
