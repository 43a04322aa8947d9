namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>
/// The HUD of a battle. Its parts look after themselves; the screen brings them in, keeps them true to the rules, takes the
/// buttons that belong to none of them, and hands the battle's end on to the run.
/// </summary>
public partial class BattleUINew : RefSingleton<BattleUINew>, IFrameHook
{
    private const float SecondsOfLastLook = 0.2f;
    private const float SecondsForLastCards = 2;

    private readonly List<BattleHudPart> parts = [];
    private bool isStale;
    private bool isCatchingUp;
    private bool areCardsFlying;

    /// <summary>Keeps the pointer from the HUD.</summary>
    public SceneObject MaskBattleUI { get; set; } = null!;

    public SceneObject BtnMainMenu { get; set; } = null!;

    /// <summary>Only developers see it.</summary>
    public SceneObject BtnBattleConfig { get; set; } = null!;

    public SceneObject MainmenuPanel { get; set; } = null!;

    public SceneObject SkillConfirm { get; set; } = null!;

    /// <summary>Shown on the speed button while the battle runs fast.</summary>
    public SceneObject FastMark { get; set; } = null!;

    /// <summary>Holds the boards of all heroes, until the one that fights is known.</summary>
    public SceneObject JobFeature { get; set; } = null!;

    /// <summary>Not every hero counts something on a board of his own.</summary>
    public bool HasJobFeature { get; private set; }

    /// <summary>The tutorial takes the menu away for a while.</summary>
    public bool IsShowBackBtn { get; private set; } = true;

    /// <summary>Everything that the rules have done is shown.</summary>
    public bool IsCaughtUp => !isStale && !isCatchingUp && !areCardsFlying;

    /// <summary>The player has opened something over the battle.</summary>
    public bool IsPlayerElsewhere =>
        MainmenuPanel.ActiveSelf || SkillConfirm.ActiveSelf || BattleView_ShowRoleZones.Instance is { IsOpen: true }
        || PopupWindowManager.Instance.Find<BattleRolePropertiesWindow>() is not null;

    /// <summary>Nothing is open that Escape would close.</summary>
    public bool IsBackKeyFree => !MaskBattleUI.ActiveSelf && !IsPlayerElsewhere && PopupWindowManager.Instance.Count == 0;

    protected static BattleDataCenter Battle => BattleDataCenter.Instance;

