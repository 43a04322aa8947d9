namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>All that a rehearsal can change, as it was at one moment. Going back drops what was made since, and so all later snapshots.</summary>
internal sealed class BattleSnapshot
{
    private readonly Side hero = new();
    private readonly Side monster = new();
    private readonly List<BattleData_Card.Backup> cards = [];
    private readonly List<BattleData_Intention>[] waiting = BattleEventCenter.NewLists();
    private readonly List<int> alchemistBuffs = [];
    private (long Id, int Buffs, int Intentions) made;
    private (BattleData_Card? Played, BattleData_Card? Drawn, BattleData_Card? Discarded) last;
    private (BattleStepData_Round? Round, bool IsHeros, bool HasExtra, bool AreSkillsForbidden) turn;
    private (int Count, float Share) stuns;
    private int experience;
    private ulong chance;

    public void Take(BattleDataCenter battle)
    {
        var info = battle.BattleInfo;
        var record = battle.BattleRecordManager;
        hero.Take(battle.BattleDataPlayer);
        monster.Take(battle.BattleDataMonster);
        cards.Clear();
        for (int i = 0; i < battle.allCards.Count; i++)
        {
            cards.Add(battle.allCards[i].Save());
        }

        battle.Timings.Save(waiting);
        record.mageSpecialBuffList.CopyInto(alchemistBuffs);
        made = (battle.Ids.Next, battle.allBuffs.Count, battle.allIntentions.Count);
        last = (info.lastCardPlayed, info.LastDrawCard, info.lastDiscardCard);
        turn = (info.RoundOrNull, battle.isPlayerRound, battle.Rehearsal!.HasExtraTurn, battle.Skills.IsForbidden);
        stuns = (record.Stuns, record.CountStunPect);
        experience = battle.Result.rewardExpNum;
        chance = battle.Random.Scratch;
    }

    public void Restore(BattleDataCenter battle)
    {
        var info = battle.BattleInfo;
        var record = battle.BattleRecordManager;
        hero.Restore(battle.BattleDataPlayer);
        monster.Restore(battle.BattleDataMonster);
        battle.allCards.CutTo(cards.Count);
        for (int i = 0; i < cards.Count; i++)
        {
            battle.allCards[i].Restore(cards[i]);
        }

        battle.Timings.Restore(waiting);
        alchemistBuffs.CopyInto(record.mageSpecialBuffList);
        battle.Ids.Next = made.Id;
        battle.allBuffs.CutTo(made.Buffs);
        battle.allIntentions.CutTo(made.Intentions);
        battle.BuffLogic.curCreateBuffs.Clear();
        battle.BuffLogic.lastCreateBuffs.Clear();
        (info.lastCardPlayed, info.LastDrawCard, info.lastDiscardCard) = last;
        (info.RoundOrNull, battle.isPlayerRound, battle.Rehearsal!.HasExtraTurn, battle.Skills.IsForbidden) = turn;
        (record.Stuns, record.CountStunPect) = stuns;
        battle.Result.rewardExpNum = experience;
        battle.Random.Scratch = chance;
    }

    private sealed class Side
    {
        private readonly BattleData_Role.Backup role = new();
        private readonly List<int> twice = [];
        private int extraCards;

        public void Take(BattleData_Role side)
        {
            side.Save(role);
            side.dataCenter.Logic.TwiceCards(side.isPlayer).CopyInto(twice);
            extraCards = side.dataCenter.Controllers.GetRoleAI(side.isPlayer).ExtraCards;
        }

        public void Restore(BattleData_Role side)
        {
            side.Restore(role);
            twice.CopyInto(side.dataCenter.Logic.TwiceCards(side.isPlayer));
            side.dataCenter.Controllers.GetRoleAI(side.isPlayer).ExtraCards = extraCards;
        }
    }
}
