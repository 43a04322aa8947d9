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
    private const int FruitlessMoves = 2;

    // Of two plans that come to the same, the shorter is better.
    private const float Effort = 0.05f;

    private readonly HashSet<long> tried = [];
    private readonly List<Plan> grown = [];

    // How each kind of card or skill did when it was last tried at the end of a plan.
    private readonly Dictionary<object, (bool Helps, float Gain, bool Prepares)> known = [];

    private BattleData_Role Hero => rehearsal.Hero;

    /// <summary>What the player sees of a battle, in short: when it is not what he expected, he thinks again.</summary>
    public static long Sight(BattleDataCenter battle)
    {
        var (hero, monster) = (battle.BattleDataPlayer, battle.BattleDataMonster);
        long sight = Mix(Mix(Mix(Mix(hero.Action, hero.MpAll), monster.heroData.hp), monster.HandNum), battle.CurrentRoundNum);
        return hero.cardHands.Aggregate(sight, static (sum, card) => Mix(sum, (long)card.id));
    }

    /// <summary>The best moves found, each with the <see cref="Sight"/> expected before it.</summary>
    public Queue<(PlannedMove Move, long Sight)> Find()
    {
        using var start = rehearsal.Mark();
        var best = Weigh([], null);
        List<Plan> growing = [best];
        for (int length = 1; length <= MostMoves && growing.Count > 0 && length <= best.Moves.Length + FruitlessMoves; length++)
        {
            grown.Clear();
            foreach (var plan in growing)
            {
                start.GoBack();
                GrowAtEnd(plan);
            }

            foreach (var (move, _) in growing[0].Next.Where(next => known.GetValueOrDefault(next.Kind).Prepares))
            {
                start.GoBack();
                Try([move, .. growing[0].Moves], made: 0, growing[0]);
            }

            best = grown.Prepend(best).MaxBy(plan => plan.Score)!;
            var ranked = grown.Where(plan => plan.Next.Count > 0).OrderByDescending(plan => (plan.Helps, plan.Promise))
                .DistinctBy(plan => plan.Promise).ToList();
            growing = [.. ranked.Take(length < WideUntil ? PlansKept : 1)];

            // Idle skills do less harm than a card that pays only together with the next. Before he waits, he looks at that, too.
            if (best.Moves.Length == 0 && !growing.Exists(PlaysCard) && ranked.Find(PlaysCard) is { } opening)
            {
                growing.Add(opening);
            }
        }

        start.GoBack();
        var steps = new Queue<(PlannedMove, long)>();
        foreach (var move in best.Moves)
        {
            steps.Enqueue((move, Sight(Hero.dataCenter)));
            Make(move);
        }

        return steps;
    }

    private static long Mix(long sum, long value) => unchecked((sum * 1_000_003) + value);

    private static long Mix(long sum, PlannedMove move) => Mix(Mix(Mix(sum, (long)move.Id), move.Preference.Card), move.Preference.Count);

    private static bool AreAlike(BattleData_Card a, BattleData_Card b) =>
        a.Definition == b.Definition && a.TempActionCost == b.TempActionCost
        && a.temp_ManaCost == b.temp_ManaCost && a.SavedValue.Values == b.SavedValue.Values;

    // Every kind of move is tried once; after that only those that did best.
    private void GrowAtEnd(Plan plan)
    {
        Array.ForEach(plan.Moves, move => Make(move));
        using var end = rehearsal.Mark();
        var retried = plan.Next.Where(next => known.ContainsKey(next.Kind)).OrderByDescending(next => known[next.Kind]).Take(MovesRetried);
        foreach (var (move, kind) in plan.Next.Where(next => !known.ContainsKey(next.Kind)).Concat(retried).ToList())
        {
            end.GoBack();
            if (Try([.. plan.Moves, move], plan.Moves.Length, plan) is { } longer)
            {
                known[kind] = (longer.Helps, longer.Promise - plan.Promise, longer.Setting != plan.Setting || longer.Action > plan.Action);
            }

            foreach (var preference in picker.Alternatives.ToArray())
            {
                end.GoBack();
                Try([.. plan.Moves, move with { Preference = preference }], plan.Moves.Length, plan);
            }
        }
    }

    // The rehearsal stands after so many of the moves.
    private Plan? Try(PlannedMove[] moves, int made, Plan shorter)
    {
        picker.StartMove(default);
        if (refused.Contains(moves[0].Id) || !tried.Add(moves.Aggregate(0L, Mix)))
        {
            return null;
        }

        foreach (var move in moves.AsSpan(made))
        {
            if (rehearsal.IsDecided || !Make(move))
            {
                return null;
            }
        }

        grown.Add(Weigh(moves, shorter));
        return grown[^1];
    }

    private Plan Weigh(PlannedMove[] moves, Plan? shorter)
    {
        var (next, action, hand, setting) =
            (rehearsal.IsDecided ? [] : NextMoves(moves), Hero.Action + Judge.DiscountOf(Hero), Hero.HandNum, Setting());
        rehearsal.Reseed(seed);
        float score = judge.EndTurnAndScore(rehearsal) - (Effort * moves.Length)
            - (potionWorth * moves.Count(move => SkillOf(move.Id) is { IsPotion: true }));
        return new Plan(moves, score, next)
        {
            Promise = score + (judge.ActionWorth * int.Min(action, 2 * hand)),
            Helps = shorter is null || score > shorter.Score || action > shorter.Action || hand > shorter.Hand,
            Action = action,
            Hand = hand,
            Setting = setting,
        };
    }

    // Changes with all that later cards might profit from.
    private long Setting()
    {
        long setting = Mix(Hero.CardsToActTwice, (long)(100 * (Hero.heroData.StandardCritalRate + Hero.heroData.criticalDamage)));
        foreach (var buff in Hero.buffs.Concat(rehearsal.Monster.buffs))
        {
            setting += buff.buffID == BuffLogicManager.Shield ? 0 : (long)buff.buffID * buff.layer;
        }

        return setting;
    }

    private bool PlaysCard(Plan plan) => Array.Exists(plan.Moves, move => SkillOf(move.Id) is null);

    private bool Make(PlannedMove move)
    {
        picker.StartMove(move.Preference);
        return SkillOf(move.Id) is { } skill
            ? rehearsal.TryUse(skill)
            : Hero.cardHands.Find(card => card.id == move.Id) is { } card && rehearsal.TryPlay(card);
    }

    private BattleData_Skill? SkillOf(ulong id)
    {
        var skills = Hero.dataCenter.Skills.Slots;
        for (int i = 0; i < skills.Count; i++)
        {
            if (skills[i].id == id)
            {
                return skills[i];
            }
        }

        return null;
    }

    // Of cards that are alike, one is enough.
    private List<(PlannedMove, object)> NextMoves(PlannedMove[] made)
    {
        var cards = new List<BattleData_Card>();
        foreach (var card in Hero.cardHands)
        {
            if (!card.IsShortOfAction && !cards.Exists(other => AreAlike(card, other)) && rehearsal.MayPlay(card))
            {
                cards.Add(card);
            }
        }

        var moves = cards.ConvertAll(card => (new PlannedMove(card.id), (object)card.Definition));
        foreach (var skill in Hero.dataCenter.Skills.Slots)
        {
            if (rehearsal.CanUse(skill) && !made.Any(move => move.Id == skill.id))
            {
                moves.Add((new PlannedMove(skill.id), skill.Config));
            }
        }

        return moves;
    }

    /// <summary>Some moves, how things stand when the turn ends after them, and what might be added.</summary>
    private sealed record Plan(PlannedMove[] Moves, float Score, List<(PlannedMove Move, object Kind)> Next)
    {
        /// <summary>The score, with what the action points that are left should bring.</summary>
        public float Promise { get; init; }

        /// <summary>Its newest move gains something, or gives the means for more.</summary>
        public bool Helps { get; init; }

        public int Action { get; init; }

        public int Hand { get; init; }

        public long Setting { get; init; }
    }
}
