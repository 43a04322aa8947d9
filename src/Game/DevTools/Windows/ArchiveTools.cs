/*
 * Lists achievements in two columns and lets a developer move ticked ones across. Each column is a
 * pair, a list of items and the container that shows their rows, and both must change together.
 * OnStarted fills them once from the manager; afterwards only Move shifts entries, calling the
 * manager for each.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The achievements in progress and the completed ones. Ticked entries change sides, through the manager as in play.</summary>
[TemplatePath("PopWindow/ArchiveTools")]
public sealed class ArchiveTools : Dialog, IDeveloperWindow
{
    private readonly List<Item> items_uncomplete = [];
    private readonly List<Item> items_complete = [];

    public SceneObject container_uncomplete { get; set; } = null!;

    public SceneObject container_complete { get; set; } = null!;

    public SwitchRow itemPrefab { get; set; } = null!;

    private static AchievementManager Manager => AchievementManager.Instance;

    public void TickUncomplete() => TickAll(items_uncomplete);

    public void TickComplete() => TickAll(items_complete);

    public void CompleteTicked() => Move(items_uncomplete, items_complete, container_complete, Manager.CompleteArchive);

    public void TakeBackTicked() => Move(items_complete, items_uncomplete, container_uncomplete, TakeBack);

    public override bool OnBackKey()
    {
        Close();
        return true;
    }

    protected override void OnStarted()
    {
        items_uncomplete.AddRange(Manager.GetUnComplete().ConvertAll(data => Show(data, container_uncomplete)));
        items_complete.AddRange(Manager.GetComplete().ConvertAll(data => Show(data, container_complete)));
    }

    // Outside the tales nothing completes, though the entry has changed sides: it must not be listed twice.
    private static void TakeBack(AchiveData data)
    {
        // An entry that the manager does not count as complete is skipped here, yet Move still
        // carries its row across.
        if (Manager.GetComplete().Contains(data))
        {
            Manager.UnCompleteArchive(data);
        }
    }

    private static void TickAll(List<Item> items)
    {
        // Ticks all unless all are ticked already: with one of three ticked, the first call ticks
        // the other two and the next clears all three.
        bool tick = !items.TrueForAll(static item => item.togle.Value);
        items.ForEach(item => item.togle.Value = tick);
    }

    private static void Move(List<Item> from, List<Item> to, SceneObject container, Action<AchiveData> change)
    {
        // FindAll returns a new list, so removing from the source inside the loop is allowed. A
        // moved row keeps its tick, and the opposite command would take it straight back.
        foreach (var item in from.FindAll(static item => item.togle.Value))
        {
            change(item.data);
            item.togle.Object.SetParent(container, keepWorldPlace: false);
            from.Remove(item);
            to.Add(item);
        }
    }

    private Item Show(AchiveData data, SceneObject container)
    {
        // CopyTo uses this text as both object name and caption. The description then replaces
        // only the caption; without a config the caption stays, such as "Achievement12".
        var row = itemPrefab.CopyTo(container, "Achievement" + data.id);
        if (AchiveExtern.GetConfig(data) is { } config)
        {
            row.Caption.Text = LocalizationManager.Instance.GetString(config.description);
        }

        return new Item(row, data);
    }

    private sealed record Item(Toggle togle, AchiveData data);
}
