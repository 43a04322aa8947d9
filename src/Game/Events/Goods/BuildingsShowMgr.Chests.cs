/*
 * Decides what chests contain. RandomBaoXiangData first picks distinct entries from the job's
 * chestFunc list, then turns each into content through DrawContent, asking before each one whether
 * a mimic is due. The draw helpers return 0 for an empty result, which DrawContent logs and passes
 * on as null. GetChestMonsterAward builds the separate chest for a beaten mimic.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class BuildingsShowMgr
{
    /// <summary>A mimic's id until the chest is opened.</summary>
    public const int MimicToBeDrawn = -2;

    /// <summary>
    /// Compared with dropWhere in DrawAward; MimicAwards goes to GetDropAwardResult instead.
    /// </summary>
    private const int ChestAwards = 0;
    private const int MimicAwards = 3;
    private const int AnyHeroLevel = -1;

    private static DropLoot ChestLoot => Floor switch
    {
        1 => DropLoot.ChestOne,
        2 => DropLoot.ChestTwo,
        3 => DropLoot.ChestThree,
        4 => DropLoot.ChestFour,
        _ => DropLoot.OriginalLv,
    };

    /// <summary>What a chest holds, each thing of another kind. A mimic, or a kind that has run out, ends the draw.</summary>
    public List<GridData.ChestContent> RandomBaoXiangData(int needNum)
    {
        var functions = Tables.GetDropClassConfig(Hero.job)?.chestFunc.ToIntList('|') ?? [];
        var picked = new List<int>();
        // Picked entries leave the list, so the result is capped by its length: from three
        // entries, a needNum of 2 picks two and a needNum of 5 picks three.
        while (picked.Count < needNum && functions.Count > 0)
        {
            picked.Add(functions.RandMgrPop(popout: true, isUseSeed: true));
        }

        var contents = new List<GridData.ChestContent>();
        foreach (int function in picked)
        {
            // Asked once per pick, so a mimic can follow real contents; it is then the last thing
            // in the list.
            if (SpecialMonsterManager.Instance.IsNeedAMonster())
            {
                contents.Add(Content(ChestContentType.Monster, MimicToBeDrawn));
                break;
            }

            if (DrawContent(function) is not { } content)
            {
                break;
            }

            contents.Add(content);
        }

        return contents;
    }

    /// <summary>The chest that a beaten mimic leaves; it stands on no cell.</summary>
    public GridData GetChestMonsterAward()
    {
        var chest = new GridData.Chest();
        chest.contents.AddRange(Run.GetDropAwardResult(1, AnyHeroLevel, MimicAwards).Select(id => Content(ChestContentType.DropStaff, id)));
        return new GridData { chest = chest };
    }

    /// <summary>
    /// Leaves out the floor check that the card shop asks for; DrawCard filters by treasureFloor
    /// instead.
    /// </summary>
    public List<NewCard> GetFunctionCard(int func) =>
        [.. AllCards.Where(card => card.GetClasses().Contains(func) && CardExtern.IsCanDrop(card, isNeedCheckfloor: false))];

    private static GridData.ChestContent Content(ChestContentType type, int id) => new() { type = (int)type, id = id };

    private GridData.ChestContent? DrawContent(int function)
    {
        // Only the matching arm runs, so one draw is made per call. A function that is neither
        // Staff nor Rune is taken as a card class.
        var (type, id, complaint) = (cardFunction)function switch
        {
            cardFunction.Staff => (ChestContentType.DropStaff, DrawAward(), "宝箱无法找到匹配的掉落道具池"),
            cardFunction.Rune => (ChestContentType.Rune, DrawRune(ChestLoot, null), "宝箱无法随机到符合条件的符文  职业{0}  dropLoot{1}"),
            _ => (ChestContentType.Card, DrawCard(function), "宝箱中无法随机到合适的卡牌"),
        };
        if (id == 0)
        {
            // Job and loot are passed for each kind, but only the rune text has places for them.
            Debug.LogErrorFormat(complaint, (Job_Type)Hero.job, ChestLoot);
            return null;
        }

        return Content(type, id);
    }

    /// <summary>
    /// With no fitting row the popped value is null and the id becomes 0.
    /// </summary>
    private int DrawAward() =>
        Tables.dropStaffConfig.Values
            .Where(row => row.dropWhere == ChestAwards && MapLevelCondition(row.floor.ToIntList('|')))
            .ToList().RandomPop()?.ID ?? 0;

    /// <summary>
    /// The card goes into the chest in the form that Advanced returns, not under its drawn id.
    /// </summary>
    private int DrawCard(int function) =>
        GetFunctionCard(function).FindAll(card => MapLevelCondition(card.treasureFloor.ToIntList('|'))).RandomPop() is { } card
            ? Advanced(card.id)
            : 0;
}
