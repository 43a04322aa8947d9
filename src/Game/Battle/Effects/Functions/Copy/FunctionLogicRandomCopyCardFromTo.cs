namespace Dusmere.Game;

/// <summary>Copies random cards. Parameters: from zone; how many; to zone (0 hand, 1 deck, 2 grave).</summary>
[BattleFunction("RandomCopyCardFromTo", "zone;int;zone")]
public sealed class FunctionLogicRandomCopyCardFromTo : FunctionVKRBattleBase<ParameterText>, ICopiesCards
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicRandomCopyCardFromTo para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomCopyCardFromTo(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
