/*
 * Three one-time windows, each opened through its static Init, which checks a mark in
 * NewbieGuideManager, sets it and shows the window. Once started, the window passes its pair of
 * text keys and its own Close to NewbieTip.ShowIn, which fills in the words and waits for the
 * click.
 */
namespace Dusmere.Game;

/// <summary>The elementalist's tips are windows: they come on the map, over windows of her own.</summary>
public abstract class ElementalistTip : PopupWindow
{
    protected ElementalistTip() => isOpaque = isHideSecene = isHideMainUI = false;

    protected static NewbieGuideManager Flags => NewbieGuideManager.Instance;

    protected abstract (string Title, string Content) Keys { get; }

    /// <summary>
    /// ShowIn takes a click only after NewbieTip.timeOfWait, 1 second. The click hides the object
    /// and then runs Close, so that the window goes too.
    /// </summary>
    protected override void OnStarted() => NewbieTip.ShowIn(Object, Keys.Title, Keys.Content, Close);
}

[TemplatePath("NewbieWindow/UIElementalistGuideElement")]
public sealed class UIElementalistGuideElement : ElementalistTip
{
    protected override (string, string) Keys => ("UIElements", "UIEleGuideElements");

    public static void Init()
    {
        if (!Flags.IsHasShowJobElementalistGuideElement)
        {
            // Set on opening, not on dismissal as in BattleSceneTip, so a second call of Init does
            // nothing even while the window is still up.
            Flags.IsHasShowJobElementalistGuideElement = true;
            PopupWindowManager.Instance.showPopupWindow<UIElementalistGuideElement>();
        }
    }
}

[TemplatePath("NewbieWindow/UIElementalistGuideAffusion")]
public sealed class UIElementalistGuideAffusion : ElementalistTip
{
    protected override (string, string) Keys => ("UIBtnInfusion", "UIEleGuideAffusion");

    public static void Init()
    {
        // Has a mark of its own and doesn't depend on the other two tips having been shown.
        if (!Flags.IsHasShowJobElementalistGuideAffusion)
        {
            Flags.IsHasShowJobElementalistGuideAffusion = true;
            PopupWindowManager.Instance.showPopupWindow<UIElementalistGuideAffusion>();
        }
    }
}

[TemplatePath("NewbieWindow/UIElementalistGuideTransform")]
public sealed class UIElementalistGuideTransform : ElementalistTip
{
    protected override (string, string) Keys => ("UIElementsChange", "UIEleGuideTransform");

    public static void Init()
    {
        if (!Flags.IsHasShowJobElementalistGuideTransform)
        {
            Flags.IsHasShowJobElementalistGuideTransform = true;
            PopupWindowManager.Instance.showPopupWindow<UIElementalistGuideTransform>();
        }
    }
}
