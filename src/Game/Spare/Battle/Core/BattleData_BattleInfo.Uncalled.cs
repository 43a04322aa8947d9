namespace Dusmere.Game;

public sealed partial class BattleData_BattleInfo
{
    private int index;

    public bool PlayerRound => IsPlayerRound();

    public bool IsMonsterRound() => CurrentRound.ERound == ERound.MonsterRound;

    /// <summary>The last card a side played in this round, or in the last of the list; -1 without one.</summary>
    public int GetLastCard(bool isMonster)
    {
        var current = Plays(RoundOrNull, isMonster);
        var plays = current.Count > 0 || rounds.Count == 0 ? current : Plays(rounds[^1], isMonster);
        return plays.Count == 0 ? -1 : plays[^1].cardID;
    }

    /// <summary>The last round, from which <see cref="GetLastRound"/> and <see cref="GetNextRound"/> then browse.</summary>
    public BattleStepData_Round? GetCurrentRound()
    {
        index = rounds.Count - 1;
        return index < 0 ? null : rounds[index];
    }

    public BattleStepData_Round? GetLastRound()
    {
        if (--index >= 0)
        {
            return rounds[index];
        }

        index = 0;
        return null;
    }

    public BattleStepData_Round? GetNextRound()
    {
        if (++index < rounds.Count)
        {
            return rounds[index];
        }

        index = rounds.Count - 1;
        return null;
    }
}
