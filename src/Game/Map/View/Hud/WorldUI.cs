namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>The panels over the map, and the pace at which the hero's arrival is shown.</summary>
public sealed class WorldUI : Component, IFrameHook, IInterfaceElement
{
    /// <summary>Seconds from the parting of the clouds until the floor hands out what it has.</summary>
    private const float checkProgressFillDelay = 0.1f;

    private const float CardFlightTime = 0.8f;
    private const float FadeTime = 0.15f;

    private bool hasArrived;

    /// <summary>The tutorial begins on a bare map.</summary>
    public static bool IsHideAllModule
    {
        get => GameContext.Current.Get<Wishes>().IsBare;
        set => GameContext.Current.Get<Wishes>().IsBare = value;
    }

    public MapGenerator Scene { get; set; } = null!;

    public FindPath Taps { get; set; } = null!;

    /// <summary>The slip over a cell, which lies over these panels.</summary>
    public MonsterHead Head { get; set; } = null!;

    public SceneObject panel_Player { get; set; } = null!;

    public SceneObject panel_Esc { get; set; } = null!;

    public SceneObject panel_rightBottom { get; set; } = null!;

    /// <summary>Everything that is of no use while the hero may not walk.</summary>
    public AlphaGroup BtnsNeedEnable { get; set; } = null!;

    public BossProgress Progress { get; set; } = null!;

    public SceneObject NextLevelObj { get; set; } = null!;

    public SceneObject SettingPanel { get; set; } = null!;

    /// <summary>Where a new card flies to.</summary>
    public SceneObject DeckBtn { get; set; } = null!;

    /// <summary>Above all windows.</summary>
    public SceneObject CanvasForAni { get; set; } = null!;

    /// <summary>
    /// The hero stands still until the floor has given what it owes him, his story goes on or the fog that has come again lifts, and while
    /// the boss wakes.
    /// </summary>
    public bool HoldsWalking => Visit.Boss.IsWaking || (!hasArrived
        && (Visit.IsInStory || Visit.Map.LevelRunes == 0 || (Visit.Boss.IsBossNeedSpawn && !Visit.Boss.IsDead
            && (!Visit.Boss.IsAwake || Visit.Map.Cells().Any(static cell => cell.isSearched == 0)))));

    private Exploration Visit => Scene.Visit;

    public void ClickEsc()
    {
        Head.hideThis();
        SettingPanel.SetActive(true);
    }

    /// <summary>The back key: it closes what is open, or opens the pause. It needs no gear in sight, for the lesson hides that.</summary>
    public void SwitchPause()
    {
        if (SettingPanel.ActiveSelf)
        {
            SettingPanel.Get<UISettingsPanelInsideNew>()!.HideThisWindow();
        }
        else if (Head.IsOpen)
        {
            Head.hideThis();
        }
        else if (BtnsNeedEnable.IsUsable)
        {
            ClickEsc();
        }
    }

    /// <summary>The boss, or the door, from wherever the hero stands.</summary>
    public void TouchExit() => Scene.BossNode.Touch();

    public void OnFrame()
    {
        BtnsNeedEnable.IsUsable = Taps.IsOpen && !Scene.playerAgent.IsWalking;

        // Houses and stories bring a purse of their own, which would lie across these panels.
        float sight = ScreenRunStage.Top is HousePrompt or RandomEventBaseUIManager or DeckPickPrompt ? 0 : 1;
        if (BtnsNeedEnable.Alpha != sight)
        {
            float step = Time.Delta / FadeTime;
            BtnsNeedEnable.Alpha += float.Clamp(sight - BtnsNeedEnable.Alpha, -step, step);
        }

        if (BtnsNeedEnable.IsUsable && !SettingPanel.ActiveSelf && Input.Current.Take(Key.Escape))
        {
            SwitchPause();
        }
    }

