namespace Dusmere.Engine;

// Components that implement one of these are told. Each kind goes to the nearest object upward from the one under the
// pointer that has a handler for it; entering and leaving is told to every object on the way up.

public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Told to the object pressed, wherever the pointer is by then.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Press and release on the same object, without a drag taken by another one.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Every frame while the pointer is over the object.</summary>
public interface IPointerOver
{
    void OnPointerOver(PointerEvent pointer);
}

/// <summary>Every frame while the object is held pressed, moved or not.</summary>
public interface IPointerHold
{
    void OnPointerHold(PointerEvent pointer);
}

/// <summary>At the press, before anybody knows whether it becomes a drag.</summary>
public interface IPotentialDrag
{
    void OnPotentialDrag(PointerEvent pointer);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent pointer);
}

/// <summary>Makes its object one that takes drags.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

public interface IEndDrag
{
    void OnEndDrag(PointerEvent pointer);
}

public interface IPointerWheel
{
    void OnPointerWheel(PointerEvent pointer);
}

public interface ISelect
{
    void OnSelect();
}

public interface IDeselect
{
    void OnDeselect();
}

/// <summary>Every frame while selected.</summary>
public interface ISelectedFrame
{
    void OnSelectedFrame();
}
