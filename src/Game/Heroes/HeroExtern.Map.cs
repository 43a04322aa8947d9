namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

// What walking and a new floor do to the hero.
public static partial class HeroExtern
{
    private const int KeyCardsForTheLastPage = 3;

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>One step of a bleeding hero; it never takes the last point of life. Tells whether it took one.</summary>
    public static bool HeroMoveBleed(HeroData hero)
    {
        if (hero is not { bleedSteps: >= 1, hp: >= 2, bleedInterval: >= 1 })
        {
            return false;
        }

        bool isLoss = --hero.bleedSteps % hero.bleedInterval == 0;
        hero.hp -= isLoss ? 1 : 0;
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnPlayerHpChanged, hero.hp);
        return isLoss;
    }

    public static void ResetHeroMoveBleed(HeroData hero) => hero.bleedSteps = hero.bleedInterval = 0;

    public static void AddStartExp(Action? action) =>
        Run.AddExp(JobDataIncrement.GetStartExpIncrement(Run.Job), isCheckLvlUp: true, action);

    public static void AddPassDungeonExp(Action? action) =>
        Run.AddExp(JobDataIncrement.GetPassDungeonAddExpIncrement(Run.Job), isCheckLvlUp: true, action);

    public static void PassLayerGoldReward() => Run.AddCoin(JobDataIncrement.GetPassLayerGoldIncrement(Run.Job));

    /// <summary>A new floor heals fully, unless the difficulty lowers the share; a talent raises it again.</summary>
    public static void PasslayerHpRegain(HeroData hero) => Run.AddHP(LifeOnNextFloor(hero) - hero.hp, needCheck: false);

    /// <summary>What he will have after that.</summary>
    public static int LifeOnNextFloor(HeroData hero)
    {
        float share = Run.Rules.PassLayerHpRegainPercent + JobDataIncrement.GetPassDungeonRecoverHpIncrement(Run.Job);
        return int.Clamp(hero.hp + (int)MathF.Round(hero.maxhp * share), 0, hero.maxhp);
    }

    /// <summary>The hero holds the key cards that open the fourth floor.</summary>
    public static bool IsNeedOpenDungeon4(HeroData hero) =>
        IsBrokenHeartState(hero) && hero.cards.Count(card => card == hero.keyCardId) >= KeyCardsForTheLastPage
        && Run.Floor.level < ChapterDataExtern.LastPage;
}
