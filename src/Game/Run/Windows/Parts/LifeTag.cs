namespace Dusmere.Game;

/// <summary>The tag that tells with how much life a way leads on.</summary>
internal static class LifeTag
{
    /// <summary>Hidden where there is nothing to tell.</summary>
    public static void ShowLife(this LocalizedText text, int? life)
    {
        text.Object.Parent!.SetActive(life is not null);
        text.SetTextByKey("UILifeThere", life);
    }
}