    /// <summary>Joins the battle, before it is built. A scene that was only entered for waiting rewards hands them out instead.</summary>
    public void Init()
    {
        LevelManager.Instance.ChangeUiColor();
        this.Listen<BattleUiEventHideAllBattleUi>(HideAllBattleUi);
        EventCenter.instance.Raise(new BattleUiEventHideAllBattleUi());
        if (Battle.Fight.isJustCheckBattleCalculate)
        {
            PopupWindowManager.Instance.showPopupWindow<UIBattleClearBg>();
            AfterBattle.Resume();
            return;
        }

        KeepOwnJobFeature();
        BtnBattleConfig.SetActive(UICheat.IsCompileGoldFingerOrEditor);
        Object.AddAllBelow(parts, includeHidden: true);
        this.Listen<BattleEventAfterLoadBattleSkill>(RefreshAll);
        this.Listen<BattleEventRecoverLastBattle>(RefreshAll);
        this.Listen<BattleIntentionDoneEvent>(e => isStale |= !e.isSimulator);
        this.Listen<BattleEventAfterBattleDataChanged>(() => isStale = true);
        this.Listen<BattleEventUIFresh>(() => isStale = true);
        this.Listen<BattleUiEventShowEnterAni>(() => StartRoutine(ExcuteAppearAniList()));
        this.Listen<BattleEventMaskUI>(OnMaskUI);
        this.Listen<GuideEventShowBattleMainMenuUI>(e => BtnMainMenu.SetActive(IsShowBackBtn = e.IsShowMainUi));
        this.Listen<BattleEventBattleEnd>(OnBattleEventBattleEnd);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnBattleTriggerGuide, "CombatStart");
    }

    public void OnFrame()
    {
        // Asked here and not where the change is heard: by now the replay has taken its share of it.
        if (isStale && !isCatchingUp)
        {
            (isStale, isCatchingUp) = (false, true);
            Battle.Stage.WhenReplayed(() =>
            {
                (isCatchingUp, areCardsFlying) = (false, BattleViewManager_Cards.Instance is { IsIdle: false });
                RefreshAll();
            });
        }
        else if (areCardsFlying && BattleViewManager_Cards.Instance is not { IsIdle: false })
        {
            (isStale, areCardsFlying) = (true, false);
        }

        FastMark.SetActive(BattleAnimData.Instance is { isAccelerated: true });
        if (BtnMainMenu.IsActive && IsBackKeyFree && Input.Current.Take(Key.Escape))
        {
            OnBtnMainMenu();
        }
    }

    public void OnBtnMainMenu()
    {
        if (!Battle.Stage.IsInStopLogic)
        {
            MainmenuPanel.SetActive(true);
        }
    }

    /// <summary>Puts away whatever the player has opened over the battle, with what the pause was asking him.</summary>
    public void ClosePanels()
    {
        var windows = PopupWindowManager.Instance;
        MainmenuPanel.SetActive(false);
        SkillConfirm.SetActive(false);
        windows.Find<UITwoButtonInsideNew>()?.Close();
        windows.Find<UIFail>()?.Prompt.Cancel();
        windows.Find<BattleRolePropertiesWindow>()?.Close();
        if (BattleView_ShowRoleZones.Instance is { IsOpen: true } piles)
        {
            piles.Close();
        }
    }

    public void OnBtnBattleConfig() => PopupWindowManager.Instance.showPopupWindow<UIScriptableTest>();

    public void OnBtnSpeed() => BattleAnimData.Instance?.Speed = FastMark.ActiveSelf ? 0 : 1;

    /// <summary>Shows or takes away the banner of the player's turn.</summary>
    public void ShowPlayerTurn(bool isShown)
    {
        banner.OrNone()?.Close();
        banner = isShown ? PopupWindowManager.Instance.showTipsWindow<PlayerTurnUI>() : null;
    }

    /// <summary>The battle is over and all of it was seen.</summary>
    protected virtual void ShowRewardUI(BattleEventBattleEnd end)
    {
        if (PlayerData.Instance.CurrentMap is null)
        {
            SingleFightEnd.Begin(end);
        }
        else
        {
            AfterBattle.Begin(end);
        }
    }

    private void OnMaskUI(BattleEventMaskUI e)
    {
        LogBattle.LogBattleInfo("mask", $"{e.IsMask}");
        MaskBattleUI.SetActive(e.IsMask);
    }

    private void RefreshAll()
    {
        if (Battle.IsSetUp)
        {
            parts.ForEach(static part => part.Refresh(Battle));
        }
    }

    private void KeepOwnJobFeature()
    {
        foreach (var board in JobFeature.GetAllBelow<JobFeatureBoard>(includeHidden: true))
        {
            if ((int)board.Job == PlayerData.Instance.heroData?.job)
            {
                board.Object.SetActive(HasJobFeature = true);
            }
            else
            {
                board.Object.DestroyNow();
            }
        }
    }

    private void OnBattleEventBattleEnd(BattleEventBattleEnd e)
    {
        isStale = true;
        ClosePanels();
        ShowPlayerTurn(isShown: false);
        EventCenter.instance.Raise(new BattleEventMaskUI(isMask: true));

        // Whoever has fallen is seen falling before a window covers the stage; a monster burns after the cards that the last blow drew.
        var stage = Battle.Stage;
        stage.WhenReplayed(() => stage.CallLater(float.Min(e.delaytime, SecondsOfLastLook / BattleAnimData.Haste), () =>
        {
            bool isShown = false;
            stage.EnqueueAnim(() =>
            {
                ShowRewards();
                return 0;
            });
            stage.CallLater(BattleAnimData.IsFastChosen ? 0 : SecondsForLastCards, ShowRewards);

            void ShowRewards()
            {
                if (!isShown)
                {
                    isShown = true;
                    ShowRewardUI(e);
                }
            }
        }));
    }
}
