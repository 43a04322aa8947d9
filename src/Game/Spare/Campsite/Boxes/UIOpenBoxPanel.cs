/*
 * Shows one key for each hero and lets the player choose one, open its box or buy more keys.
 * CurBoxLevel holds the page, _items the keys hanging on it and _curItem the chosen key.
 * ChangePage hangs all keys anew, while FreshUi only updates them unless the number of heroes has
 * changed. Both end in Choose, which redraws the light, the key counters and the colours of the
 * open buttons. Opening and buying go out through OnOpenBox and OnBuyKey, and the panel reads the
 * account again afterwards.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The board of keys: a page of ordinary boxes and one of advanced ones. Opening and buying are its opener's work.</summary>
[TemplatePath("PopWindow/UIStarBoxPanelNew")]
public sealed class UIOpenBoxPanel : PopupWindow
{
    private const float StoreDelay = 0.5f;

    /// <summary>
    /// In the order of GameModes.Heroes; HangKeys destroys and refills it as a whole.
    /// </summary>
    private readonly List<KeyItem> _items = [];
    /// <summary>
    /// One of _items, or null when no key hangs; CanOpen and AddKeyNum then refuse.
    /// </summary>
    private KeyItem? _curItem;

    public UIOpenBoxPanel() => isOpaque = false;

    public int CurBoxLevel { get; set; } = StarBoxLogicManager.NormalLevel;

    /// <summary>Told job and level, what to run when the result has been seen, and the key. It opens the box before it returns.</summary>
    [NotAuthored]
    public Action<int, int, Action, KeyType>? OnOpenBox { get; set; }

    /// <summary>Told the job and the price of one of its keys.</summary>
    [NotAuthored]
    public Action<int, int>? OnBuyKey { get; set; }

    public SceneObject KeyItem { get; set; } = null!;

    public SceneObject Container { get; set; } = null!;

    public Toggle BtnNormalBox { get; set; } = null!;

    public Toggle BtnSpecialBox { get; set; } = null!;

    public SceneObject DescPanel { get; set; } = null!;

    public LocalizedText DescTitle { get; set; } = null!;

    public LocalizedText DescContent { get; set; } = null!;

    public Label KeyNumText { get; set; } = null!;

    public Label MagicKeyNumText { get; set; } = null!;

    public LocalizedText UseText { get; set; } = null!;

    public LocalizedText UseMagicKeyText { get; set; } = null!;

    public SceneObject BtnOpenBoxByMagicKey { get; set; } = null!;

    public SceneObject BtnStoreComment { get; set; } = null!;

    public ParticleSystem ReturnStarEffect { get; set; } = null!;

    private bool IsAdvanced => CurBoxLevel == StarBoxLogicManager.AdvancedLevel;

    /// <summary>
    /// Sets CurBoxLevel before all else, since IsAdvanced, the new keys and the tab handlers read
    /// it. The choice returns to the first key.
    /// </summary>
    public void ChangePage(int boxLevel)
    {
        CurBoxLevel = boxLevel;
        BtnNormalBox.SetSilently(!IsAdvanced);
        BtnSpecialBox.SetSilently(IsAdvanced);
        DescTitle.SetTextByKey(IsAdvanced ? "STARBOX2_TITL" : "STARBOX_NAME");
        DescContent.SetTextByKey(IsAdvanced ? "STARBOX2_DES" : "STARBOX_DES");
        DescPanel.SetActive(KeyBoxes.Visit(boxLevel));
        BtnOpenBoxByMagicKey.SetActive(IsAdvanced);
        HangKeys(chosen: 0);
    }

    public void OpenBox(KeyType keyType)
    {
        if (CanOpen(keyType))
        {
            // CanOpen has ruled out a null _curItem. The box is open when the call returns, so
            // FreshUi already sees the spent key and a hero who may have woken.
            OnOpenBox?.Invoke(_curItem!.Type, CurBoxLevel, ShowSkinReward, keyType);
            FreshUi();
        }
    }

    /// <summary>
    /// The chosen job must have a row in the job table, which gives the price of one key. If the
    /// callback only opens a window for buying, the new number arrives later, through OnResume.
    /// </summary>
    public void AddKeyNum()
    {
        if (_curItem is { Type: var job })
        {
            OnBuyKey?.Invoke(job, ConfigureManager.Instance.GetJob((Job_Type)job)!.keyPrice);
            FreshUi();
        }
    }

    public void StoreComment()
    {
        var texts = LocalizationManager.Instance;
        // Review is the only action handed over; the other answer gets null and changes nothing
        // here.
        PopupWindowManager.Instance.showPopupWindow<UITwoButtonTipWndProOutside>()?.showMessage(
            "", texts.GetString("UIgift"), texts.GetString("UIGood"), texts.GetString("UINo"), Review, null);
    }

    /// <summary>A window above may have sold keys.</summary>
    public override void OnResume()
    {
        base.OnResume();
        FreshUi();
    }

    /// <summary>
    /// An opener may set CurBoxLevel beforehand, as the first page is built from it. ChangePage
    /// also hangs the first keys, so nothing may use _items earlier.
    /// </summary>
    protected override void OnStarted()
    {
        this.Listen<StarBoxEventPlayReturnStarDustAni>(() => ReturnStarEffect.Play());
        BindTab(BtnNormalBox, StarBoxLogicManager.NormalLevel);
        BindTab(BtnSpecialBox, StarBoxLogicManager.AdvancedLevel);
        BtnStoreComment.SetActive(!KeyBoxes.IsReviewed);
        ChangePage(CurBoxLevel);
    }

    /// <summary>
    /// Handed to OnOpenBox, to be run once the box's result has been seen, so that the skin's
    /// window does not cover it.
    /// </summary>
    private static void ShowSkinReward()
    {
        if (KeyBoxes.TryTakeSkin())
        {
            UIStarBoxItem.Show(KeyBoxes.SkinId);
        }
    }

    private void BindTab(Toggle tab, int boxLevel) => tab.Changed.Add(isOn =>
    {
        // Ignores the tab that goes off and the tab of the page already shown. ChangePage sets the
        // level before the tabs, so a change reported from there would stop here and not build the
        // page twice.
        if (isOn && boxLevel != CurBoxLevel)
        {
            ChangePage(boxLevel);
        }
    });

    private bool CanOpen(KeyType keyType) => _curItem is not null && KeyBoxes.CanOpen(_curItem.Type, CurBoxLevel, keyType);

    private void HangKeys(int chosen)
    {
        // The scene objects go first, because the list is what leads to them.
        _items.ForEach(static item => item.Object.Destroy());
        _items.Clear();
        foreach (var job in GameModes.Heroes)
        {
            var item = UIExtern.AddPrefabChild(Container, KeyItem).Get<KeyItem>()!;
            item.Object.Name = job.ToString();
            item.Show((int)job, CurBoxLevel);
            // The variable belongs to one turn of the loop, so each button chooses its own key.
            item.Btn.Click.Add(() => Choose(item));
            _items.Add(item);
        }

        // An index past the end gives null, which leaves no key chosen and both open buttons in
        // the colour for "cannot".
        Choose(_items.ElementAtOrDefault(chosen));
    }

    /// <summary>
    /// Every change of choice passes through here, so that light, counters and button colours
    /// agree. It is also called with the same key again, just to redraw them.
    /// </summary>
    private void Choose(KeyItem? chosen)
    {
        _curItem = chosen;
        _items.ForEach(item => item.OutLight.Enabled = item == chosen);
        RefreshKey();
        FreshUseBtn();
    }

    private void RefreshKey()
    {
        KeyNumText.Text = $"{AccountDataManager.Instance.GetKeyNum()}";
        MagicKeyNumText.Text = $"{AccountDataManager.Instance.GetMagicKeyNum()}";
    }

    private void FreshUseBtn()
    {
        UseText.SetTextByKey("UIOpenStarBoxBtn", CurBoxLevel);
        UseText.Color = CanOpen(KeyType.NormalKey) ? ColorClass.colorCanBuy : ColorClass.colorNotBuy;
        UseMagicKeyText.SetTextByKey("UIOpenStarBoxByMagicKeyBtn", 1);
        UseMagicKeyText.Color = CanOpen(KeyType.MagicKey) ? ColorClass.colorCanBuy : ColorClass.colorNotBuy;
    }

    // A box may have woken another hero.
    private void FreshUi()
    {
        if (_items.Count != GameModes.Heroes.Count)
        {
            // Rebuilding destroys the old keys, so the choice is carried over as a position: 2
            // stays 2. With nothing chosen IndexOf gives -1, which becomes 0, the first key.
            HangKeys(Math.Max(0, _items.IndexOf(_curItem!)));
        }

        _items.ForEach(item => item.Fresh(CurBoxLevel));
        // After a rebuild _curItem is already one of the new keys, so this does not light a
        // destroyed one.
        Choose(_curItem);
    }

    /// <summary>
    /// The button goes whether or not a reward is given. The store page opens only if the reward
    /// could be taken, half a second later, and the delayed call uses nothing of this window.
    /// </summary>
    private void Review()
    {
        BtnStoreComment.SetActive(false);
        if (KeyBoxes.TryTakeReviewReward())
        {
            TimerManager.Instance.addDelayTimerf(StoreDelay, static _ => StorePageEx.OpenStorePage());
        }
    }
}
