namespace Dusmere.Game;

/// <summary>Heals or hurts the target until it has so many HP.</summary>
[BattleFunction("SetHpValue", "int")]
public sealed class FunctionLogicSetHpValue : FunctionVKRBattleBase<int>
{
    protected override void Execute(int hp) => Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, hp - AimRole.heroData.hp));
}
