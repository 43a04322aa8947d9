namespace Dusmere.Game;

/// <summary>Changes a number that the acting card keeps. Parameters: which, from 1; change.</summary>
[BattleFunction("ChangeCardValue")]
public sealed class FunctionLogicChangeCardValue : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int index, float change) =>
        Queue(new StrikeCommandChangeCardValue(isPlayer, isTargetSelf, CardBelongTo, index, change));
}

[BattleFunction("ChangeMaxCardValue")]
public sealed class FunctionLogicChangeMaxCardValue : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeMaxCardValue(isPlayer, isTargetSelf, change));
}

/// <summary>A hit by a number that the acting card keeps. Parameters: which, from 1; factor.</summary>
[BattleFunction("DamageByCardValue")]
public sealed class FunctionLogicDamageByCardValue : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int index, float factor)
    {
        if (CardBelongTo is { } card)
        {
            var crit = CritUtils.ExcuteCritData(role, intention, strikesFlowManager);
            int damage = (int)(card.SavedValue[index] * factor);
            Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.PhysicalDamage, damage, crit));
        }
    }
}
