namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Cards for the lists of a battle. They are made ahead, one a frame, so that a list opens without a stutter.</summary>
public sealed class BattleViewCardPool : Component, IInterfaceElement, IFrameHook
{
    private const int MadeAhead = 10;

    private readonly List<CardItem> cards = [];
    private int used;

    /// <summary>A cell of the list whose first child is the card.</summary>
    public Template CardPrefab { get; set; } = null!;

    /// <summary>The list; cells that aren't in use are hidden in it.</summary>
    public SceneObject Holder { get; set; } = null!;

    public CardItem Spawn()
    {
        if (used == cards.Count)
        {
            Make();
        }

        var card = cards[used++];
        card.Object.Parent!.SetActive(true);
        return card;
    }

    public void RecyleAll()
    {
        foreach (var card in cards[..used])
        {
            card.Object.StopTweens();
            card.Object.Parent!.SetActive(false);
        }

        used = 0;
    }

    public void OnFrame()
    {
        if (cards.Count < MadeAhead)
        {
            Make();
        }
    }

    private void Make()
    {
        var cell = CardPrefab.Make("UICard", Holder);
        cell.SetActive(false);
        cards.Add(cell.Child(0).Get<CardItem>()!);
    }
}
