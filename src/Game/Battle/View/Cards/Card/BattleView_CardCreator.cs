namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Makes the object of a card when it is first asked for, and keeps all of them in their drawing order.</summary>
public sealed class BattleView_CardCreator : Component, IInterfaceElement, ILateFrameHook
{
    private static readonly Comparison<BattleView_CardEvent> ByLayer = static (a, b) =>
        (a.IsSelectedInDetail, a.Layer, a.CardData.id).CompareTo((b.IsSelectedInDetail, b.Layer, b.CardData.id));

    private readonly Dictionary<BattleData_Card, BattleView_CardEvent> views = [];
    private readonly List<BattleView_CardEvent> cardsView = [];
    private bool isOrderChanged;

    public Template CardPrefab { get; set; } = null!;

    /// <summary>Where the cards of a choice lie: over its shade. All others are children of this object.</summary>
    public SceneObject Offered { get; set; } = null!;

    public SceneObject Effects { get; set; } = null!;

    public IReadOnlyList<BattleView_CardEvent> Cards => cardsView;

    public BattleView_CardEvent? GetCard(BattleData_Card card) => views.GetValueOrDefault(card);

    /// <summary>The object of a card, which is made if there is none.</summary>
    public BattleView_CardEvent ViewOf(BattleData_Card card) => GetCard(card) ?? CreateCard(card);

    /// <summary>The card has left the battle. Should it ever return, it gets a new object.</summary>
    public void Forget(BattleView_CardEvent view)
    {
        views.Remove(view.CardData);
        cardsView.Remove(view);
    }

    /// <summary>Plays scraps or sparks over a card.</summary>
    public void PlayEffect(Template effect, CardPose at)
    {
        var played = effect.Copy(Effects);
        played.LocalPosition = new Vector3(at.Position, 0);
        played.LocalScale = new Vector3(at.Scale);
        played.Destroy(afterSeconds: 1.5f);
    }

    public void NoteOrderChange() => isOrderChanged = true;

    public void OnLateFrame()
    {
        if (!isOrderChanged)
        {
            return;
        }

        isOrderChanged = false;
        cardsView.Sort(ByLayer);
        foreach (var view in cardsView)
        {
            var holder = view.IsOffered ? Offered : Object;
            view.Object.SetParent(holder, keepWorldPlace: false);
            view.Object.MoveToFront();
        }
    }

    /// <summary>A new card belongs to no zone yet, and isn't seen.</summary>
    private BattleView_CardEvent CreateCard(BattleData_Card card)
    {
        var view = CardPrefab.Make(card.LogName(), Object).Get<BattleView_CardEvent>()!;
        views[card] = view;
        cardsView.Add(view);
        view.CardData = card;
        view.CardView.Init();
        view.Object.SetActive(false);
        return view;
    }
}
