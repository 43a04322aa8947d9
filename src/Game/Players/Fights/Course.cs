namespace Dusmere.Game;

using System;

/// <summary>What happens in the next turns when the hero plays his cards as they come: damage dealt and life lost, turn by turn.</summary>
internal sealed class Course(int turns)
{
    // Enough wounds for a heal to show.
    private const int Wounds = 10;

    public float[] Dealt { get; } = new float[turns];

    public float[] Lost { get; } = new float[turns];

    /// <summary>What is left at the end of the thing that was counted.</summary>
    public float Left { get; set; }

    /// <summary>
    /// The mean of some courses from the start of a hero's turn. The same seed gives the same luck, so two can be compared.
    /// </summary>
    public static Course Play(Rehearsal rehearsal, int seed, int samples, int turns, Func<int>? count = null)
    {
        var course = new Course(turns);
        var (hero, monster) = (rehearsal.Hero.heroData, rehearsal.Monster.heroData);
        int life = int.Max(hero.maxhp / 3, int.Min(hero.hp, hero.maxhp - Wounds));
        int turn = 0;
        using var start = rehearsal.Mark();
        for (int sample = 0; sample < samples; sample++)
        {
            start.GoBack();
            rehearsal.ImagineDecks(seed + sample);
            (hero.hp, monster.hp) = (life, monster.maxhp);
            for (turn = 0; turn < turns; turn++)
            {
                rehearsal.Reseed(seed + ((turn + 1) * samples) + sample);
                MixHand(rehearsal.Hero);
                rehearsal.PlayInOrder(rehearsal.Hero, afterEach: Count);
                rehearsal.EndTurn();
                Count();
            }

            course.Left += (float)(count?.Invoke() ?? 0) / samples;
        }

        return course;

        // Both are mended after every step, so that no course ends early.
        void Count()
        {
            course.Dealt[turn] += (float)(monster.maxhp - monster.hp) / samples;
            course.Lost[turn] += (float)(life - hero.hp) / samples;
            (hero.hp, monster.hp) = (int.Min(life, hero.maxhp), monster.maxhp);
        }
    }

    /// <summary>Cards stay in the hand from turn to turn, and those at its front are the ones that the hero didn't want.</summary>
    public static void MixHand(BattleData_Role hero)
    {
        var hand = hero.cardHands;
        for (int i = hand.Count - 1; i > 0; i--)
        {
            int j = hero.dataCenter.Random.Range(0, i + 1);
            (hand[i], hand[j]) = (hand[j], hand[i]);
        }
    }
}
