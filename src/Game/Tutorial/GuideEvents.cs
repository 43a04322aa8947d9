/*
 * Defines the notices that screens and the tutorial exchange through EventCenter, so that neither
 * has to call the other directly. Listeners subscribe by type, so a notice without data is an
 * empty class whose type is the whole message. Data is given to the constructor and is read-only
 * afterwards. A stage listens through On or NextOn, and NextOn can hand a notice's data to the
 * step it begins.
 */
namespace Dusmere.Guide;

using System;
using Dusmere.Engine;
using Dusmere.Game;

// What screens tell the tutorial. They raise these whether it runs or not.

public sealed class GuideEventBattleReward : BaseEvent;

public sealed class GuideEventBossBarShow : BaseEvent;

/// <summary>
/// MapStage answers this by finishing, whichever step it has reached.
/// </summary>
public sealed class GuideEventFightMonster : BaseEvent;

/// <summary>
/// BattleStage answers with the restart window and keeps its current step.
/// </summary>
public sealed class GuideEventPlayerDie : BaseEvent;

public sealed class GuideEventCamsiteAwake : BaseEvent;

public sealed class GuideEventRewardOver : BaseEvent;

public sealed class GuideEventMonsterQL : BaseEvent;

public sealed class GuideFirstEnterExplore : BaseEvent;

public sealed class GuideShowMonster(SceneObject node) : BaseEvent
{
    public SceneObject Node { get; } = node;
}

public sealed class GuideEventShowMonsterHead(SceneObject trans, QellData.GridData cell) : BaseEvent
{
    public QellData.GridData Cell { get; } = cell;

    public SceneObject Trans { get; } = trans;
}

public sealed class GuideEventShowCardDetail(bool isShow) : BaseEvent
{
    public bool IsShow { get; } = isShow;
}

/// <summary>
/// The button may be left out, and Button is then null; listeners have to allow for that.
/// </summary>
public sealed class GuideEventLevelUp(SceneObject? button = null) : BaseEvent
{
    public SceneObject? Button { get; } = button;
}

public sealed class GuideEventGetNewSkill(SceneObject button) : BaseEvent
{
    public SceneObject Button { get; } = button;
}

public sealed class GuideEventShowChestPanel(SceneObject targetButton) : BaseEvent
{
    public SceneObject TargetButton { get; } = targetButton;
}

/// <summary>
/// Both callbacks are optional, so check each for null before invoking it.
/// </summary>
public sealed class GuideEventShowHealthPool(Action? closeEvent = null, Action? getEvent = null) : BaseEvent
{
    public Action? CloseEvent { get; } = closeEvent;

    public Action? GetEvent { get; } = getEvent;
}

// What the tutorial, and the battle's turns, tell the screens.

/// <summary>A panel of the map screen.</summary>
public enum PanelModule
{
    Player = 0,
    Enermy = 1,
    /// <summary>
    /// GuideStepBase.HideEsc names this panel, with isShow false.
    /// </summary>
    Esc = 2,
    RightBottom = 3,
    progress = 4,
}

public sealed class GuideControlUIShow(PanelModule module, bool isShow) : BaseEvent
{
    public PanelModule Module { get; } = module;

    public bool IsShow { get; } = isShow;
}

/// <summary>
/// BattleStage raises this with false as soon as a battle is initialised.
/// </summary>
public sealed class GuideEventShowBattleMainMenuUI(bool isShowMainUI) : BaseEvent
{
    public bool IsShowMainUi { get; } = isShowMainUI;
}

public sealed class GuideEventActiveEndReturnBtn(bool isShow) : BaseEvent
{
    public bool IsShow { get; } = isShow;
}

/// <summary>
/// True allows dragging. The notice has no time limit, so a step that sends false has to send true
/// when it ends, as TipMomsterHp does.
/// </summary>
public sealed class GuideEventNotifyDragCardEnable(bool isCanDragCard) : BaseEvent
{
    public bool IsCanDragCard { get; } = isCanDragCard;
}

public sealed class GuideStopCardEvent(bool isStop) : BaseEvent
{
    /// <summary>
    /// True means stop here, the reverse of GuideEventNotifyDragCardEnable, where true allows.
    /// </summary>
    public bool IsStop { get; } = isStop;
}

public sealed class GuideEventStopFindPath(bool isStop) : BaseEvent
{
    public bool IsStop { get; } = isStop;
}

public sealed class GuideEventSelectLevelupGift(int giftOder) : BaseEvent
{
    public int GiftOder { get; } = giftOder;
}

/// <summary>
/// Carries no gift number; that travels in GuideEventSelectLevelupGift.
/// </summary>
public sealed class GuideEventConfirmLevelupGift : BaseEvent;

public sealed class GuideEventOverPlayrerRound : BaseEvent;

public sealed class GuideEventBackToCamsite : BaseEvent;

public sealed class GuideEventCamsiteGuideEnd : BaseEvent;

public sealed class GuideEventInitBattleTipPanel : BaseEvent;

public sealed class GuideEventShowPlayerCardTip : BaseEvent;

public sealed class GuideEventShowMonsterCardTip : BaseEvent;

public sealed class GuideEventShowPlayerInfoTip : BaseEvent;
