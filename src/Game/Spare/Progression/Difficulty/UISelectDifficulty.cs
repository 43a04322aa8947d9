/*
 * Builds a row for each level and ticks the chosen ones. OnStarted settles the job first, because
 * AddItem locks rows by CurJobId, then adds the rows in level order and chooses level 0. A click
 * on a row calls FreshChose, which stores the index that ExcuteDifficulty later hands to TryBegin.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The levels as a list. Their rules add up, so choosing one ticks all those before it too.</summary>
[TemplatePath("PopWindow/UISelectDifficulty")]
public sealed class UISelectDifficulty : OlderDifficultyWindow
{
    private readonly List<SceneObject> itemList = [];

    public Image JobIcon { get; set; } = null!;

    public SceneObject Item { get; set; } = null!;

    public SceneObject Container { get; set; } = null!;

    public int CurJobId { get; private set; }

    public int curChoseindex { get; private set; }

    public void SetInfo(int jobId)
    {
        CurJobId = jobId;
        JobIcon.Sprite = RunIcons.Find("icon", ConfigureManager.Instance.GetJob((Job_Type)jobId)?.icon);
    }

    public void FreshChose(int index)
    {
        // An index past the end falls back to the last row; without rows it becomes -1.
        curChoseindex = Math.Min(index, itemList.Count - 1);
        for (int level = 0; level < itemList.Count; level++)
        {
            // Choosing 2 marks rows 0, 1 and 2 and clears the rest.
            itemList[level].Need<Image>("preLevel").Enabled = level <= curChoseindex;
        }
    }

    public void ExcuteDifficulty()
    {
        EventCenter.instance.Raise(new StatEventSelectChapterEnterGame());
        if (!TryBegin(curChoseindex))
        {
            PopupWindowManager.Instance.ShowTipByKey("UILock");
        }
    }

    protected override void OnStarted()
    {
        // A CurJobId of 0 means that no job was set before the start, so the current one is taken.
        SetInfo(CurJobId == 0 ? CurrentJob.jobType : CurJobId);
        for (int level = 0; level < LevelCount; level++)
        {
            AddItem(level);
        }

        FreshChose(0);
    }

    private void AddItem(int level)
    {
        var texts = LocalizationManager.Instance;
        // A job that is not found counts as having reached level 0, which leaves only the first
        // row open.
        bool isLocked = level > (AccountDataManager.Instance.GetJob(CurJobId)?.curCouldChoseMaxDifficultyLv ?? 0);
        var row = UIExtern.AddPrefabChild(Container, Item);
        row.Name = $"Level{level}";
        row.Need<Image>("BG/Lantern").Sprite = LanternOf(level);
        row.Need<LocalizedText>("BG/Name").SetTextByKey(DifficultyItem.NameKey(level));

        // The lines of the text are broken for a narrow card.
        row.Need<Label>("BG/doc").Text = texts.GetString(DifficultyItem.DescKey(level)).ReplaceLineEndings("");
        row.Need<Image>("mask").Object.SetActive(isLocked);
        row.Need<Button>("BG").Interactable = !isLocked;
        row.Need<Button>("BG").Click.Add(() => FreshChose(level));
        // A row's place in the list must equal its level, since FreshChose uses the one as the
        // other.
        itemList.Add(row);
    }
}
