namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The strip below the hero: whether he is still to come, and the way to win him for meteors.</summary>
public sealed class UIPickCharactors_HeroFootUI : Component, IInterfaceElement
{
    private Job_Type _job;

    /// <summary>Unlocks the hero for meteors.</summary>
    public Button BtnGotoBox { get; set; } = null!;

    public Label priceMeteorText { get; set; } = null!;

    /// <summary>Shown for heroes who are announced but not yet playable.</summary>
    public SceneObject Commingsoon { get; set; } = null!;

    /// <summary>Shown for locked heroes whom meteors cannot wake.</summary>
    public SceneObject Asleep { get; set; } = null!;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static LocalizationManager Texts => LocalizationManager.Instance;

    /// <summary>Common and dark meteors that a hero costs.</summary>
    private (int Common, int Dark) Price => _job == Job_Type.Samurai ? (100, 5) : (200, 10);

    protected override void OnCreated()
    {
        this.Listen<UpdateUICharactorFootUI>(OnJob);
        this.Listen(DataChangeType.OnHeroUnlock, OnUnlock);
        BtnGotoBox.Click.Add(AskForMeteors);
    }

    private void OnJob(UpdateUICharactorFootUI e)
    {
        _job = e.JobType;
        UpdateUI();
    }

    private void OnUnlock(DataChangeType type, object[] paras) => UpdateUI();

    private void UpdateUI()
    {
        if (Accounts.GetJob((int)_job) is not { } job || ConfigureManager.Instance.GetJob(_job) is not { } row)
        {
            return;
        }

        Commingsoon.SetActive(row.isOpenJob == 1);
        bool isLocked = !JobDataExtern.IsUnLock(job) && row.isOpenJob == 0;
        BtnGotoBox.Object.SetActive(isLocked && _job == Job_Type.Paladin);
        Asleep.SetActive(isLocked && _job != Job_Type.Paladin);
        priceMeteorText.Text = Texts.GetString(_job switch
        {
            Job_Type.Paladin => "UIBtnUnlockByMeteor",
            Job_Type.Samurai => "UIBtnUnlockByMeteor2",
            _ => "",
        });
    }

    private void AskForMeteors()
    {
        string question = _job == Job_Type.Samurai ? "UIConfirmUnlockSamuraiByMeteor" : "UIConfirmUnlockPaladinByMeteor";
        PopupWindowManager.Instance.showPopupWindow<UITwoButtonDialogProOutsideWithShowMeteor>()?.SetInfo(
            Texts.GetString(question), "", Texts.GetString("OK"), Texts.GetString("No"), PayMeteors, null);
    }

    private void PayMeteors()
    {
        AccountData account = Accounts.AccountData;
        (int common, int dark) = Price;

        // Nothing is paid for a hero who cannot be handed over.
        if (Accounts.GetJob((int)_job) is not { isUnlock: not 1 } job || ConfigureManager.Instance.GetJob(_job) is not { } row
            || ConfigureManager.Instance.GetItem(row.itemID) is null)
        {
            return;
        }

        if (AccountDataExtern.GetCommonMeteor(account) < common || account.DarkMeteor < dark)
        {
            PopupWindowManager.Instance.ShowTipByKey("UITipNotEnoughMeteorOrDarkMeteor");
            return;
        }

        AccountDataExtern.UseCommonMeteor(account, common);
        AccountDataExtern.TryUseDarkMeteor(account, dark);
        Accounts.UnLockJob(_job, isStarUnlock: false);
        JobDataIO.Save(job, GameMode.NormalMode);
        Accounts.SaveAccountData();
    }
}
