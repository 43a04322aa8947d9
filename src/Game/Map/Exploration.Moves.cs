namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// The map for a player without a screen: whole errands, each a walk and what is done at its end.
public sealed partial class Exploration
{
    /// <summary>
    /// All that is worth doing now, the nearest first; <see cref="CellOf"/> gives the cell of each. Whatever meets the hero on
    /// the way ends the errand. A plain walk leads to the edge of the fog or to a covered cell.
    /// </summary>
    public IEnumerable<Answer> Moves
    {
        get
        {
            var reachable = Reachable();
            foreach (var cell in reachable)
            {
                if (MapDataExtern.IsBuild(cell))
                {
                    yield return Errand(nameof(Use), cell, Use);
                }

                if (MapDataExtern.IsCovered(cell) || Map.Beside(cell).Exists(next => next.isSearched == 0))
                {
                    yield return Errand(nameof(WalkTo), cell, static _ => { });
                }
            }

            bool canBribe = IsBribeOffered && Run.Hero.coin >= BribeCost;
            foreach (var cell in reachable.SelectMany(Map.Beside)
                .Where(cell => cell is { gridType: GridType.Enemy, isSearched: 1 }).Distinct())
            {
                yield return Errand(nameof(Fight), cell, Fight);
                if (canBribe)
                {
                    yield return Errand(nameof(Bribe), cell, Bribe);
                }
            }

            if (Run.Hero.job == (int)Job_Type.Elementalist
                && new ElementPrompt().Answers.Any(static answer => answer.Verb != nameof(ElementPrompt.Leave)))
            {
                yield return new Answer(nameof(Infuse), Infuse);
            }

            if (Boss.IsAwake)
            {
                yield return new Answer(nameof(FightBoss), FightBoss);
            }

            if (IsDoorOpen)
            {
                yield return new Answer(nameof(Leave), Leave);
            }
        }
    }

    /// <summary>The cell that a move leads to; none for the boss and the door.</summary>
    public GridData? CellOf(Answer move) => move.Id == 0 ? null : Map.At((move.Id - 1) / Map.height, (move.Id - 1) % Map.height);

    public void FightBoss() => Boss.Fight();

    /// <summary>The elementalist opens her satchel.</summary>
    public void Infuse() => new ElementPrompt().Ask();

    private Answer Errand(string verb, GridData cell, Action<GridData> deed) => new(verb, (cell.x * Map.height) + cell.y + 1, () =>
    {
        if (WalkTo(cell))
        {
            deed(cell);
        }
    });
}
