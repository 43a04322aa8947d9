namespace Dusmere.Game;

/// <summary>Changes the target's chance to evade; it never falls below 0.</summary>
public sealed class StrikeCommandAddFlee(bool isPlayer, bool isTargetSelf, float addValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _addValue { get; } = addValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.fleeRate = float.Max(0, hero.fleeRate + _addValue);
    }

    public override string ToString() => $"{base.ToString()};{_addValue}";
}
