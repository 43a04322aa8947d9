namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>A card that is lifted by pointing at it and played by dropping it on the stage.</summary>
public sealed class GalleryCard : Component, IInterfaceElement, IPointerEnter, IPointerExit, IBeginDrag, IDrag, IEndDrag
{
    private const float PlayHeight = 170;
    private GalleryHand? hand;
    private Vector2 grip;

    /// <summary>What the hero does when the card is played.</summary>
    public string Move { get; set; } = "";

    /// <summary>Whether the guest takes a blow from it.</summary>
    public bool Hits { get; set; }

    internal bool IsDragged { get; private set; }

    internal float Turn { get; set; }

    public void OnPointerEnter(PointerEvent pointer) => Lift(this);

    public void OnPointerExit(PointerEvent pointer)
    {
        if (!IsDragged && hand?.Lifted == this)
        {
            Lift(null);
        }
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        IsDragged = true;
        Object.LocalAngles = Vector3.Zero;
        Turn = 0;
        grip = pointer.Point(Object.Parent!, pointer.PressPosition) - Object.GetOrAddRect().AnchoredPosition;
    }

    public void OnDrag(PointerEvent pointer) => Object.GetOrAddRect().AnchoredPosition = pointer.On(Object.Parent!) - grip;

    public void OnEndDrag(PointerEvent pointer)
    {
        IsDragged = false;
        bool isPlayed = Object.GetOrAddRect().AnchoredPosition.Y > PlayHeight;
        Lift(null);
        if (isPlayed)
        {
            Object.GetAbove<GalleryStage>()?.Play(this);
        }
    }

    protected override void OnCreated() => hand = Object.GetAbove<GalleryHand>();

    private void Lift(GalleryCard? card)
    {
        if (hand is not null && !(hand.Lifted?.IsDragged ?? false))
        {
            hand.Lifted = card;
            hand.Order();
        }
    }
}
