namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Tiles of which one is chosen, at first the first, and a slip that tells about it.</summary>
public sealed class TilePicker : Component, IInterfaceElement
{
    /// <summary>Each item is a <see cref="UIRuneItem"/>.</summary>
    public UIContainer Tiles { get; set; } = null!;

    public UpdateAwardItem Description { get; set; } = null!;

    /// <summary>The place of the chosen tile; none while there are no tiles.</summary>
    public int? Chosen { get; private set; }

    public void Show(IReadOnlyList<Rune> runes) =>
        Show(runes.Count, (tile, i) => tile.ShowItem(runes[i]), i => Description.ShowItem(runes[i]));

    public void Show(IReadOnlyList<Skill> skills) =>
        Show(skills.Count, (tile, i) => tile.ShowItem(skills[i]), i => Description.ShowItem(skills[i]));

    private void Show(int count, Action<UIRuneItem, int> fill, Action<int> describe)
    {
        Chosen = null;
        Description.Object.SetActive(count > 0);
        Tiles.Fresh(count, (item, place) =>
        {
            var tile = item.Get<UIRuneItem>()!;
            fill(tile, place);
            tile.Button.Click.Add(() => Choose(place));
            if (place == 0)
            {
                Choose(place);
            }
        });

        void Choose(int place)
        {
            Chosen = place;
            describe(place);
            Tiles.items.ForEach(item => item.Get<UIRuneItem>()!.Selection.SetActive(item == Tiles.items[place]));
        }
    }
}
