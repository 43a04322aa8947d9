namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What the things of a run are worth to its hero just now, all in gold.</summary>
internal sealed partial class Worths(Appraiser appraiser, Prospects prospects, CardColorType? plan)
{
    private const float UpgradeOfAnyCard = 40;
    private const float RemovalOfAnyCard = 40;
    private const float AnyCard = 30;
    private const float AnyRune = 70;
    private const float Skill = 80;
    private const float Potion = 35;
    private const float SparePotion = 8;
    private const float MaxLifePoint = 6;
    private const float ExperiencePoint = 4;
    private const float ManaPoint = 60;
    private const float ActionPoint = 300;
    private const float CardEachTurn = 100;
    private const float KeyCard = 500;
    private const float Crowding = 0.1f;
    private const float Sameness = 1;
    private const float Thinness = 12;
    private const float FancyForPlan = 6;
    private const int SmallDeck = 15;
    private const int ThinPurse = 50;

    // For a point of damage that a card does more, each time it is played; and for one that a rune does once a fight.
    private const float EdgePoint = 12;
    private const float RunePoint = 4;

    private static HeroData Hero => PlayerData.Instance.Hero;

    private static int Floor => PlayerData.Instance.currentDung?.level ?? 1;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>Life is dear when little is left, and healing beyond the maximum is worth nothing.</summary>
    public static float Life(float change)
    {
        float after = float.Clamp(Hero.hp + change, 0, Hero.maxhp);
        float missing = 1 - ((Hero.hp + after) / 2 / Hero.maxhp);
        return (after - Hero.hp) * (1 + (6 * missing * missing));
    }

    /// <summary>
    /// A card must be better than the deck that it thins out, and the more so the larger that is; copies get in each other's way.
    /// </summary>
    public float Card(int card) => IsKey(card)
        ? Copies(card) < Floor ? KeyCard : -AnyCard
        : Promise(card)
            + (EdgePoint * (prospects.Edge(card, appraiser.Edge(card)) + Fancy(card) - appraiser.MeanEdgeOfDeck()
                - (Crowding * (Hero.cards.Count - SmallDeck)) - (Sameness * Copies(card))));

    /// <summary>Some monsters burn cards, and leave nothing of a deck that is too thin.</summary>
    public float Removal(int card) => IsKey(card) && Copies(card) <= Floor ? -KeyCard
        : Hero.cards.Count <= Hero.StartHandNumber + 3 ? -AnyCard
        : -Card(card) - (Thinness * int.Max(0, SmallDeck - Hero.cards.Count));

    public float Change(int from, int to) => EdgePoint * (appraiser.Edge(to) - appraiser.Edge(from));

    /// <summary>Even one whose gain doesn't show is worth something; and a good card is played more often.</summary>
    public float Upgrade(int card) => Tables.GetNewCard(card) is { nextLvCard: > 0 } row
        ? float.Max(UpgradeOfAnyCard / 4, Change(card, row.nextLvCard)) * (Card(card) > 0 ? 1.2f : 0.8f)
        : 0;

    public float Rune(int id) => Tables.GetRune(id) is not { } rune ? 0
        : appraiser.GainInFight(rune) is { } gain ? (AnyRune * 0.7f) + (RunePoint * gain)
        : float.Max(AnyRune, rune.shopCost);

    public float Award(StaffType type, int amount) => type switch
    {
        StaffType.gold => amount * (Hero.coin < ThinPurse ? 1.1f : 0.9f),
        StaffType.hp => Life(amount),
        StaffType.hpPerCent => Life(Hero.maxhp * amount / 100f),
        StaffType.maxhp => MaxLifePoint * amount,
        StaffType.maxhpPercent => MaxLifePoint * Hero.maxhp * amount / 100f,
        StaffType.mana => ManaPoint * amount,
        StaffType.action => ActionPoint * amount,
        StaffType.handCount => CardEachTurn * amount,
        StaffType.exp => ExperiencePoint * amount,
        StaffType.Skill => HeroExtern.IsPermanentSkillCountToLimit(Hero) ? 0 : Skill,
        StaffType.Medicine => HeroExtern.IsOnceSkillCountToLimit(Hero)
            ? 0
            : Potion - (SparePotion * Hero.skills.Count(SkillDataExtern.IsOnceSkill)),
        StaffType.UpgradeCard => Upgrades(amount),
        StaffType.DeleteCard => RemovalOfAnyCard * amount,
        StaffType.CopyCard => amount * Hero.cards.Select(Card).DefaultIfEmpty().Max(),
        StaffType.Rune => Rune(amount),
        _ => 0,
    };

    public float Award(DropStaff? award) => award is null ? 0 : Award((StaffType)award.type, award.num);

    private float Fancy(int card) =>
        Tables.GetNewCard(card) is { } row && Prospects.IsOfPlan(row) && row.cardType == (int?)plan ? FancyForPlan : 0;

    // Keys clog the hand, and shops sell more of them than are needed: one for each floor is enough.
    private static bool IsKey(int card) => HeroExtern.IsBrokenHeartState(Hero) && card == Hero.keyCardId;

    // The best cards are upgraded first, so each upgrade brings less than the one before.
    private static float Upgrades(int amount)
    {
        int left = PlayerData.Instance.GetCanUpgradeCardNum();
        return UpgradeOfAnyCard * int.Min(amount, left) * float.Min(1, 1.25f * left / int.Max(1, Hero.cards.Count));
    }

    private static int Copies(int card) =>
        Hero.cards.Count(held => held == card || Tables.GetNewCard(held) is { } row && (row.preLvCard == card || row.nextLvCard == card));
}
