namespace Dusmere.Game;

[BattleFunction("AddIndependentCritRate")]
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
