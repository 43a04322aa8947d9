namespace Dusmere.Game;

/// <summary>A buff by the share of its HP that the acting role has lost. Parameters: buff; percent of lost HP for each layer.</summary>
[BattleFunction("AddBuffByLostHpPercent", "Buff;int")]
public sealed class FunctionLogicAddBuffByLostHpPercent : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffId, int step)
    {
        var hero = role.heroData;
        if (step != 0 && hero.maxhp > 0)
        {
            int layers = (hero.maxhp - hero.hp) * 100 / hero.maxhp / step;
            QueueBuff(buffId, layers);
        }
    }
}
