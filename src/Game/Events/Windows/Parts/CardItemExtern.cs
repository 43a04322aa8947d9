namespace Dusmere.Game;

internal static class CardItemExtern
{
    /// <summary>Shows the card with the light of its level, and with none left over from the card before.</summary>
    public static void ShowWithLight(this CardItem item, int cardId)
    {
        item.ShowCard(cardId);
        if (item.Get<OpenCardEffects>() is { } light)
        {
            light.OutLine?.Object.SetActive(false);
            light.openEffects(cardId);
        }
    }
}
