namespace Dusmere.Game;

/// <summary>Raises the factor by what the acting role has lost of its HP. Parameters: step in percent; hundredths for each step.</summary>
[BattleFunction("AddCriticalDamageByLostHpPercent", "int;int")]
public sealed class FunctionLogicAddCriticalDamageByLostHpPercent : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int step, int perStep)
    {
        var hero = role.heroData;
        if (step > 0 && hero.maxhp > 0)
        {
            int steps = (hero.maxhp - hero.hp) * 100 / hero.maxhp / step;
            Queue(new StrikeCommandAddCriticalDamage(isPlayer, isTargetSelf, perStep * steps / 100f));
        }
    }
}
