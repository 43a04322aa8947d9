namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Turns the hero on the altar like a card in the hand: one degree for every five pixels dragged.</summary>
public sealed class CharactorRote : Component, IInterfaceElement, IBeginDrag, IDrag
{
    private const float PixelsADegree = 5;
    private float _lastPos;

    public void OnBeginDrag(PointerEvent pointer) => _lastPos = pointer.Position.X;

    public void OnDrag(PointerEvent pointer)
    {
        float way = pointer.Position.X - _lastPos;
        _lastPos = pointer.Position.X;
        UICharactorDetail.Instance?.CurrentChapterRote(0, -way / PixelsADegree, 0);
    }
}
