namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The switches of the battles of one game. The developer panel offers some of them.</summary>
public sealed class BattleConfig
{
    /// <summary>The stage is drawn for flying numbers with these three values; others are taken in proportion to them.</summary>
    public const float UsualTextDistance = 20;
    public const float UsualTextHeight = 0.5f;
    public const float UsualTextSize = 5;

    public static BattleConfig Instance => GameContext.Current.Get<BattleConfig>();

    /// <summary>How many played cards the record panel keeps.</summary>
    public int numOfCardRecord { get; set; } = 6;

    /// <summary>Fades a card that can't be played.</summary>
    public bool isAutoShowCardCanPlay { get; set; } = true;

    /// <summary>The condition on an added buff looks at the timing being answered, not at the last buffs added.</summary>
    public bool isConditionBuffAddedIdUseNew { get; set; } = true;

    /// <summary>
    /// Moments go straight to the buffs that wait for them; off, they go through all that the battle has made. Holds for a whole battle.
    /// </summary>
    public bool isTimingInEventCenter { get; private set; } = true;

    /// <summary>What that will be from the next battle on.</summary>
    public bool isTimingInEventCenterNextBattle { get; set; } = true;

    /// <summary>Previews of the hands are queued, one a tick, instead of run at once.</summary>
    public bool isSimulatorFuncInQueue { get; set; } = true;

    /// <summary>Milliseconds from one queued preview to the next.</summary>
    public int timeSimulatorCardQueue { get; set; } = 33;

    public bool isSimulatorPlayerCard { get; set; } = true;

    public bool isSimulatorMonsterCard { get; set; } = true;

    public bool isCloseAllSimulator { get; set; }

    public bool isSimulatorShowPlayerFade { get; set; } = true;

    public bool isSimulatorShowMonsterFade { get; set; } = true;

    public bool isSimulatorUpdatePlayerCardPoints { get; set; } = true;

    public bool isSimulatorShowEndTurnFade { get; set; } = true;

    /// <summary>
    /// A replaying stage also hears of the intentions of previews, marked as such. Off: no view shows them, and each costs a picture.
    /// </summary>
    public bool isCopyDataInSimulatorNotifyView { get; set; }

    /// <summary>The view gets a copy of the battle after each resolved intention of a real play.</summary>
    public bool isCopyDataInRealNotifyView { get; set; } = true;

    public bool isRaiseDataInRealNotifyView { get; set; } = true;

    // The rest is read by the view and the HUD.
    public bool isShowDescriptionUI { get; set; } = true;

    public bool isNotifyViewInQueue { get; set; } = true;

    /// <summary>Seconds from one queued notice to the next.</summary>
    public float timeNotifyViewInQueueWait { get; set; } = 0.03f;

    public float heightPlayCard { get; set; } = 3;

    public float heightDragCard { get; set; } = 1;

    public bool isUsingNewBattleAnimSys { get; set; } = true;

    public bool isUsingNewEffectTimer { get; set; } = true;

    /// <summary>The replay combines the animations of one intention.</summary>
    public bool isNewBattleAnimSysUseCombo { get; set; } = true;

    public bool isAddBuffAnimInQueue { get; set; }

    public float floatingTextDisToCamera { get; set; } = UsualTextDistance;

    public float floatingTextHeightToRole { get; set; } = UsualTextHeight;

    public float floatingTextSize { get; set; } = UsualTextSize;

    /// <summary>A changed number of layers jolts; off, it is only written.</summary>
    public bool isTextMeshUseEqual { get; set; } = true;

    /// <summary>For trials of lookups that find nothing; no play reads it.</summary>
    public bool isUseCantFindIntention { get; set; }

    /// <summary>A new battle begins.</summary>
    public void Init() => isTimingInEventCenter = isTimingInEventCenterNextBattle;
}
