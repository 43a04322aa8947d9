namespace Dusmere.Game;

using System.Collections.Generic;

// What previews and rehearsals put aside of a battle, and put back. Whatever joins the state goes with it.
public sealed partial class BattleDataCenter
{
    private State state = new() { StunPect = 1, Reagents = [], NewBuffs = [], LastNewBuffs = [] };

    /// <summary>The rules find its parts where they belong: in the battle's information, its records and its skills.</summary>
    internal ref State Now => ref state;

    /// <summary>Puts all aside but the cards and what waits for a moment: of these there are many, and most never change.</summary>
    internal void Save(Backup backup)
    {
        backup.State = state;
        backup.Experience = Result.rewardExpNum;
        backup.Made = (Ids.Next, allCards.Count, allBuffs.Count, allIntentions.Count);
        BattleDataPlayer.Save(backup.Player);
        BattleDataMonster.Save(backup.Monster);
    }

    /// <summary>Puts it back. What was made since is gone.</summary>
    internal void Restore(Backup backup)
    {
        state = backup.State;
        Result.rewardExpNum = backup.Experience;
        Ids.Next = backup.Made.Id;
        allCards.CutTo(backup.Made.Cards);
        allBuffs.CutTo(backup.Made.Buffs);
        allIntentions.CutTo(backup.Made.Intentions);
        BattleDataPlayer.Restore(backup.Player);
        BattleDataMonster.Restore(backup.Monster);
    }

    /// <remarks>Its lists are replaced when they change, never written to: copies share them.</remarks>
    internal struct State
    {
        public bool IsPlayerRound;
        public bool AreSkillsForbidden;
        public BattleStepData_Round? Round;
        public BattleData_Card? LastPlayed;
        public BattleData_Card? LastDrawn;
        public BattleData_Card? LastDiscarded;
        public BattleData_Card? Playing;
        public int Stuns;
        public float StunPect;
        public IReadOnlyList<int> Reagents;
        public BattleData_Buff[] NewBuffs;
        public BattleData_Buff[] LastNewBuffs;
    }

    internal sealed class Backup
    {
        public State State { get; set; }

        public int Experience { get; set; }

        public (long Id, int Cards, int Buffs, int Intentions) Made { get; set; }

        public BattleData_Role.Backup Player { get; } = new();

        public BattleData_Role.Backup Monster { get; } = new();
    }
}
