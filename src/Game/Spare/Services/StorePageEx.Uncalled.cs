namespace Dusmere.Game;

public static partial class StorePageEx
{
    public static void OpenStorePage() => Open(static id => $"/page?id={id}");
}
