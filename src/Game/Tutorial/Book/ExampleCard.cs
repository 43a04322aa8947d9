namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>A card printed on a page: only to be looked at.</summary>
public sealed class ExampleCard : Component, IInterfaceElement
{
    public int Id { get; set; }

    protected override void OnStarted()
    {
        CardItem card = Get<CardItem>()!;
        Vector3 size = Object.LocalScale;
        card.ShowCard(Id);
        Object.LocalScale = size;
        card.CloseClickDetailPanel();
    }
}
