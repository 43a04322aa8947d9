namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;
using Dusmere.Travik;

/// <summary>On a button: asks for one of the day's free videos, which pays with a turn of the wheel.</summary>
public sealed class ADAddlistener : Component, IInterfaceElement
{
    /// <summary>The child that tells how many are left; a button may do without it.</summary>
    private const string PriceLabel = "TextPrice";

    private static AccountData Account => AccountDataManager.Instance.AccountData;

    public void ADPlay()
    {
        var videos = TravikManager.Instance;
        if (AccountDataExtern.TryUseFreeAd(Account) && videos.PlayAD())
        {
            // However often the button is pressed, the end of a video opens one wheel.
            videos.OnPlayVideoOver -= OpenWheel;
            videos.OnPlayVideoOver += OpenWheel;
        }

        FreshUI();
    }

    public void FreshUI()
    {
        int left = AccountDataExtern.GetFreeAdNum(Account);
        if (Object.Find<Label>(PriceLabel) is { } price)
        {
            price.Text = TextForm.Fill(LocalizationManager.Instance.GetString("UIShopFree"), [left]);
            price.Color = left > 0 ? ColorClass.colorCanBuy : ColorClass.colorNotBuy;
        }
    }

    protected override void OnCreated()
    {
        FreshUI();
        Get<Button>()!.Click.Add(ADPlay);
    }

    private static void OpenWheel() => PopupWindowManager.Instance.showPopupWindow<TrunTablePanel>();
}
