namespace Dusmere.Game;

using System.Globalization;
using Dusmere.Engine;

/// <summary>A live counter of one of the account's currencies; a tap on its icon explains it.</summary>
public sealed class ShowCurrencyNum : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public Label TextCurrencyType { get; set; } = null!;

    public CurrencyType showType { get; set; }

    protected override void OnStarted()
    {
        RefreshUi();
        this.Listen(CurrencyTypeExtern.GetDataChangeType(showType), RefreshUi);
        Icon.Object.GetOrAdd<Button>().Click.Add(() => ShowIconDesc.Open(showType, Icon.Object));
    }

    private void RefreshUi()
    {
        Icon.Sprite = CurrencyTypeExtern.GetIcon(showType);
        TextCurrencyType.Text = CurrencyTypeExtern.GetNum(showType).ToString(CultureInfo.InvariantCulture);
    }
}

/// <summary>Makes any control explain a currency when tapped.</summary>
public sealed class AssistAddIconDescPop : Component, IInterfaceElement
{
    public CurrencyType showType { get; set; }

    protected override void OnStarted() => Object.GetOrAdd<Button>().Click.Add(() => ShowIconDesc.Open(showType, Object));
}
