namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// Where new cards come from. All draws follow the run's seed.
public sealed partial class CardManager
{
    public const int MaxShowCardNum = 3;

    private const int NoCard = -1;
    private const int Percent = 100;

    /// <summary>The next floor that is made ready brings no curse: it is one that the hero has begun before.</summary>
    public bool NeedStopPopCurseCard { get; set; }

    private static List<int> JobClasses => (Tables.GetDropClassConfig(Run.Hero.job)?.MonsterLootFunc).ToIntList('|');

    /// <summary>The form that a talent of the job gives the card; the card itself without such a talent.</summary>
    public static int ExecuteAdvancedCard(int cardId, JobData? job) =>
        (job ?? Run.JobData)?.increment?.advancedCards.Find(card => card.fromId == cardId)?.toId ?? cardId;

    /// <summary>The form that any job of the account has earned.</summary>
    public static int ExecuteAdvancedCardInCardBook(int cardId)
    {
        var form = Tables.GetAllJob().Values
            .SelectMany(static row => AccountDataManager.Instance.GetJob(row)?.increment?.advancedCards ?? [])
            .FirstOrDefault(card => card.fromId == cardId);
        return form is not null && Tables.GetNewCard(form.toId) is not null ? form.toId : cardId;
    }

    public void Init() => DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnMapDataInitFinish, (_, _) => OnPassLayerGetRandomCard());

    /// <summary>
    /// The three cards that a beaten monster offers, -1 where none was found: one from any of the job's classes, then one
    /// each from two classes drawn for it. Cards of <paramref name="ridList"/> are left out, and those drawn join it.
    /// </summary>
    public List<int> MonsterdropCard(int monsterId, List<int> ridList)
    {
        var levelWeights = (Tables.GetMonster(monsterId)?.cardLoot).ToIntList(';');
        var offer = new List<int>();
        if (HeroExtern.DoFixedCardDrop(Run.Hero, ridList) is not NoCard and var promised)
        {
            offer.Add(AdvancedForm(promised));
            ridList.AddRange(promised, offer[0]);
        }
        else if (DrawLoot(JobClasses, DrawLevel(levelWeights), card => !ridList.Contains(card.id)) is { } drawn)
        {
            int form = AdvancedForm(drawn.id);
            ridList.AddRange(drawn.id, form);
            offer.Add(RollUpgrade(form) is { } next && Run.Rules.IsCanDropLvupCard ? next : form);
        }

        var usedClasses = new List<int>();
        for (int pass = 1; pass < MaxShowCardNum; pass++)
        {
            AddClassLoot(offer, usedClasses, levelWeights, ridList);
        }

        while (offer.Count < MaxShowCardNum)
        {
            Debug.LogError("11111111111 出现卡牌数量不够，用-1填充");
            offer.Add(NoCard);
        }

        return offer;
    }

    /// <summary>A card of that level from the job's classes that may drop on this floor, or 0.</summary>
    public int GetRandomOrderLvCard(int lv, List<int>? ridList, bool canUp)
    {
        if (Draw(JobClasses, lv, isForFloor: true, card => ridList?.Contains(card.id) != true) is not { } drawn)
        {
            Debug.LogError($"第{Run.Floor.level}层，无法随机到等级为{lv},派系为{Listed(JobClasses)}的卡");
            return 0;
        }

        int form = AdvancedForm(drawn.id);
        return canUp && RollUpgrade(form) is { } next ? next : form;
    }

    /// <summary>A card of that level from one of the classes, or 0; advanced cards only when asked for.</summary>
    public static int TryRandomCardByDropClass(int lv, List<int> dropClass, bool fromAdvancedCard, List<int>? ridList) =>
        Draw(dropClass, lv, isForFloor: false, card =>
            (fromAdvancedCard || !CardExtern.IsCardCanAdvance(card)) && ridList?.Contains(card.id) != true)?.id ?? 0;

    private static void AddClassLoot(List<int> offer, List<int> usedClasses, List<int> levelWeights, List<int> ridList)
    {
        int cardClass = HeroExtern.RandomDropCardClass(Run.Hero, usedClasses);
        if (cardClass == -1)
        {
            Debug.LogError("drop card class if error!");
            return;
        }

        usedClasses.Add(cardClass);
        int level = DrawLevel(levelWeights);

        // A class has only two cards of the highest level, so one offer can use them up; the job's other classes then stand in.
        if ((Draw([cardClass], level, isForFloor: true, IsFree) ?? DrawLoot(JobClasses, level, IsFree)) is { } drawn)
        {
            ridList.Add(drawn.id);
            offer.Add(RollUpgrade(drawn.id) is { } next && Run.Rules.IsCanDropLvupCard && !offer.Contains(next) ? next : drawn.id);
        }

        bool IsFree(NewCard card) => !offer.Contains(card.id) && !ridList.Contains(card.id) && !CardExtern.IsCardCanAdvance(card);
    }

    private static NewCard? DrawLoot(List<int> classes, int level, Func<NewCard, bool> isFree)
    {
        var drawn = Draw(classes, level, isForFloor: true, isFree);
        if (drawn is null)
        {
            Debug.LogError($"can not get drop card!Now DrapClass is {Listed(classes)},and needCardLv is {level}");
        }

        return drawn;
    }

    private static NewCard? Draw(List<int> classes, int level, bool isForFloor, Func<NewCard, bool> isFree) => AllCards
        .Where(card => card.preLvCard == 0 && card.CardLevel == level && isFree(card)
            && card.GetClasses().Exists(classes.Contains) && CardExtern.IsCanDrop(card, isForFloor))
        .ToList()
        .RandMgrPop(popout: false, isUseSeed: true);

    private static int DrawLevel(List<int> weights) => new List<int> { 0, 1, 2, 3 }.RandMgrPop(weights, popout: false, isUseSeed: true);

    private static int AdvancedForm(int card) =>
        ExecuteAdvancedCard(card, null) is var form && Tables.GetNewCard(form) is not null ? form : card;

    // The card's next level when this floor's chance gives it; no draw is made for a card that has none.
    private static int? RollUpgrade(int card)
    {
        if (Tables.GetNewCard(card) is not { nextLvCard: > 0 } row)
        {
            return null;
        }

        float chance = Tables.defaultConfig.CardUpgradeProb.ToParaList(';').ElementAtOrDefault(Run.Floor.level - 1)?.ToFloat() ?? 0;

        // Rounded, or 0.3 would be a hair above 30 and win against that roll too.
        return MathF.Round(chance * Percent, 3) > RandManager.Instance.Range(1, Percent, isUseSeed: true) ? row.nextLvCard : null;
    }

    private static string Listed(List<int> classes) => string.Concat(classes.Select(static id => id + " "));

    // Dark tales slip a curse into the deck on every floor after the first.
    private void OnPassLayerGetRandomCard()
    {
        if (NeedStopPopCurseCard)
        {
            NeedStopPopCurseCard = false;
        }
        else if (Run.CurrentMap is { isBossDead: not 1, LevelRunes: not 1 }
            && Run.currentDung is { level: not 1, curseCardId: not 0 and var curse } floor
            && DifficultyExtern.IsPassCurseCardOpen(Run.Rules))
        {
            // Spent, or a floor that is laid out anew would bring it again after a restart.
            floor.curseCardId = 0;
            AddCard(curse, isNeedPop: false, null);
            Announce(DataChangeType.OnGetCardTips, new List<int> { curse });
        }
    }
}
