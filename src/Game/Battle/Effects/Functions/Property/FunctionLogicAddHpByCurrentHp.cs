namespace Dusmere.Game;

/// <summary>Heals or hurts. Parameter: percent of the target's current HP.</summary>
[BattleFunction("AddHpByCurrentHp", "int")]
public sealed class FunctionLogicAddHpByCurrentHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int percent) =>
        Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, percent * AimRole.heroData.hp / 100));
}
