namespace Dusmere.Game;

using System;
using Dusmere.QellData;

/// <summary>Whom the hero fights.</summary>
public sealed class BattleFight(int monsterId)
{
    public int MonsterId { get; } = monsterId;

    /// <summary>What an earlier fight left of the monster's HP; none: all of it.</summary>
    public int? MonsterHp { get; init; }

    /// <summary>The map cell of the fight, if it takes place on one.</summary>
    public GridData? Grid { get; init; }

    /// <summary>
    /// Ends the grant that the fight is part of, when the hero has come out of it; a defeat leaves the grant open.
    /// None for a fight of its own.
    /// </summary>
    public Action? Over { get; init; }

    /// <summary>The fight was won before the game was left: the scene only hands out the rewards that still wait.</summary>
    public bool isJustCheckBattleCalculate { get; init; }
}
