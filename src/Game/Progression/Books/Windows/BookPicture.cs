namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A picture in a book. What was not met yet is only the hole that it will fill.</summary>
internal static class BookPicture
{
    public static void ShowInBook(this Image image, Sprite? sprite, bool isUnlock)
    {
        image.Sprite = sprite;
        image.Color = isUnlock ? Color.White : Color.Black;
        image.Alpha = 0;
        SpriteSets.Current.Unpack([sprite], () =>
        {
            if (image.Object.IsAlive() && image.Sprite == sprite)
            {
                image.Alpha = isUnlock ? 1 : 0.3f;
            }
        });
    }
}
