namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The row of tabs at the top of a book.</summary>
internal static class BookTabs
{
    /// <summary>Makes one toggle for each tab, the first one on.</summary>
    public static void Lay(List<BookTab> tabs, BookType book, SceneObject row, TabItem template, Action<int> turnTo)
    {
        foreach (var (index, content) in tabs.Index())
        {
            var tab = UIExtern.AddPrefabChild(row, template.Object).Get<TabItem>()!;
            tab.Object.Name = $"Tab{index}";
            tab.ShowItem(content.TitleKey, book);
            tab.Tog.SetSilently(index == 0);
            tab.Tog.Group = row.Get<ToggleGroup>();
            tab.Tog.Changed.Add(isOn =>
            {
                if (isOn)
                {
                    turnTo(index);
                }
            });
        }
    }
}
