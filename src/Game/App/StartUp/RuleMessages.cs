/*
 * Turns events raised on the event bus into windows, tips and sounds. Init adds the listeners as
 * one of the start steps; from then on each event is answered by a short lambda or by one of the
 * Show methods, which read what they need from the event itself. ShowTip looks up localized texts,
 * and the LocalizationManager step comes before this one.
 */
namespace Dusmere.Game;

/// <summary>Shows what the rules have to say; they know no windows themselves.</summary>
internal static partial class RuleMessages
{
    public static void Init()
    {
        var bus = EventCenter.instance;
        bus.AddListener<UIEventShowTip>(ShowTip);
        bus.AddListener<InAppPurchase.UIEventShowGainedItems>(static e => UIGiftBag.Show(e.View, e.AfterShown));
        bus.AddListener<UIEventOpenStarBox>(static e => PopupWindowManager.Instance.showPopupWindow<UIStarBox>()?.Init(e.BoxType, e.Item));
        bus.AddListener<UIEventShowAccountNotice>(ShowAccountNotice);
        bus.AddListener<UIEventAchievementCompleted>(static e => TipWindowManager.Instance.PushTip<AchiveQueneWindow>(e.Data));
        // Every touch without its own sound, such as a new value of the enum, falls to
        // "CardLevelUp".
        bus.AddListener<HeroTouchedEvent>(static e => AudioManager.Shot(e.Touch switch
        {
            HeroTouch.Harm => "RandomAccident",
            HeroTouch.Heal => "huixue",
            HeroTouch.Strength => "xingdongli",
            HeroTouch.Potion => "yaoshui_beiyong",
            _ => "CardLevelUp",
        }));
        // Find may give nothing, and the event is then passed over.
        bus.AddListener<UIEventUpdateAppearence>(static _ => CampsiteManager.Find()?.UpdateAppearence());
        ListenToOlderRules(bus);
    }

    /// <summary>
    /// A partial method without a body is legal here: C# then drops the call in Init.
    /// </summary>
    static partial void ListenToOlderRules(EventCenter bus);

    private static void ShowAccountNotice(UIEventShowAccountNotice e)
    {
        var windows = PopupWindowManager.Instance;
        // A notice without a case opens no window.
        switch (e.Notice)
        {
            case AccountNotice.ResetTalent:
                windows.showPopupWindow<UITipResetTalent>();
                break;
            case AccountNotice.CompensateForLoading:
                windows.showPopupWindow<UICompensateForLoading>(window =>
                    (window.MeteorNum, window.DatkMeteorNum) = (e.MeteorNum, e.DarkMeteorNum));
                break;
            case AccountNotice.CompensateForDepreciate:
                windows.showPopupWindow<UICompensateForDepreciate>(window =>
                    (window.MeteorNum, window.DatkMeteorNum) = (e.MeteorNum, e.DarkMeteorNum));
                break;
        }
    }

    /// <summary>
    /// The key gives the localized pattern, and the event's arguments are filled into it before the
    /// tip is shown.
    /// </summary>
    private static void ShowTip(UIEventShowTip e) =>
        TipWindowManager.Instance.Tell(TextForm.Fill(LocalizationManager.Instance.GetString(e.Key), e.Arguments));
}
