/*
 * Prices a story button as the expected gold worth of its outcomes. Button weighs each outcome by
 * its chance, Effect prices the commands, and a jump leads through Page back to Button one page
 * deeper. No effect is carried out: each is priced for the hero as he stands now, even after
 * others that would change him.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.RandomEvents.Effect;

// A button of a story says all that it does, so its commands may be read; which of its outcomes comes, may not.
internal sealed partial class Worths
{
    /// <summary>
    /// Also what ends the walk when pages jump back to each other.
    /// </summary>
    private const int PagesAhead = 2;

    public float Button(RandomEventStoryBoardChoiceGroup button, int pagesAhead = PagesAhead)
    {
        float worth = 0;
        float left = 1;
        foreach (var outcome in button.Choices)
        {
            // Outcomes count as tried in order, each getting only the share that earlier ones
            // left: a chance of 0.3 followed by an outcome without conditions gives 0.3 and 0.7.
            // Any share left at the end adds nothing.
            float chance = outcome.Conditions.Aggregate(left, static (share, condition) => share * ChanceOf(condition));
            worth += chance * outcome.Effects.Sum(effect => Effect(effect, pagesAhead));
            left -= chance;
        }

        return worth;
    }

    /// <summary>
    /// Conditions that the run already settles give 1 or 0; those not listed count as even odds.
    /// </summary>
    private static float ChanceOf(RandomEventCondition condition) => condition switch
    {
        RandomEventConditionIfRandom random => random.Chance,
        RandomEventConditionIfGold or RandomEventConditionIfCardCount or RandomEventConditionIfHero => condition.PassCheck(null) ? 1 : 0,
        _ => 0.5f,
    };

    /// <summary>
    /// The best button is taken to be pressed, so a page is below zero when all its buttons are;
    /// without buttons it is 0.
    /// </summary>
    private float Page(int id, int pagesAhead) => pagesAhead > 0 && Tables.GetStoryBoard(id) is { } row
        ? new RandomEventStoryBoardRuntime(row).GetChoiceGroups().Select(button => Button(button, pagesAhead - 1)).DefaultIfEmpty().Max()
        : 0;

    /// <summary>
    /// LossGoldPercent is divided by 100, so 25 of 80 coins costs 20; the life percents multiply as
    /// they stand, by maximum life for a gain and current life for a loss.
    /// </summary>
    private float Effect(RandomEventEffect effect, int pagesAhead) => effect switch
    {
        JumpStoryBoard jump => Page(jump.Value, pagesAhead),
        AddGold gold => gold.Value,
        LossGold gold => -int.Min(gold.Value, Hero.coin),
        LossGoldPercent gold => -Hero.coin * gold.Value / 100f,
        AddHp life => Life(life.Value),
        LossHp life => Life(-life.Value),
        PlayerGetHpPercent life => Life(life.Value * Hero.maxhp),
        LossHpPercent life => Life(-life.Value * Hero.hp),
        AddMaxHp life => MaxLifePoint * life.Value,
        LossMaxHp life => -MaxLifePoint * life.Value,
        AddBaseMana mana => ManaPoint * mana.Value,
        LossBaseMana mana => -ManaPoint * mana.Value,
        AddBaseAction action => ActionPoint * action.Value,
        LossBaseAction action => -ActionPoint * action.Value,
        AddCardDraw draw => CardEachTurn * draw.Value,
        AddExp experience => ExperiencePoint * experience.Value,
        PlayerLevelUp levels => ExperiencePoint * Hero.level * 2 * levels.Value,
        GetCard cards => Card(cards.Value1) * cards.Value2,
        UpgradeCard upgrades => Award(StaffType.UpgradeCard, upgrades.Value),
        UpgradeCardMax upgrades => Award(StaffType.UpgradeCard, upgrades.Value) * 0.7f,
        UpAllCard1Lvl or UpAllCardMaxLevel => Award(StaffType.UpgradeCard, Hero.cards.Count) * 0.7f,
        DeleteCard or HalfPriceSellCard or SellCardValuePercent => RemovalOfAnyCard,
        ThreeSelectionOneCard or ExchangeCard or FollowFightBuff or RateAddGold => AnyCard / 2,
        DisCoverClassCard or SelectCopyCard or GetRandomLegendaryCard => AnyCard * 1.5f,
        AddRune rune => Rune(rune.Value),
        RandomSmallRune or SummonAppointedChest => AnyRune,
        RandomLargeRune => AnyRune * 1.5f,
        SummonChest chests => Potion * chests.Value,
        GetSkill => Potion,
        FightMonster or SummonMimic or SummonMonsters or SummonHideMonsters => AnyCard + Life(-Hero.maxhp / 7f),
        BleedWithWalk or RandomDeleteCard => -AnyCard,

        // The floor's fights would be missed, and all that they give.
        NextDungeon => -ActionPoint,
        _ => 0,
    };
}
