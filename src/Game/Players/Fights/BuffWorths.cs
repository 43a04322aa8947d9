namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// What a layer of a buff is worth to the hero, with his deck and against this monster. Nothing is known of any buff: the next
/// turns are rehearsed with it and without it, and the difference is remembered.
/// </summary>
internal sealed class BuffWorths(int seed)
{
    private const int Samples = 3;
    private const int Turns = 3;

    // What is promised for a later turn counts less: so nothing is hoarded for ever.
    private const float Patience = 0.85f;

    private readonly Dictionary<(bool IsHeros, int Buff), Course> perLayer = [];

    /// <summary>In damage, over so many turns. The rehearsal stands at the start of a hero's turn.</summary>
    public float Of(Rehearsal rehearsal, BattleData_Role owner, int buff, int layers, float turns, float lifeWorth)
    {
        if (!perLayer.TryGetValue((owner.isPlayer, buff), out var gain))
        {
            perLayer[(owner.isPlayer, buff)] = gain = Measure(rehearsal, owner, buff, layers);
        }

        float worth = 0;
        float weight = Patience;
        for (int turn = 0; turn < turns; turn++, weight *= Patience)
        {
            worth += weight * float.Min(1, turns - turn) * (At(gain.Dealt, turn) - (lifeWorth * At(gain.Lost, turn)));
        }

        return worth;
    }

    // Beyond the rehearsed turns it goes on as in the last two.
    private static float At(float[] gains, int turn) => turn < gains.Length ? gains[turn] : (gains[^1] + gains[^2]) / 2;

    private Course Measure(Rehearsal rehearsal, BattleData_Role owner, int buff, int layers)
    {
        using var start = rehearsal.Mark();
        owner.setBuffLayer(buff, 0);
        var without = Course.Play(rehearsal, seed, Samples, Turns);

        // A single layer of a resource often buys nothing yet.
        owner.AddBuff(buff, int.Max(2, layers));
        int given = int.Max(1, owner.getBuffLayer(buff));
        var gain = Course.Play(rehearsal, seed, Samples, Turns);
        for (int turn = 0; turn < Turns; turn++)
        {
            gain.Dealt[turn] = (gain.Dealt[turn] - without.Dealt[turn]) / given;
            gain.Lost[turn] = (gain.Lost[turn] - without.Lost[turn]) / given;
        }

        return gain;
    }
}
