namespace Dusmere.Game;

public sealed partial class BattleData_BattleInfo
{
    public bool PlayerRound => IsPlayerRound();

    public bool IsMonsterRound() => CurrentRound.ERound == ERound.MonsterRound;

    /// <summary>The last card a side played in this round, or in the last of the list; -1 without one.</summary>
    public int GetLastCard(bool isMonster)
    {
        var current = Plays(RoundOrNull, isMonster);
        var plays = current.Count > 0 || rounds.Count == 0 ? current : Plays(rounds[^1], isMonster);
        return plays.Count == 0 ? -1 : plays[^1].cardID;
    }
}
