namespace Dusmere.Game;

using System.Numerics;

public static class TweenExtern
{
    /// <summary>The start, so many points on the way, and the end of a parabola that has its vertex at the end.</summary>
    public static Vector3[] GetPath(Vector3 startPos, Vector3 endPos, int segment)
    {
        var points = new Vector3[segment + 2];
        for (int i = 0; i < points.Length; i++)
        {
            float rest = 1 - ((float)i / (points.Length - 1));
            points[i] = new Vector3(float.Lerp(endPos.X, startPos.X, rest), float.Lerp(endPos.Y, startPos.Y, rest * rest), 0);
        }

        return points;
    }
}
