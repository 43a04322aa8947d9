namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>
/// Cuts off all visuals below its object (not those on the object itself) that have <see cref="Visual.IsClipped"/> set.
/// Masks nest. Coming, going and switching calls <see cref="GameLoop.NoteOrderChange"/>.
/// </summary>
public interface IClippingMask
{
    /// <summary>A number that changes with its outline.</summary>
    int Look { get; }

    /// <summary>What it leaves visible, in the plane of <see cref="Clip"/>.</summary>
    SKRect Area { get; }

    /// <summary>Whether it cuts off the visuals of an object below its own.</summary>
    bool Cuts(SceneObject target) => true;

    /// <summary>Clips the canvas, which stands in the mask object's own plane as for <see cref="Visual.Draw"/> (y down).</summary>
    void Clip(SKCanvas canvas);
}
