namespace Dusmere.Game;

/// <summary>Heals or hurts by a share of the target's maximum HP. A loss leaves at least 1, and never wakes the dead.</summary>
[BattleFunction("AddHpByPercent", "number")]
public sealed class FunctionLogicAddHpByPercent : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share)
    {
        var hero = AimRole.heroData;
        int change = int.Max((int)(hero.maxhp * share), 1 - hero.hp);
        if (share >= 0 || change <= 0)
        {
            Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change));
        }
    }
}
