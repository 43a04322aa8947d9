namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A card printed on a page: only to be looked at.</summary>
public sealed class ExampleCard : Component, IInterfaceElement
{
    public int Id { get; set; }

    protected override void OnStarted()
    {
        var card = Get<CardItem>()!;
        var size = Object.LocalScale;
        card.ShowCard(Id);
        Object.LocalScale = size;
        card.CloseClickDetailPanel();
    }
}
