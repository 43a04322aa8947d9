namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// What a battle asks of the run around it. The subsystems that know the answers put them in when the game starts; a
/// battle that is played alone gets none of these rewards.
/// </summary>
public sealed class BattleRun
{
    public static BattleRun Instance => GameContext.Current.Get<BattleRun>();

    /// <summary>The cards that a monster of this id drops.</summary>
    public Func<int, IReadOnlyList<int>> MonsterdropCard { get; set; } = static _ => [];

    /// <summary>Three runes to choose from, for the floor's level and the hero's job.</summary>
    public Func<int, int, IReadOnlyList<int>> GetStartShowRune { get; set; } = static (_, _) => [];

    /// <summary>What a mimic held.</summary>
    public Func<GridData?> GetChestMonsterAward { get; set; } = static () => null;

    /// <summary>Rounds within which a victory scores extra.</summary>
    public Func<int> LimitTurnNum { get; set; } = static () => 0;

    /// <summary>Lost HP within which a victory scores extra.</summary>
    public Func<int> LimitDecreaseHp { get; set; } = static () => 0;

    /// <summary>The hero fled: the monster keeps its wounds on the map, or is gone from there.</summary>
    public Action<BattleDataCenter> LeaveMonster { get; set; } = static _ => { };

    /// <summary>Puts the run back to what it was before the battle, for a revival.</summary>
    public Action BackToBeforeBattle { get; set; } = static () => { };
}
