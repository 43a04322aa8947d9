namespace Dusmere.Game;

using System;
using System.Text;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The one card battle in progress: both roles, what it remembers, and everything that was ever made in it. All rules
/// reach each other through it; the view only reads.
/// </summary>
public sealed partial class BattleDataCenter
{
    private BattleData_Role? player;
    private BattleData_Role? monster;
    private BattleData_BattleInfo? battleInfo;

    public BattleDataCenter()
    {
        Events = EventCenter.instance;
        Ids = GameContext.Current.Get<UtilID>();
        Tables = BattleTables.Instance;
        Random = new BattleRandom(this);
        Preview = new BattlePreview(this);
        Timings = new BattleEventCenter(this);
        BuffLogic = new BuffLogicManager(this);
        BattleRecordManager = new BattleRecordManager(this);
        Logic = new IntentionLogicManager(this);
        Controllers = new AIManager(this);
        Skills = new BattleSkills(this);
        Stage = new InstantStage(this);
    }

    // A picture for the view: roles of its own, all else is the battle's.
    private BattleDataCenter(BattleDataCenter source)
    {
        Events = source.Events;
        Ids = source.Ids;
        Tables = source.Tables;
        Random = source.Random;
        Preview = source.Preview;
        Timings = source.Timings;
        BuffLogic = source.BuffLogic;
        BattleRecordManager = source.BattleRecordManager;
        Logic = source.Logic;
        Controllers = source.Controllers;
        Skills = source.Skills;
        Stage = source.Stage;
        Fight = source.Fight;
        Result = source.Result;
        monCfg = source.monCfg;
        battleInfo = source.battleInfo;
        player = source.BattleDataPlayer.CopyForView(this);
        monster = source.BattleDataMonster.CopyForView(this);
    }

    /// <summary>The battle of this game; made anew on the first use after the last one was left.</summary>
    public static BattleDataCenter Instance => GameContext.Current.Get<BattleDataCenter>();

    /// <summary>The game's bus; while something is only tried out, one that only the rules hear.</summary>
    public EventCenter Events { get; internal set; }

    public UtilID Ids { get; }

    public BattleTables Tables { get; }

    /// <summary>All chance of the battle's rules.</summary>
    public BattleRandom Random { get; }

    public BattlePreview Preview { get; }

    public BattleEventCenter Timings { get; }

    public BuffLogicManager BuffLogic { get; }

    public IntentionLogicManager Logic { get; }

    public AIManager Controllers { get; }

    public BattleSkills Skills { get; }

    /// <summary>Set before the battle is set up; without a view it passes at once.</summary>
    public IBattleStage Stage { get; set; }

    /// <summary>Whom the hero fights, as the fight entry recorded it.</summary>
    public BattleFight Fight { get; set; } = new(0);

    /// <summary>A card is only being tried out: nothing may be changed that the preview doesn't put back.</summary>
    public bool IsSimulating => Preview.Number != 0;

    /// <summary>Whole turns are being tried out: a preview that leaves nothing out.</summary>
    public Rehearsal? Rehearsal { get; internal set; }

    /// <summary>A single card is previewed for the numbers on its face, which leave out chance and all that comes later.</summary>
    public bool IsPreviewingFace => IsSimulating && Rehearsal is null;

    /// <summary>The developer's trace is on; looked up once a step, since rules ask all the time.</summary>
    internal bool IsTraced { get; set; }

    public BattleStepManager? battleStepManager { get; set; }

    public ref bool isPlayerRound => ref state.IsPlayerRound;

    /// <summary>The battle came out of the archive; while that is switched off, none does.</summary>
    public bool isRecovered { get; set; } = ArchivingManager.isUseBattleInstantlyArchive;

    /// <summary>A tutorial stage hides the monster's stun bar.</summary>
    public static ref bool IsShowEnermyStun => ref BattleSwitches.Instance.IsShowEnemyStun;

    /// <summary>The player gave the run up at the defeat.</summary>
    public bool IsAbandon { get; set; }

    public BattleRecordManager BattleRecordManager { get; }

    public BattleRegistry<BattleData_Buff> allBuffs { get; } = new();

    public BattleRegistry<BattleData_Card> allCards { get; } = new();

    public BattleRegistry<BattleData_Intention> allIntentions { get; } = new();

    /// <summary>What the run gets of the battle.</summary>
    public BattleResult Result { get; } = new() { isHaveGoldToGet = 1, isHaveExpToGet = 1, isHaveCardToGet = 1 };

    public MonsterConfig? monCfg { get; private set; }

    public BattleData_Role BattleDataPlayer
    {
        get => player ?? throw new InvalidOperationException("The battle isn't set up.");
        set => player = value;
    }

    public BattleData_Role BattleDataMonster
    {
        get => monster ?? throw new InvalidOperationException("The battle isn't set up.");
        set => monster = value;
    }

    public BattleData_BattleInfo BattleInfo
    {
        get => battleInfo ?? throw new InvalidOperationException("The battle isn't set up.");
        set => battleInfo = value;
    }

    /// <summary>None outside a battle, for the screens that are there before it is set up and after it is left.</summary>
    public BattleData_Role? PlayerOrNull => player;

    public bool IsSetUp => battleInfo is not null;

    public bool IsMonsterBoss => monCfg is not null && MonsterConfigExtern.IsBoss(monCfg);

    public bool IsMonsterS => monCfg is not null && MonsterConfigExtern.IsMonLvS(monCfg);

    public bool IsRoleDead => player is { IsDead: true } || monster is { IsDead: true };

    /// <summary>None before the first round.</summary>
    public BattleStepData_Round? RoundOrNull => battleInfo?.RoundOrNull;

    public int CurrentRoundNum => battleInfo?.CurrentRoundNum ?? 0;

    public BattleData_Role getRole(ulong id) => player is not null && id == player.id ? player : BattleDataMonster;

    public BattleData_Role GetTargetRole(bool isTargetPlayer) => isTargetPlayer ? BattleDataPlayer : BattleDataMonster;

    public BattleData_Card? GetCardById(ulong id)
    {
        if (!allCards.TryGet(id, out var card))
        {
            Debug.LogWarningFormat("no card instance id : {0}", id);
        }

        return card;
    }

    /// <summary>Where a card lies: whose zone, and which; the exile of its owner when it lies in none.</summary>
    public (BattleData_Role Role, ECardZone Zone) Locate(BattleData_Card card) =>
        BattleDataPlayer.ZoneOf(card) is { } zone ? (BattleDataPlayer, zone)
        : BattleDataMonster.ZoneOf(card) is { } monsterZone ? (BattleDataMonster, monsterZone)
        : (card.Role, ECardZone.Exile);

    public string getLogRolesBuff(BattleData_Role role)
    {
        var text = new StringBuilder(role.Name()).Append(" HasBuff[");
        foreach (var buff in role.buffs)
        {
            text.Append(" '").Append(buff.buffID).Append("'x").Append(buff.layer);
        }

        return text.Append(']').ToString();
    }

    internal BattleDataCenter CopyForView() => new(this);
}
