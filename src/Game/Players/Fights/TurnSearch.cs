namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// Finds a good order of moves for the rest of a turn. The most promising plans grow by one move at a time, at their end or,
/// since some cards prepare the others, at their front; each is rehearsed up to the hero's next turn.
/// </summary>
internal sealed class TurnSearch(Rehearsal rehearsal, Judge judge, CardPicker picker, float potionWorth, List<ulong> refused, int seed)
{
    private const int MostMoves = 12;
    private const int PlansKept = 2;
    private const int WideUntil = 2;
    private const int MovesRetried = 4;
    private const int FruitlessMoves = 3;

    // Of two plans that come to the same, the shorter is better.
    private const float Effort = 0.05f;

    private readonly HashSet<long> tried = [];
    private readonly List<Plan> grown = [];
    private readonly Dictionary<ulong, float> gains = [];

    private IReadOnlyList<BattleData_Skill> Skills => rehearsal.Hero.dataCenter.Skills.Slots;

    /// <summary>What the player sees of a battle, in short: when it is not what he expected, he thinks again.</summary>
    public static long Sight(BattleDataCenter battle)
    {
        var (hero, monster) = (battle.BattleDataPlayer, battle.BattleDataMonster);
        long sight = Mix(Mix(Mix(Mix(hero.Action, hero.MpAll), monster.heroData.hp), monster.HandNum), battle.CurrentRoundNum);
        return hero.cardHands.Aggregate(sight, static (sum, card) => Mix(sum, (long)card.id));
    }

    /// <summary>The best moves found, each with the <see cref="Sight"/> expected before it, and that after the last.</summary>
    public (Queue<(PlannedMove Move, long Sight)> Steps, long End) Find()
    {
        using var start = rehearsal.Mark();
        var best = Try([], made: 0)!;
        List<Plan> growing = [best];
        for (int length = 1; length <= MostMoves && growing.Count > 0 && length <= best.Moves.Length + FruitlessMoves; length++)
        {
            grown.Clear();
            foreach (var plan in growing)
            {
                start.GoBack();
                GrowAtEnd(plan);
            }

            foreach (var move in Likeliest(growing[0]))
            {
                start.GoBack();
                Consider([move, .. growing[0].Moves], made: 0);
            }

            best = grown.Prepend(best).MaxBy(plan => plan.Score)!;
            int kept = length < WideUntil ? PlansKept : 1;
            growing = [.. grown.Where(plan => plan.Next.Count > 0).OrderByDescending(plan => plan.Promise).DistinctBy(plan => plan.Promise).Take(kept)];
        }

        start.GoBack();
        var steps = new Queue<(PlannedMove, long)>();
        foreach (var move in best.Moves)
        {
            steps.Enqueue((move, Sight(rehearsal.Hero.dataCenter)));
            Make(move);
        }

        return (steps, Sight(rehearsal.Hero.dataCenter));
    }

    private static long Mix(long sum, long value) => unchecked((sum * 1_000_003) + value);

    private static long Mix(long sum, PlannedMove move) => Mix(Mix(Mix(sum, (long)move.Id), move.Preference.Card), move.Preference.Count);

    private void GrowAtEnd(Plan plan)
    {
        Array.ForEach(plan.Moves, move => Make(move));
        using var end = rehearsal.Mark();
        foreach (var move in Likeliest(plan))
        {
            end.GoBack();
            gains[move.Id] = Consider([.. plan.Moves, move], plan.Moves.Length)?.Promise - plan.Promise ?? gains.GetValueOrDefault(move.Id);
            foreach (var preference in picker.Alternatives.ToArray())
            {
                end.GoBack();
                Consider([.. plan.Moves, move with { Preference = preference }], plan.Moves.Length);
            }
        }
    }

    // Every move is tried once; after that only those that did best.
    private List<PlannedMove> Likeliest(Plan plan) =>
    [
        .. plan.Next.Where(move => !gains.ContainsKey(move.Id)),
        .. plan.Next.Where(move => gains.ContainsKey(move.Id)).OrderByDescending(move => gains[move.Id]).Take(MovesRetried),
    ];

    private Plan? Consider(PlannedMove[] moves, int made)
    {
        picker.StartMove(default);
        if (refused.Contains(moves[0].Id) || !tried.Add(moves.Aggregate(0L, Mix)) || Try(moves, made) is not { } plan)
        {
            return null;
        }

        grown.Add(plan);
        return plan;
    }

    // The rehearsal stands after so many of the moves.
    private Plan? Try(PlannedMove[] moves, int made)
    {
        foreach (var move in moves.AsSpan(made))
        {
            if (rehearsal.IsDecided || !Make(move))
            {
                return null;
            }
        }

        float spent = (Effort * moves.Length) + (potionWorth * moves.Count(move => SkillOf(move.Id) is { IsPotion: true }));
        var next = rehearsal.IsDecided ? [] : NextMoves(moves);
        float unspent = judge.ActionWorth * int.Min(rehearsal.Hero.Action, 2 * rehearsal.Hero.HandNum);
        rehearsal.Reseed(seed);
        float score = judge.EndTurnAndScore(rehearsal) - spent;
        return new Plan(moves, score, score + unspent, next);
    }

    private bool Make(PlannedMove move)
    {
        picker.StartMove(move.Preference);
        return SkillOf(move.Id) is { } skill
            ? rehearsal.TryUse(skill)
            : rehearsal.Hero.cardHands.Find(card => card.id == move.Id) is { } card && rehearsal.TryPlay(card);
    }

    private BattleData_Skill? SkillOf(ulong move)
    {
        for (int i = 0; i < Skills.Count; i++)
        {
            if (Skills[i].id == move)
            {
                return Skills[i];
            }
        }

        return null;
    }

    // Of cards that are alike, one is enough.
    private List<PlannedMove> NextMoves(PlannedMove[] made)
    {
        var cards = new List<BattleData_Card>();
        foreach (var card in rehearsal.Hero.cardHands)
        {
            if (!card.IsShortOfAction && !card.IsFrozen && !card.IsForbid && card.intentions.Length > 0 && !cards.Exists(other => AreAlike(card, other)))
            {
                cards.Add(card);
            }
        }

        var moves = cards.ConvertAll(card => new PlannedMove(card.id));
        foreach (var skill in Skills)
        {
            if (skill.Role.dataCenter.Skills.IsAffordable(skill) && !made.Any(move => move.Id == skill.id))
            {
                moves.Add(new PlannedMove(skill.id));
            }
        }

        return moves;
    }

    private static bool AreAlike(BattleData_Card a, BattleData_Card b) =>
        a.Definition == b.Definition && a.TempActionCost == b.TempActionCost && a.temp_ManaCost == b.temp_ManaCost && a.SavedValue.Values == b.SavedValue.Values;

    /// <param name="Moves">In their order.</param>
    /// <param name="Score">When the turn ends after them.</param>
    /// <param name="Promise">The same, with what the action points that are left should bring.</param>
    /// <param name="Next">What might be added.</param>
    private sealed record Plan(PlannedMove[] Moves, float Score, float Promise, List<PlannedMove> Next);
}
