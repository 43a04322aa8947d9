namespace Dusmere.Game;

/// <summary>As "AddCriticalRate", for the rate that one buff rolls on its own.</summary>
[BattleFunction("AddIndependentCritRate", "number")]
public sealed class FunctionLogicAddIndependentCritRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added)
    {
        var hero = AimRole.heroData;
        hero.StandardIndependentCritalRate = CritUtils.AddCrit(hero.StandardIndependentCritalRate, added);
        hero.CurrentIndependentCritalRate = hero.StandardIndependentCritalRate;
        Queue(new StrikeCommandAddIndependentCritRate(isPlayer, isTargetSelf, added));
    }
}