    protected override void OnStarted()
    {
        LevelManager.Instance.ChangeUiColor();
        PassCloudManager.Instance.PreLoad();
        panel_Player.SetActive(!IsHideAllModule);
        panel_Esc.SetActive(!IsHideAllModule);
        panel_rightBottom.SetActive(!IsHideAllModule);
        NextLevelObj.SetActive(!IsHideAllModule && Visit.IsDoorOpen);
        Progress.Object.SetActive(!IsHideAllModule && !Visit.IsDoorOpen);
        if (Progress.Object.ActiveSelf)
        {
            Progress.Show(Visit);
        }

        this.Listen<GuideControlUIShow>(OnGuideControlUIShow);
        this.Listen(DataChangeType.OnGetCardInBag, CardInBag);
        this.Listen(DataChangeType.OnRuneAttChanged, RuneHpCHanged);
        this.Listen(DataChangeType.OnFrenshWorldUi, CatchUp);
        this.Listen(DataChangeType.OnCloseRandomEvent, CatchUp);
        StartRoutine(Arrive());
    }

    /// <summary>Says what a rune has raised. Gold and lost life have said so themselves.</summary>
    private static void RuneHpCHanged(DataChangeType type, object[] args)
    {
        if (args is [int amount and > 0, string label and not "AddGold"])
        {
            RunStage.Tip("TipJoined", LocalizationManager.Instance.GetString(label), amount);
        }
    }

    private IEnumerator<Wait> Arrive()
    {
        bool isDone = false;
        yield return Wait.Until(static () => !PassCloudManager.Instance.IsPassing);
        EventCenter.instance.Raise(new GuideEventBattleReward());
        if (Guide.UI.GuideWindow.IsOnTop)
        {
            yield return Wait.Until(static () => !Guide.UI.GuideWindow.IsOnTop);
        }

        Visit.SettleDebts(() => isDone = true);

        // On a first tale the guide book opens once the boss has been seen.
        yield return Wait.Until(() =>
            isDone && !Scene.View.IsShowing && PopupWindowManager.Instance.GetTopWindow() is not AdventureGuideWindow);
        yield return Wait.Seconds(Visit.Map.LevelRunes == 0 ? 0 : checkProgressFillDelay);
        isDone = false;
        MapDataManager.Instance.GetLevelReward(() => isDone = true);
        yield return Wait.Until(() => isDone);
        if (Visit.Floor.DungkillMonsterNumForView != Visit.Floor.DungkillMonsterNum)
        {
            ShowKills();
            yield return Wait.Seconds(BossProgress.FillTime);
        }

        hasArrived = true;
        if (!PassCloudManager.Instance.IsPassing)
        {
            Visit.FinishArrival();
        }
    }

    private void CatchUp()
    {
        if (hasArrived)
        {
            ShowKills();
        }
    }

    private void ShowKills()
    {
        Visit.NoteKillsShown();
        if (Progress.Object.ActiveSelf)
        {
            Progress.ShowProgressFill(Visit.Floor.DungkillMonsterNum);
        }
    }

    private void OnGuideControlUIShow(GuideControlUIShow notice)
    {
        var panel = notice.Module switch
        {
            PanelModule.Player => panel_Player,
            PanelModule.Esc => panel_Esc,
            PanelModule.RightBottom => panel_rightBottom,
            _ => null,
        };
        panel?.SetActive(notice.IsShow);
    }

    /// <summary>A card flies from a point of the screen into the deck.</summary>
    private void CardInBag(DataChangeType type, object[] args)
    {
        if (args is not [int id, Vector3 point]
            || Templates.Current.Find("UI/Prefab/PopWindow/CardPrefab")?.Copy(CanvasForAni) is not { } card)
        {
            return;
        }

        AudioManager.Shot("DrawCard");
        card.Get<CardItem>()?.CloseClickDetailPanel();
        card.GetBelow<ExploreView_Card>()?.ShowCardFaceExplore(id);
        card.Rect!.AnchoredPosition = (new Vector2(point.X, point.Y) / Screen.Current.PixelsPerUnit) - (Screen.Current.CanvasSize / 2);
        var lift = CanvasForAni.ToWorld(new Vector3(0, 120, 0)) - CanvasForAni.Position;
        card.PathTo([((card.Position + DeckBtn.Position) / 2) + lift, DeckBtn.Position], CardFlightTime).SetEase(Ease.InOutQuad);
        card.ScaleTo(0.01f, CardFlightTime).SetEase(Ease.InQuad).OnComplete(card.Destroy);
    }

    private sealed class Wishes
    {
        public bool IsBare { get; set; }
    }
}
