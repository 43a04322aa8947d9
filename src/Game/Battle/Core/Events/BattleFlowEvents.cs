namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The battle scene has loaded.</summary>
public sealed class BattleEventInit : BaseEvent;

/// <summary>The last step of the battle's set-up: the skill bars load the hero's skills.</summary>
public sealed class BattleEventLoadBattleSkill : BattleEventBase
{
    /// <summary>The older bar has answered; it comes with opening buffs of its own.</summary>
    public bool IsOlderBar { get; set; }
}

public sealed class BattleEventAfterLoadBattleSkill : BattleEventBase;

/// <summary>The HUD is ready: the opening hands are dealt and the battle starts.</summary>
public sealed class BattleEventBattleInited : BattleEventBase;

/// <summary>A battle came out of the archive.</summary>
public sealed class BattleEventRecoverLastBattle : BaseEvent;

public sealed class BattleEventBattleStart : BattleEventBase;

public sealed class BattleEventRoundPreparation : BattleEventBase;

public sealed class BattleEventPlayerRoundStart : BattleEventBase;

public sealed class BattleEvent_AfterPlayerTurnStart : BaseEvent;

public sealed class BattleEventPlayerDrawCardOnRoundStart : BattleEventBase;

public sealed class BattleEventBeforeStartTurnTiming(bool isPlayer) : BattleEventBase
{
    public bool IsPlayer { get; } = isPlayer;
}

/// <summary>Raised by the end-turn button.</summary>
public sealed class BattleEventPlayerRoundEnd : BattleEventBase;

/// <summary>A side's turn ends: costs, freezes and bans for some turns count down.</summary>
public sealed class BattleEventBeforeEndTurnTiming(bool isPlayer) : BattleEventBase
{
    public bool IsPlayer { get; } = isPlayer;
}

public sealed class BattleEventPlayerDrawCardOnRoundEnd : BattleEventBase;

public sealed class BattleEventMonsterRoundStart : BattleEventBase;

public sealed class BattleEventMonsterRoundPlayCard : BattleEventBase;

public sealed class BattleEventMonsterDrawCardOnRoundEnd : BattleEventBase;

public sealed class BattleEventMonsterRoundEnd : BattleEventBase;

public sealed class BattleEventGetAnotherRound : BaseEvent
{
    public bool m_IsPlayer { get; set; }
}

/// <summary>Something changed for good: each dead role has its moment now.</summary>
public sealed class BattleEventOnBattleDataChangedDetectDeath : BattleEventBase;

/// <summary>Something changed for good: both hands are previewed anew.</summary>
public sealed class BattleEventAfterBattleDataChanged(bool isOnlyMonsterSimulatorDamage) : BattleEventBase
{
    public bool IsOnlyMonsterSimulatorDamage { get; } = isOnlyMonsterSimulatorDamage;
}

public sealed class BattleEventRoleDie(BattleData_Role role) : BattleEventBase
{
    public BattleData_Role Role { get; } = role;
}

public sealed class BattleEventBeforeBattleEnd : BattleEventBase;

public sealed class BattleEventBattleEnd(BattleResult result, HeroData? initData, HeroData resultData, int monsterID, float delaytime)
    : BattleEventBase
{
    public BattleResult Result { get; } = result;

    /// <summary>The hero on entering the battle.</summary>
    public HeroData? InitData { get; } = initData;

    /// <summary>The hero on leaving it.</summary>
    public HeroData ResultData { get; } = resultData;

    public int GetMonsterID { get; } = monsterID;

    /// <summary>Seconds until the result is shown.</summary>
    public float delaytime { get; } = delaytime;
}

/// <summary>The player revives with a share of the maximum HP.</summary>
public sealed class BattleEventPlayerReliveOpera(float percent) : BattleEventBase
{
    public float Percent { get; } = percent;
}

public sealed class BattleEventAfterPlayerReliveOpera(BattleData_Role reliveRole) : BattleEventBase
{
    public BattleData_Role ReliveRole { get; } = reliveRole;
}

/// <summary>A choice of cards is open: nothing new is dealt with until it is made.</summary>
public sealed class BattleEventStopBattleLogic : BattleEventBase;

public sealed class BattleEventRecoverBattleLogic : BattleEventBase;

/// <summary>A real play or skill was dealt with to its end.</summary>
public sealed class BattleEventIntentionGroupFinish : BaseEvent;

public sealed class BattleEventReleaseASkill(BattleData_Skill skill) : BattleEventBase
{
    public BattleData_Skill BattleDataSkill { get; } = skill;
}

public sealed class BattleEventExitBattleInSettingUI : BaseEvent;

public sealed class BattleEvent_SaveData : BaseEvent;

public sealed class EnterBattleSceneEvent(int monsterId) : BattleEventBase
{
    public int monsterId { get; } = monsterId;
}

public sealed class ExitBattleSceneEvent : BattleEventBase;
