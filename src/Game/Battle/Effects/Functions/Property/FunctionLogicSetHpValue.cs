namespace Dusmere.Game;

/// <summary>Parameter: the HP that the target has afterwards.</summary>
[BattleFunction("SetHpValue")]
public sealed class FunctionLogicSetHpValue : FunctionVKRBattleBase<int>
{
    protected override void Execute(int hp) => Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, hp - AimRole.heroData.hp));
}
