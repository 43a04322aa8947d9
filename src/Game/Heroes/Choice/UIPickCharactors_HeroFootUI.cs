/*
 * Keeps the strip below the hero in step with the job looked at. The job arrives by event, and
 * UpdateUI then picks between the coming-soon sign, the meteor button, the sleeping text and the
 * wardrobe button. While the wardrobe is open, uiSkin refers to it, so a change of hero either
 * refills or closes it. The wardrobe's side drives the buy button through EvtRefreshBuySkinBtn.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;

/// <summary>Below the hero: how he is won while he sleeps, and the way to his costumes once he is awake.</summary>
public sealed class UIPickCharactors_HeroFootUI : Component, IInterfaceElement
{
    private Job_Type _job;
    private UISkin? uiSkin;
    /// <summary>
    /// Replaced with each EvtRefreshBuySkinBtn; BtnSkin runs whichever came last.
    /// </summary>
    private Func<bool>? buySkin;

    /// <summary>Unlocks the hero for meteors.</summary>
    public Button BtnGotoBox { get; set; } = null!;

    /// <summary>Shown for heroes who are announced but not yet playable.</summary>
    public SceneObject Commingsoon { get; set; } = null!;

    /// <summary>Shown for locked heroes whom meteors cannot wake.</summary>
    public SceneObject Asleep { get; set; } = null!;

    public LocalizedText TextAsleep { get; set; } = null!;

    /// <summary>Opens the wardrobe.</summary>
    public Button ChangeSkin { get; set; } = null!;

    /// <summary>Buys the costume that is being tried on.</summary>
    public Button BtnSkin { get; set; } = null!;

    private static LocalizationManager Texts => LocalizationManager.Instance;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    protected override void OnCreated()
    {
        this.Listen<UpdateUICharactorFootUI>(UpdateUICharactorFootUIHandler);
        this.Listen<EvtRefreshBuySkinBtn>(UpdateUISkinBtn);
        this.Listen(DataChangeType.OnHeroUnlock, UpdateUI);
        BtnGotoBox.Click.Add(AskForMeteors);
        ChangeSkin.Click.Add(OpenWardrobe);
        // The button stays only if the purchase returns false, so it can be tried again; true, or
        // no handler at all, hides it.
        BtnSkin.Click.Add(() => BtnSkin.Object.SetActive(buySkin?.Invoke() == false));
    }

    private void UpdateUICharactorFootUIHandler(UpdateUICharactorFootUI e)
    {
        // Repeated events for the same job are dropped; an unlock of that hero still gets through,
        // since OnHeroUnlock calls UpdateUI directly.
        if (_job != e.JobType)
        {
            _job = e.JobType;
            UpdateUI();
        }
    }

    private void UpdateUI()
    {
        // Without account data or a table row, the strip keeps what it showed before.
        if (AccountDataManager.Instance.GetJob(_job) is not { } job || Tables.GetJob(_job) is not { } row)
        {
            return;
        }

        bool isAwake = JobDataExtern.IsUnLock(job);
        Commingsoon.SetActive(row.isOpenJob == 1);
        BtnGotoBox.Object.SetActive(HeroPurchase.IsOffered(_job));
        // Leaves out heroes offered for meteors, who get the button instead, and those not yet
        // open, who get the coming-soon sign.
        Asleep.SetActive(!isAwake && row.isOpenJob == 0 && !HeroPurchase.IsOffered(_job));
        TellHowHeWakes();

        var skins = Tables.GetSkinsByJob(row);
        bool hasWardrobe = isAwake && skins.Count > 0;
        ChangeSkin.Object.SetActive(hasWardrobe);
        if (hasWardrobe)
        {
            uiSkin?.SetJob(job, skins);
        }
        else
        {
            // A sleeping hero, or one without costumes, cannot keep the wardrobe open; its close
            // listener then clears uiSkin and brings the hero info back.
            uiSkin?.Close();
        }
    }

    private void TellHowHeWakes()
    {
        // Looks for a talent with an effect entry that equals the whole text: for job number 3,
        // "UnlockJob;3" matches and "UnlockJob;31" does not. If one is found, the text names its
        // hero and the talent.
        if (Tables.GetAllTalentConfig().Values
            .FirstOrDefault(talent => talent.effect.ToParaList('|').Contains($"UnlockJob;{(int)_job}")) is { } waking)
        {
            TextAsleep.SetTextByKey(
                "UIHeroWakesByTalent",
                Texts.GetString(Tables.GetJob((Job_Type)waking.jobtype)?.name),
                Texts.GetString(waking.name));
        }
        else
        {
            TextAsleep.SetTextByKey(_job == Job_Type.Samurai ? "UIHeroWakesOnTheWay" : "UIHeroAsleep");
        }
    }

    /// <summary>
    /// The job is read when the player confirms, not when the question opens.
    /// </summary>
    private void AskForMeteors() => PopupWindowManager.Instance.showPopupWindow<UITwoButtonDialogProOutsideWithShowMeteor>()?.SetInfo(
        Texts.GetString("UIConfirmUnlockPaladinByMeteor"), "", Texts.GetString("OK"), Texts.GetString("No"),
        () => HeroPurchase.TryBuy(_job), null);

    private void OpenWardrobe()
    {
        uiSkin = PopupWindowManager.Instance.showPopupWindow<UISkin>();
        if (uiSkin is null)
        {
            return;
        }

        // Raised only after the wardrobe has opened, because its closing is what shows the info
        // again.
        EventCenter.instance.Raise(new ShowHeroInfoEvent(false));
        uiSkin.windowCloseListener += () =>
        {
            uiSkin = null;
            EventCenter.instance.Raise(new ShowHeroInfoEvent(true));
        };
        // Now that uiSkin is set, this hands the wardrobe its hero and costumes.
        UpdateUI();
    }

    private void UpdateUISkinBtn(EvtRefreshBuySkinBtn e)
    {
        buySkin = e.onClick;
        BtnSkin.Object.SetActive(e.isShow);
        BtnSkin.Object.Need<LocalizedText>("Text").SetTextByKey("UISkinCouponUnlock", e.price);
    }
}
