namespace Dusmere.Game;

/// <summary>Parameter: share of the target's maximum HP.</summary>
[BattleFunction("AddMaxHpByPercent")]
public sealed class FunctionLogicAddMaxHpByPercent : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share)
    {
        int max = AimRole.heroData.maxhp;
        Queue(new StrikeCommandChangeMaxHealth(isPlayer, isTargetSelf, int.Max((int)(share * max), 1 - max)));
    }
}
