/*
 * Writes aimValue unbounded to both the standard and the current rate, so the two agree afterwards
 * and whatever either held before is lost.
 */
namespace Dusmere.Game;

/// <summary>Sets the target's chance of a critical hit.</summary>
public sealed class StrikeCommandSetCriticalRate(bool isPlayer, bool isTargetSelf, float aimValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float aimValue { get; } = aimValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.StandardCritalRate = aimValue;
        hero.CurrentCritalRate = aimValue;
    }

    public override string ToString() => $"{base.ToString()};{aimValue}";
}
