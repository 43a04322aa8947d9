namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Decides for the hero in a battle. It only reads and answers; whoever drives the stage carries the answer out.</summary>
public interface IBattlePlayer
{
    /// <summary>Something that the hero can do now; none to end the turn.</summary>
    BattleMove? NextMove(BattleDataCenter battle);

    /// <summary>So many of the offered cards; for the largest int any number of them, at least one.</summary>
    IReadOnlyCollection<BattleData_Card> ChooseCards(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count);
}
