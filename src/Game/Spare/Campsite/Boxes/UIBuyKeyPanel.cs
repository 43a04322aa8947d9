namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>How many keys, and what they cost. Paying is the opener's work, and the window stays for more.</summary>
[TemplatePath("PopWindow/UIBuyKeyPanel")]
public sealed class UIBuyKeyPanel : PopupWindow
{
    private const int MostKeys = 99;

    private int _totalNum = 1;

    public UIBuyKeyPanel() => isOpaque = false;

    public int KeyPrice { get; set; } = 225;

    /// <summary>Told the whole price and the number of keys.</summary>
    [NotAuthored]
    public Action<int, int>? OnBuy { get; set; }

    public Label KeyNumText { get; set; } = null!;

    public Label PriceText { get; set; } = null!;

    private int TotalCost => _totalNum * KeyPrice;

    public void AddKeyNum() => Choose(_totalNum + 1);

    public void DecreaseKeyNum() => Choose(_totalNum - 1);

    public void Buy()
    {
        OnBuy?.Invoke(TotalCost, _totalNum);
        FreshBtn();
    }

    public void FreshBtn()
    {
        KeyNumText.Text = $"{_totalNum}";
        PriceText.Text = TotalCost.ToDustStr() + LocalizationManager.Instance.GetString("UIBuy");
        PriceText.Color = AccountDataManager.Instance.GetStarDust() >= TotalCost ? ColorClass.colorCanBuy : ColorClass.colorNotBuy;
    }

    protected override void OnStarted() => FreshBtn();

    private void Choose(int keys)
    {
        _totalNum = Math.Clamp(keys, 1, MostKeys);
        FreshBtn();
    }
}
