namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// All that a rehearsal can change, as it was at one moment. Going back drops what was made since, and so all later snapshots.
/// </summary>
internal sealed class BattleSnapshot
{
    private readonly BattleDataCenter.Backup state = new();
    private readonly List<BattleData_Card.Backup> cards = [];
    private readonly List<BattleData_Intention>[] waiting = BattleEventCenter.NewLists();
    private ulong chance;

    public void Take(BattleDataCenter battle)
    {
        battle.Save(state);
        cards.Clear();
        for (int i = 0; i < battle.allCards.Count; i++)
        {
            cards.Add(battle.allCards[i].Save());
        }

        battle.Timings.Save(waiting);
        chance = battle.Random.Scratch;
    }

    public void Restore(BattleDataCenter battle)
    {
        battle.Restore(state);
        for (int i = 0; i < cards.Count; i++)
        {
            battle.allCards[i].Restore(cards[i]);
        }

        battle.Timings.Restore(waiting);
        battle.Rehearsal!.ForgetChoices();
        battle.Random.Scratch = chance;
    }
}
