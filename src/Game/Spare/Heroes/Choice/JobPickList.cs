/*
 * Builds one entry per listed job and keeps it with its hero and tab. The window calls init once,
 * before the first FreshChoseItem, which then only updates the entries that exist. Subclasses
 * choose the rows through Lists and may extend the refresh.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The jobs in a column, each under the header of its kind.</summary>
public abstract class JobPickList : Component, IInterfaceElement
{
    /// <summary>The headers of the kinds 1 to 3; the entries go between them.</summary>
    public List<SceneObject> PickJobType { get; set; } = [];

    /// <summary>The pattern of the entries, a <see cref="UIPickCharactor_JobItem"/>.</summary>
    public SceneObject itemPrefab { get; set; } = null!;

    protected List<(HeroChoice Hero, int Tab, SceneObject Entry)> Entries { get; } = [];

    public void init(Action<Job_Type> chosen)
    {
        foreach (var (tab, header) in PickJobType.Index())
        {
            // Read when this header's turn comes, since the entries of earlier tabs have pushed it
            // down. With the first header at 0 and two jobs, these go to 1 and 2, and the next
            // header stands at 3.
            int place = header.SiblingIndex;
            // Tabs count from 0 and tabType from 1, so a row of any other type gets no entry.
            foreach (var row in ConfigureManager.Instance.GetAllJob().Values.Where(row => row.tabType == tab + 1 && Lists(row)))
            {
                var hero = new HeroChoice((Job_Type)row.id);
                var entry = UIExtern.AddPrefabChild(header.Parent!, itemPrefab);
                (entry.Name, entry.SiblingIndex) = (hero.Type.ToString(), ++place);
                var item = entry.Get<UIPickCharactor_JobItem>()!;
                item.NameText.Text = JobDataRes.GetName(hero.Record);
                item.Icon.Sprite = RunIcons.Find("icon", row.icon);
                item.Button.Click.Add(() => chosen(hero.Type));
                Entries.Add((hero, tab, entry));
            }
        }
    }

    public virtual void FreshChoseItem(Job_Type shown)
    {
        foreach (var (hero, _, entry) in Entries)
        {
            entry.Get<UIPickCharactor_JobItem>()!.UpdateView(!hero.IsUnlocked, hero.Type == shown);
        }
    }

    protected abstract bool Lists(Job row);
}
