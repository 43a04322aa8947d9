namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Draws what shops and chests hold, and hands out awards. The map stores the draws in its cells, so the order of the
/// seeded ones is part of every saved run.
/// </summary>
public sealed partial class BuildingsShowMgr : Singleton<BuildingsShowMgr>
{
    private const int EveryFloor = -1;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static DefaultConfigure Settings => Tables.defaultConfig;

    private static PlayerData Run => PlayerData.Instance;

    private static HeroData Hero => Run.Hero;

    private static int Floor => Run.currentDung?.level ?? 0;

    private static IEnumerable<NewCard> AllCards => Tables.newCardConfig.Values;

    public bool MapLevelCondition(List<int>? lv) => lv is not null && (lv.Contains(Floor) || lv.Contains(EveryFloor));

    /// <summary>The medicine shop's goods: the drawn ones, the last first, then those that are always there.</summary>
    public List<int> GetMedicentPool(int needNum)
    {
        if (Run.heroData is null || Run.currentDung is null)
        {
            return [];
        }

        var sold = Tables.GetAllMedicaments().Values
            .Where(row => row.dropWhere.ToIntList(';').Contains(Floor) && row.job.ToIntList('|').Contains(Hero.job))
            .ToList();
        List<int> goods = [.. sold.Where(row => row.IsMustAppear != 0).Select(row => row.ID)];
        var pool = sold.FindAll(row => row.IsMustAppear == 0 && row.weigh != 0);
        for (int i = 0; i < needNum && pool.RandMgrPop(pool.ConvertAll(row => row.weigh), popout: true, isUseSeed: true) is { } drawn; i++)
        {
            goods.Insert(0, drawn.ID);
        }

        return goods;
    }

    /// <summary>Gives an award; <paramref name="afterSelect"/> runs once the player has chosen or seen what it asks for.</summary>
    public void GetStuffEffects(StaffType type, int value, Action? afterSelect) => DropStaffExtern.Apply(type, value, afterSelect);

    /// <summary>The card that lies in a wishing well.</summary>
    public int DrawWellCard() =>
        CardManager.Instance.GetRandomOrderLvCard(
            new List<int> { 0, 1, 2, 3 }.RandomPop(Settings.RandomReplaceCardWeigh.ToIntList('|')),
            null,
            false);

    /// <summary>The one rune of a rune shop, or 0.</summary>
    public int DrawPackedRune() =>
        RuneManager.Instance.GetConditionRunes(Run.Job.jobType, (int)DropLoot.ExclusiveBuild, 1, true, true, null).RandomPop();

    /// <summary>The form that the job's talents give a card, as far as the table has it.</summary>
    private static int Advanced(int card) =>
        CardManager.ExecuteAdvancedCard(card, null) is var form && form != card && Tables.GetNewCard(form) is not null ? form : card;

    private static ShopData Offer(cardFunction kind, int id) => new() { func = (int)kind, ShopID = id };

    /// <summary>One rune that this floor has not shown yet, or 0.</summary>
    private static int DrawRune(DropLoot source, List<int>? except) =>
        RuneManager.Instance.GetConditionRunes(Hero.job, (int)source, 1, true, true, except)?.FirstOrDefault() ?? 0;
}
