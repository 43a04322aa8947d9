/*
 * Fills the slip for the cell that the hero has come to. FreshTarget calls ShowMonster or
 * ShowBuilding and opens the slip only if the answer is true. Both write to the same widgets
 * through Fill, so each must also set or clear the parts that the other uses.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class MonsterHead
{
    /// <summary>What each monster said last, so that it says its other line next.</summary>
    private readonly Dictionary<int, string?> monsterTalkHistory = [];

    private static void ShowOrHide(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        // Passing null is thus the way to clear an image.
        image.Object.SetActive(sprite is not null);
    }

    private bool ShowMonster(GridData cell)
    {
        if (ConfigureManager.Instance.GetMonster(cell.enermy!.monsterID) is not { } row)
        {
            return false;
        }

        // ShowEnemyTalk also plays the voice and moves the talk history on, so it is to be called
        // once per showing.
        Fill(row.GetIcon(), row.name, ShowEnemyTalk(row), "ComunicateBottom-Batter", "UIMapFight");
        ShowOrHide(MonsterLvIcon, row.GetMonLvTypeIcon());
        Rank.SetTextByKey(
            "UIMonsterRank", row.level, LocalizationManager.Instance.GetString($"MonsterRank{MonsterConfigExtern.GetMonLvType(row)}"));
        ExcuteElementalist(row);
        BtnBribeMonster.SetActive(Visit.IsBribeOffered);
        return true;
    }

    private bool ShowBuilding(GridType kind)
    {
        // A house without a sound gets no slip, and false is returned before any widget is
        // touched.
        if (Houses.Of(kind) is not { Sound: { } sound } house)
        {
            return false;
        }

        // Only a resting place without a prompt counts as a gift; one with a prompt gets the sign
        // and the words of entering.
        bool isGift = house is { Use: HouseUse.Rest, Prompt: null };
        string deed = isGift ? "UIMapRest" : kind == GridType.Chest ? "UIMapOpen" : "UIMapEnter";
        Fill(
            SpriteSets.Current.Get("Building", kind.ToString()), kind.ToString(), $"{kind}_Talk",
            isGift ? "WatchAd" : "ComunicateBottom-Store", deed);
        // The slip may still show the last monster's badge, rank, element and bribe, which a
        // building lacks.
        ShowOrHide(MonsterLvIcon, null);
        Rank.SetTextByKey("");
        ShowOrHide(ElementIcon, null);
        BtnBribeMonster.SetActive(false);
        AudioManager.Shot(sound);
        return true;
    }

    private void Fill(Sprite? portrait, string? nameKey, string? talkKey, string sign, string deedKey)
    {
        Icon.Sprite = portrait;
        Title.SetTextByKey(nameKey);
        EnemyTalkText.Object.SetActive(talkKey is not null);
        // Without talk the line is hidden, and the name only fills in for the missing key.
        EnemyTalkText.SetTextByKey(talkKey ?? nameKey);
        BtnFunc.Sprite = SpriteSets.Current.Get("TalkClickIcon", sign);
        FuncText.SetTextByKey(deedKey);
    }

    /// <summary>Only she has a use for the monster's element.</summary>
    private void ExcuteElementalist(MonsterConfig row) => ShowOrHide(
        ElementIcon,
        JobDataExtern.isElementsMage(PlayerData.Instance.Job)
            ? SpriteSets.Current.Find("icon", $"Element{(ElementType)row.ElementType}")
            : null);

    /// <summary>The monster's voice, and what it says; nothing while the tutorial is speaking.</summary>
    private string? ShowEnemyTalk(MonsterConfig row)
    {
        if (GuideManager.Instance.IsGuiding)
        {
            return null;
        }

        // The first meeting draws lots; later ones alternate. If description_1 was last, isFirst
        // is false and description_2 follows; then last differs from description_1, and that comes
        // again. The key is the row's ID, so monsters of one kind share their turn.
        bool isFirst = monsterTalkHistory.TryGetValue(row.ID, out string? last)
            ? last != row.description_1
            : ShowRandom.Current.Range(0, 2) == 0;
        AudioManager.Shot(row.monstervoice ?? "");
        return monsterTalkHistory[row.ID] = isFirst ? row.description_1 : row.description_2;
    }
}
