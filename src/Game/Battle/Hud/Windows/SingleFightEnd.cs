/*
 * Sorts a finished fight into escape, victory or defeat. An escape starts the fight again at once,
 * a victory does so after its notice, and a defeat asks first whether to fight again or quit the
 * game.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The end of a fight that belongs to no run. It is shown like any other; the only way on is the same fight again.</summary>
internal static class SingleFightEnd
{
    public static void Begin(BattleEventBattleEnd end)
    {
        if (end.Result.isEscape == 1)
        {
            Again();
        }
        else if (end.Result.isWin == 1)
        {
            var hero = PlayerData.Instance.Hero;
            // Taken before the gain is written, because the settlement is told the level and
            // experience the hero had before.
            var before = (hero.level, hero.exp);
            // The sum stops at what the next level needs: 80 and a reward of 50 with a need of 100
            // give 100. The level itself isn't touched here.
            hero.exp = int.Min(hero.exp + end.Result.rewardExpNum, ConfigureManager.Instance.GetLevelUp(hero.level + 1)?.exp ?? 0);
            var spoils = Settlement.GetBattleClearUiInfo(end.Result, before.level, before.exp);
            new BattleClearNotice(spoils, end.Result.isDropMeteor == 1).Ask(Again);
        }
        else
        {
            new Defeat().Ask();
        }
    }

    public static void Again()
    {
        RunRoads.StopBattle();
        // Hero's job and monster stay the same, while the last number is drawn afresh.
        var fight = new SingleFight(
            (Job_Type)PlayerData.Instance.Hero.job, BattleView_FightScene.FightMonster, ShowRandom.Current.Range(1, int.MaxValue));
        RunStage.Current.EnterBattle(fight.Prepare());
    }

    private sealed class Defeat() : DefeatPrompt(isGiveUp: false)
    {
        public override void BackBeforeBattle() => Finish(static _ => Again());

        public override void Abandon() => Finish(static _ => Host.Current?.Quit());
    }
}
