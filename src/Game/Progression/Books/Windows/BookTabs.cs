namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The row of tabs at the top of a book.</summary>
internal static class BookTabs
{
    /// <summary>Makes one toggle for each tab, the first one on.</summary>
    public static void Lay(List<BookTab> tabs, SceneObject row, Toggle template, Action<int> turnTo)
    {
        foreach (var (index, content) in tabs.Index())
        {
            Toggle tab = UIExtern.AddPrefabChild(row, template.Object).Get<Toggle>()!;
            tab.Object.Name = $"Tab{index}";
            tab.Object.Need<LocalizedText>("Text").SetTextByKey(content.TitleKey);
            tab.SetSilently(index == 0);
            tab.Group = row.Get<ToggleGroup>();
            tab.Changed.Add(isOn =>
            {
                if (isOn)
                {
                    AudioManager.Shot("PageTurn");
                    turnTo(index);
                }
            });
        }
    }
}
