/*
 * Scales StandardCritalRate and copies the result to CurrentCritalRate: standard 0.2, current 0.5
 * and multiple 2 leave both at 0.4.
 */
namespace Dusmere.Game;

/// <summary>Multiplies the target's chance of a critical hit.</summary>
public sealed class StrikeCommandDoubleCriticalRate(bool isPlayer, bool isTargetSelf, float multiple)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _multiple { get; } = multiple;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.StandardCritalRate *= _multiple;
        hero.CurrentCritalRate = hero.StandardCritalRate;
    }
}
