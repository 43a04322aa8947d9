namespace Dusmere.Engine;

/// <summary>
/// Says how an object answers a pointer that rests on it. Whatever has an <see cref="IPointerClick"/> gets the hand and a lift
/// by itself; this is for what cannot always be clicked, and for what learns of clicks in another way.
/// </summary>
public interface IClickable
{
    bool CanBeClicked { get; }

    /// <summary>Whether it grows a little under the pointer.</summary>
    bool Lifts => true;

    CursorShape Cursor => CursorShape.Hand;
}
