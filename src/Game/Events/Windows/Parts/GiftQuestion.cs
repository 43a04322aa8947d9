namespace Dusmere.Game;

using System;

/// <summary>Asks once more before a slip of the hand gives up something that does not come again.</summary>
internal static class GiftQuestion
{
    public static void Ask(Action giveUp)
    {
        var texts = LocalizationManager.Instance;
        PopupWindowManager.Instance.ShowTwoButtonTipPro(
            texts.GetString("house_give_up"), "", texts.GetString("OK"), texts.GetString("No"), giveUp);
    }
}
