namespace Dusmere.Engine;

/// <summary>
/// Something whose size or children's places follow from others. Widths are settled before heights, since a narrow text
/// is higher: first from the leaves up, then from the root down.
/// </summary>
public interface ILayoutPart
{
    SceneObject Object { get; }

    /// <summary>Takes the width of what is inside, if it is to follow it.</summary>
    void FitWidth();

    /// <summary>Takes the height of what is inside, if it is to follow it.</summary>
    void FitHeight();

    /// <summary>Hands widths on to the children.</summary>
    void SpreadWidth()
    {
    }

    /// <summary>Hands heights on to the children, and puts them in their places.</summary>
    void Arrange()
    {
    }
}
