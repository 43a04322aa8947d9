/*
 * Keeps a label equal to the account's star dust by rewriting it at the start and at each
 * OnDustCoinChanged event; a tap opens a description window at the icon's position.
 */
namespace Dusmere.Game;

using System.Globalization;
using Dusmere.Engine;

/// <summary>A live counter of the account's star dust; a tap on its icon explains it.</summary>
public sealed class StarDustCounter : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public Label Count { get; set; } = null!;

    public void Explain()
    {
        var texts = LocalizationManager.Instance;
        PopupWindowManager.Instance.showPopupWindow<ShowIconDesc>()?.SetType(
            Icon.Sprite, texts.GetString("UIStarDust"), texts.GetString("UIStarDust_spec"), texts.GetString("UIStarDust_get"),
            Icon.Object.Position);
    }

    protected override void OnStarted()
    {
        // The event tells only of later changes, so the first count has to be read here.
        Refresh();
        this.Listen(DataChangeType.OnDustCoinChanged, Refresh);
    }

    /// <summary>
    /// Reads the whole balance anew, so missed or repeated events cannot add up to a wrong count.
    /// </summary>
    private void Refresh() => Count.Text = AccountDataManager.Instance.GetStarDust().ToString(CultureInfo.InvariantCulture);
}
