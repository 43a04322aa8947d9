namespace Dusmere.Game;

/// <summary>Parameters: from zone; how many; to zone (0 hand, 1 deck, 2 grave).</summary>
[BattleFunction("RandomCopyCardFromTo")]
public sealed class FunctionLogicRandomCopyCardFromTo : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomCopyCardFromTo(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
