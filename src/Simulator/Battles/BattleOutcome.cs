/*
 * Boils a finished battle down to values that can be compared as a whole, so two outcomes are
 * equal only if they agree in each of them.
 */
namespace Dusmere.Simulator;

using Dusmere.Game;

/// <summary>How a battle ended. Life is a share of the hero's maximum.</summary>
public readonly record struct BattleOutcome(double LifeLost, int Rounds, long Plays, int MonsterLife, int Gold)
{
    internal static BattleOutcome Of(HeadlessBattle battle, long plays)
    {
        // Loss counts from the life brought in: entering with 50 of 80 and ending on 30 gives
        // 0.25.
        var (before, hero) = (battle.Center.BattleInfo.PlayerBattleDataBattleIn!, battle.Center.BattleDataPlayer.heroData);
        return new(
            (double)(before.hp - hero.hp) / before.maxhp,
            battle.Center.CurrentRoundNum,
            plays,
            battle.Center.BattleDataMonster.heroData.hp,
            hero.coin);
    }
}
