namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>How cut-outs come to the page and leave it.</summary>
internal static class PaperMoves
{
    public const float RiseTime = 0.45f;

    private const float Flat = 0.02f;

    public static void StandUp(this SceneObject piece, float delay = 0)
    {
        var upright = piece.LocalScale;
        piece.LocalScale = upright with { Y = upright.Y * Flat };
        piece.SetActive(delay <= 0);
        piece.ScaleTo(upright, 0.4f).SetEase(Ease.OutBack).SetDelay(delay).OnStart(() => piece.SetActive(true));
    }

    /// <summary>Comes up from under the page.</summary>
    public static void Rise(this SceneObject piece, float depth, float delay)
    {
        var (place, size) = (piece.LocalPosition, piece.LocalScale);
        piece.LocalPosition = place with { Y = place.Y - depth };
        piece.LocalScale = size * (1 - depth);
        piece.SetActive(false);
        piece.LocalMoveTo(place, RiseTime).SetEase(Ease.OutBack).SetDelay(delay).OnStart(() => piece.SetActive(true));
        piece.ScaleTo(size, RiseTime).SetEase(Ease.OutBack).SetDelay(delay);
    }

    /// <summary>Folds the piece flat and destroys it.</summary>
    public static void FoldAway(this SceneObject piece)
    {
        piece.StopTweens();
        piece.GetAllBelow<TouchArea>().ForEach(static area => area.Enabled = false);
        piece.ScaleTo(piece.LocalScale with { Y = Flat }, 0.3f).SetEase(Ease.InBack).OnComplete(piece.Destroy);
    }

    /// <summary>Makes a figure as large as fits into a frame.</summary>
    public static void FitInto(this Figure figure, float width, float height) =>
        figure.Object.LocalScale = new Vector3(MathF.Min(height / figure.Height, width / figure.Bounds.Width));

    /// <summary>A paper figure looks to the right or to the left; the screen's right is towards lower z.</summary>
    public static void Face(this Figure figure, Vector3 place)
    {
        float way = place.Z - figure.Object.Position.Z;
        if (MathF.Abs(way) > 0.3f)
        {
            figure.IsMirrored = way > 0;
        }
    }
}
