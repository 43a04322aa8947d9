namespace Dusmere.Game;

using Dusmere.Engine;

public static partial class StarBox_Util
{
    /// <summary>Keeps the image's width, and makes it as high as its sprite's shape asks.</summary>
    public static void AdjustRatio(Image pImg)
    {
        if (pImg.Sprite is { Width: > 0 } sprite)
        {
            var rect = pImg.Object.GetOrAddRect();
            rect.Height = rect.Width * sprite.Height / sprite.Width;
            Debug.LogFormat("({0}, {1})", sprite.Width, sprite.Height);
        }
    }
}
