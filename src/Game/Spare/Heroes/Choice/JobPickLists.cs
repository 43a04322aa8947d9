namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Always open, and without the heroes who are still to come.</summary>
public sealed class UIScrollForJobPick_Optimized : JobPickList
{
    protected override bool Lists(Job row) => row.IsOpenJob();
}

/// <summary>Folds like an accordion. Each header has an arrow for either state.</summary>
public sealed class UIScrollForJobPick : JobPickList
{
    private const string PathJiantouon = "jiantouon";
    private const string PathJiantouoff = "jiantouoff";

    private Job_Type shown;

    public override void FreshChoseItem(Job_Type shown)
    {
        base.FreshChoseItem(this.shown = shown);
        ShowHasChose();
    }

    /// <summary>Opens a closed tab alone; an open one closes, unless the shown job is in it.</summary>
    public void Fold(int tab)
    {
        if (IsOpen(tab))
        {
            SetOpen(tab, false);
            ShowHasChose();
            return;
        }

        for (int other = 0; other < PickJobType.Count; other++)
        {
            SetOpen(other, other == tab);
        }
    }

    protected override bool Lists(Job row) => true;

    private bool IsOpen(int tab) => PickJobType[tab].Need<Image>(PathJiantouon).Enabled;

    private void ShowHasChose()
    {
        for (int tab = 0; tab < PickJobType.Count; tab++)
        {
            ExcuteShowHasChose(tab);
        }
    }

    private void ExcuteShowHasChose(int tab) =>
        SetOpen(tab, IsOpen(tab) || Entries.Exists(entry => entry.Tab == tab && entry.Hero.Type == shown));

    private void SetOpen(int tab, bool isOpen)
    {
        PickJobType[tab].Need<Image>(PathJiantouon).Enabled = isOpen;
        PickJobType[tab].Need<Image>(PathJiantouoff).Enabled = !isOpen;
        foreach (var entry in Entries.Where(entry => entry.Tab == tab))
        {
            entry.Entry.SetActive(isOpen);
        }
    }
}
