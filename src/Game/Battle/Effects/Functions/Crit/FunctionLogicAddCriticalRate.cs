namespace Dusmere.Game;

/// <summary>Raises the rate at once, so that the hits of this round profit. Parameter: what is added.</summary>
[BattleFunction("AddCriticalRate", "number")]
public sealed class FunctionLogicAddCriticalRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added)
    {
        var hero = AimRole.heroData;
        hero.StandardCritalRate = CritUtils.AddCrit(hero.StandardCritalRate, added);
        hero.CurrentCritalRate = hero.StandardCritalRate;
        Queue(new StrikeCommandAddCriticalRate(isPlayer, isTargetSelf, added));
    }
}
