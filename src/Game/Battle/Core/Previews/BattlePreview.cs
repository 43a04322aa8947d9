namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>
/// Keeps the battle as it was before a card was only tried out, and puts it back: nothing that a preview changes, makes
/// or draws remains.
/// </summary>
/// <remarks>
/// The roles are copied whole into lists that are used again and again; cards put their old state aside when they first
/// change. Commands that change something else must leave it alone while <see cref="BattleDataCenter.IsSimulating"/>.
/// </remarks>
public sealed class BattlePreview(BattleDataCenter dataCenter)
{
    private readonly List<BattleData_Card> changedCards = [];
    private readonly List<BattleData_Buff> curCreateBuffs = [];
    private readonly List<BattleData_Buff> lastCreateBuffs = [];
    private readonly List<int> alchemistBuffs = [];
    private readonly List<int> playerTwice = [];
    private readonly List<int> monsterTwice = [];
    private int previews;
    private BattleData_Role.Backup player = new();
    private BattleData_Role.Backup monster = new();
    private long nextId;
    private int cards;
    private int buffs;
    private int intentions;
    private BattleData_Card? lastCardPlayed;
    private BattleData_Card? lastDrawCard;
    private BattleData_Card? lastDiscardCard;
    private BattleData_Card? currentPlayingCard;
    private int rewardExpNum;
    private float countStunPect;
    private (BattleStepData_Round? Round, bool IsPlayers) turn;

    /// <summary>Tells previews apart; 0 outside one.</summary>
    public int Number { get; private set; }

    internal void Start()
    {
        Number = ++previews;
        var info = dataCenter.BattleInfo;
        nextId = dataCenter.Ids.Next;
        cards = dataCenter.allCards.Count;
        buffs = dataCenter.allBuffs.Count;
        intentions = dataCenter.allIntentions.Count;
        lastCardPlayed = info.lastCardPlayed;
        lastDrawCard = info.LastDrawCard;
        lastDiscardCard = info.lastDiscardCard;
        currentPlayingCard = info.currentPlayingCard;
        rewardExpNum = dataCenter.Result.rewardExpNum;
        countStunPect = dataCenter.BattleRecordManager.CountStunPect;
        dataCenter.BuffLogic.curCreateBuffs.CopyInto(curCreateBuffs);
        dataCenter.BuffLogic.lastCreateBuffs.CopyInto(lastCreateBuffs);
        turn = (info.RoundOrNull, dataCenter.isPlayerRound);
        dataCenter.BattleRecordManager.mageSpecialBuffList.CopyInto(alchemistBuffs);
        dataCenter.Logic.TwiceCards(isPlayer: true).CopyInto(playerTwice);
        dataCenter.Logic.TwiceCards(isPlayer: false).CopyInto(monsterTwice);
        dataCenter.BattleDataPlayer.Save(player);
        dataCenter.BattleDataMonster.Save(monster);
        dataCenter.Timings.StartPreview();
        dataCenter.Random.StartPreview();
    }

    internal void End()
    {
        var info = dataCenter.BattleInfo;
        foreach (var card in changedCards)
        {
            card.EndPreview();
        }

        changedCards.Clear();
        dataCenter.BattleDataPlayer.Restore(player);
        dataCenter.BattleDataMonster.Restore(monster);
        dataCenter.Timings.EndPreview();
        curCreateBuffs.CopyInto(dataCenter.BuffLogic.curCreateBuffs);
        lastCreateBuffs.CopyInto(dataCenter.BuffLogic.lastCreateBuffs);
        alchemistBuffs.CopyInto(dataCenter.BattleRecordManager.mageSpecialBuffList);
        playerTwice.CopyInto(dataCenter.Logic.TwiceCards(isPlayer: true));
        monsterTwice.CopyInto(dataCenter.Logic.TwiceCards(isPlayer: false));
        dataCenter.BattleRecordManager.CountStunPect = countStunPect;
        dataCenter.Result.rewardExpNum = rewardExpNum;
        (info.RoundOrNull, dataCenter.isPlayerRound) = turn;
        info.lastCardPlayed = lastCardPlayed;
        info.LastDrawCard = lastDrawCard;
        info.lastDiscardCard = lastDiscardCard;
        info.currentPlayingCard = currentPlayingCard;
        dataCenter.allCards.CutTo(cards);
        dataCenter.allBuffs.CutTo(buffs);
        dataCenter.allIntentions.CutTo(intentions);
        dataCenter.Ids.Next = nextId;
        Number = 0;
    }

    internal void Remember(BattleData_Card card) => changedCards.Add(card);
}
