/*
 * Builds one battle from the run's hero, the recorded fight and the monster's table row, and takes
 * it down again. InitBattle hooks the handlers to the buses, then makes the player, the monster
 * and the battle information; the information comes last because it copies the monster's hero
 * data. Each deck is filled first and put in order afterwards. OutBattle unhooks the handlers from
 * the bus, empties the registries and clears the battle's place in the game context.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

public sealed partial class BattleDataCenter
{
    /// <summary>Makes both roles with their decks. Stage and fight are set by then.</summary>
    public void InitBattle()
    {
        ListenTo(Events);
        // Events is swapped for another bus while something is tried out; without this the
        // handlers would miss what a preview raises.
        ListenTo(Preview.Events);
        IsAbandon = false;
        InitPlayer();
        InitEnermy(Fight.MonsterId);
        InitBattleInfo(Fight.MonsterId);
        Debug.Log("battleDatacenter InitOver!");
    }

    public void InitPlayer()
    {
        player = new BattleData_Role(this, isPlayer: true);
        var hero = Util_BattleDataCopy.CopyData(PlayerData.Instance.Hero);
        hero.IndependentCriticalDamage = 2;
        player.FromHeroData(hero);
        // Stands between filling the deck and ordering it, so that replaced cards are shuffled or
        // inverted like the rest.
        TestConfigManager.Instance.ReplacePlayerDeckCard(player);
        if (BattleInitializeManager.isPlayerRandomInitCard)
        {
            player.ShuffleInitDeck();
        }

        // Independent of the shuffle above: the player's deck can be both shuffled and inverted,
        // the monster's gets one of the two.
        if (!PlayerAI.IsRandomDrawCard)
        {
            player.InvertDeck();
        }
    }

    public void InitEnermy(int monsterId)
    {
        monster = new BattleData_Role(this, isPlayer: false) { configId = monsterId };
        var row = monCfg = Tables.Monster(monsterId) ?? throw new KeyNotFoundException($"There is no monster {monsterId}.");
        Result.isBoss = MonsterConfigExtern.IsBoss(row) ? 1 : 0;
        Result.rewardMonId = monsterId;
        // A recorded MonsterHp of 30 against a row of 50 starts the monster at 30 of 50. A
        // configured meter of 10 at a factor of 0.75 gives 7; 1 at 0.5 is cut to 0 and raised to
        // 1.
        monster.heroData = new HeroData
        {
            hp = Fight.MonsterHp ?? row.hp,
            maxhp = row.hp,
            cardNum = row.cards,
            level = row.level,
            action = row.actions,
            maxDizziness = MaxDizziness(row.MaxDizziness),
            maxHandCard = Tables.Default.MaxCard,
            MaxCritalRatio = Tables.Default.MaxCriticalRatio,
            MinCritalRatio = Tables.Default.MinCriticalRatio,
            criticalDamage = 1.5f,
            IndependentCriticalDamage = 2,
        };
        monster.Action = row.actions;
        monster.Mp = row.mp;

        // The opening cards lie at the bottom; the monster's controller takes them from there.
        AddMonsterCards(row.cardSlotI);
        AddMonsterCards(row.cardSlot);
        if (BattleInitializeManager.isMonsterRandomInitCard)
        {
            monster.ShuffleInitDeck();
        }
        else
        {
            monster.InvertDeck();
        }
    }

    public void InitBattleInfo(int monsterID)
    {
        battleInfo = new BattleData_BattleInfo(this, monsterID)
        {
            PlayerBattleDataBattleIn = Util_BattleDataCopy.CopyData(PlayerData.Instance.Hero),
            EnermyBattleDataBattleIn = Util_BattleDataCopy.CopyData(BattleDataMonster.heroData),
        };
        battleInfo.init();
    }

    /// <summary>Ends the battle for good; the next one starts with a data centre of its own.</summary>
    public void OutBattle()
    {
        Events.RemoveListener<BattleEventRecordDiscardCard>(OnRecordDiscardCard);
        Events.RemoveListener<BattleEventBeforeEndTurnTiming>(OnBeforeEndTurn);
        Events.RemoveListener<BattleEventGetAnotherRound>(OnGetAnotherRound);
        battleInfo?.Destroy();
        player?.ClearAllBuff();
        monster?.ClearAllBuff();
        allBuffs.Clear();
        allIntentions.Clear();
        allCards.Clear();
        // From here on Instance yields a new data centre, so teardown that reaches this battle
        // through it has to come before.
        GameContext.Current.Set<BattleDataCenter>(null);
    }

    private void ListenTo(EventCenter events)
    {
        events.AddListener<BattleEventRecordDiscardCard>(OnRecordDiscardCard);
        events.AddListener<BattleEventBeforeEndTurnTiming>(OnBeforeEndTurn);
        events.AddListener<BattleEventGetAnotherRound>(OnGetAnotherRound);
    }

    // Talents lower the meter, but one that exists stays at least 1: a meter of 0 means that the monster can't be stunned.
    private static int MaxDizziness(int configured) => configured <= 0
        ? 0
        : int.Max(1, (int)(configured * JobDataIncrement.GetNowMonsterFearPercent(PlayerData.Instance.JobData)));

    /// <summary>
    /// A cell lists id and count pairs: "101;2|205;1" adds card 101 twice, then 205 once. An entry
    /// with fewer than two numbers adds nothing, as the length is checked before numbers[1] is
    /// read; a card that can't be created is left out.
    /// </summary>
    private void AddMonsterCards(string cell)
    {
        foreach (string entry in cell.ToParaList('|'))
        {
            var numbers = entry.ToIntList(';');
            for (int i = 0; numbers.Count >= 2 && i < numbers[1]; i++)
            {
                if (BattleData_Card.CreateCard(numbers[0], BattleDataMonster) is { } card)
                {
                    BattleDataMonster.cardDecks.Add(card);
                }
            }
        }
    }

    private void OnRecordDiscardCard(BattleEventRecordDiscardCard e) => BattleInfo.lastDiscardCard = e.Card;

    /// <summary>
    /// The count comes from the role that the event names, while the command is built for the
    /// player in either case.
    /// </summary>
    private void OnBeforeEndTurn(BattleEventBeforeEndTurnTiming e) =>
        Events.Raise(new StrikeCommandRefreshCostInternal(isPlayer: true, isTargetSelf: true, GetTargetRole(e.IsPlayer).CountCardsDown()));

    private void OnGetAnotherRound(BattleEventGetAnotherRound e) => GetTargetRole(e.m_IsPlayer).HasExtraTurn = true;
}
