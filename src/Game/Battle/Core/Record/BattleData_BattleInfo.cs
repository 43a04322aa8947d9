namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>What a battle remembers beyond its roles: the rounds, the last cards, the heroes as they came in.</summary>
public sealed partial class BattleData_BattleInfo(BattleDataCenter dataCenter, int monsterID)
{
    private readonly EventSubscriptions listening = new(dataCenter.Events);
    private readonly List<BattleStepData_Round> rounds = [];
    public int monsterID { get; } = monsterID;

    public BattleState state { get; set; }

    public HeroData? PlayerBattleDataBattleIn { get; set; }

    public HeroData? EnermyBattleDataBattleIn { get; set; }

    public ref BattleData_Card? lastCardPlayed => ref dataCenter.Now.LastPlayed;

    public ref BattleData_Card? LastDrawCard => ref dataCenter.Now.LastDrawn;

    /// <summary>The card of the play that is going on.</summary>
    public ref BattleData_Card? currentPlayingCard => ref dataCenter.Now.Playing;

    public ref BattleData_Card? lastDiscardCard => ref dataCenter.Now.LastDiscarded;

    /// <summary>The last cards of both sides, oldest first.</summary>
    public Queue<BattleStepData_CardAttack> cardRecordQueue { get; } = new();

    /// <summary>None before the first round of the battle.</summary>
    public BattleStepData_Round? RoundOrNull
    {
        get => dataCenter.Now.Round;
        internal set => dataCenter.Now.Round = value;
    }

    public BattleStepData_Round CurrentRound => RoundOrNull ??= new BattleStepData_Round(0);

    public int CurrentRoundNum => CurrentRound.RoundNum;

    public int PlayerPlayNum => CountPlays(round => round.playerAttackData) + Previewed(isPlayer: true);

    public int EnemyPlayNum => CountPlays(round => round.enermyAttackData) + Previewed(isPlayer: false);

    public int PlayerCurrentPlayNum => (RoundOrNull?.playerAttackData.Count ?? 0) + Previewed(isPlayer: true);

    public int EnemyCurrentPlayNum => (RoundOrNull?.enermyAttackData.Count ?? 0) + Previewed(isPlayer: false);

    /// <summary>Whose card is being tried out. No record is made of it, but it counts as played, as it will when it is.</summary>
    internal BattleData_Role? PreviewingRole { get; set; }

    /// <summary>How many of its cards the preview has come to.</summary>
    internal int PreviewedPlays { get; set; }

    public void init()
    {
        listening.Add<BattleEventPlayerPlayCard>(OnPlayerPlayCard);
        listening.Add<BattleEventMonsterPlayCard>(OnMonsterPlayCard);
    }

    public void Destroy() => listening.RemoveAll();

    public BattleStepData_Round AddARound()
    {
        var round = new BattleStepData_Round(rounds.Count + 1);
        rounds.Add(round);
        if (dataCenter.IsTraced)
        {
            LogBattle.LogBattleInfo("AddRound ", $"{round.RoundNum}");
        }

        return round;
    }

    /// <summary>Each turn of the hero begins a new round.</summary>
    internal void NoteTurn(ERound half)
    {
        if (half == ERound.PlayerRound)
        {
            RoundOrNull = dataCenter.IsSimulating ? new BattleStepData_Round(CurrentRoundNum + 1) : AddARound();
        }
        else if (dataCenter.IsSimulating)
        {
            // The record belongs to the battle, which goes on from it.
            RoundOrNull = CurrentRound.Copy();
        }

        CurrentRound.ERound = half;
    }

    /// <summary>Keeps a played card for the record panel, which shows only the last ones.</summary>
    public void EnqueueCardRecord(BattleStepData_CardAttack record)
    {
        if (dataCenter.IsTraced)
        {
            LogBattle.LogBattleInfo("addCard", $"{CurrentRoundNum} {record.cardID}");
        }

        cardRecordQueue.Enqueue(record);
        if (cardRecordQueue.Count > BattleConfig.Instance.numOfCardRecord)
        {
            cardRecordQueue.Dequeue();
        }

        dataCenter.Events.Raise(new BattleEventBattleInfoChange(cardRecordQueue));
    }

    public bool IsPlayerRound() => CurrentRound.ERound == ERound.PlayerRound;

    private static IReadOnlyList<BattleStepData_CardAttack> Plays(BattleStepData_Round? round, bool isMonster) =>
        round is null ? [] : isMonster ? round.enermyAttackData : round.playerAttackData;

    private int Previewed(bool isPlayer) => PreviewingRole?.isPlayer == isPlayer ? PreviewedPlays : 0;

    private int CountPlays(Func<BattleStepData_Round, List<BattleStepData_CardAttack>> plays)
    {
        int count = 0;
        foreach (var round in rounds)
        {
            count += plays(round).Count;
        }

        return count;
    }

    private void OnPlayerPlayCard(BattleEventPlayerPlayCard e)
    {
        if (RoundOrNull?.Record(e.Card, isPlayer: true) is { } record)
        {
            EnqueueCardRecord(record);
        }
    }

    private void OnMonsterPlayCard(BattleEventMonsterPlayCard e)
    {
        if (RoundOrNull?.Record(e.Card, isPlayer: false) is { } record)
        {
            dataCenter.Stage.AfterMonsterCardShown(() => EnqueueCardRecord(record));
        }
    }
}
