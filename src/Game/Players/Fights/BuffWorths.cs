namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// What a layer of a buff is worth to the hero, with his deck. Nothing is known of any buff: the next
/// turns are rehearsed with it and without it, and the difference is remembered.
/// </summary>
internal sealed class BuffWorths(int seed)
{
    private const int Samples = 2;
    private const int Turns = 3;

    // Measuring is the dearest part of thinking, and a deck changes slowly.
    private const int FightsRemembered = 6;

    // What is promised for a later turn counts less: so nothing is hoarded for ever.
    private const float Patience = 0.85f;

    private readonly Dictionary<(bool IsHeros, int Buff), (Course Gain, int Fight)> perLayer = [];
    private int fight;

    public void StartFight() => fight++;

    /// <summary>In damage, over so many turns. The rehearsal stands at the start of a hero's turn.</summary>
    public float Of(Rehearsal rehearsal, BattleData_Role owner, int buff, int layers, float turns, float lifeWorth)
    {
        if (!perLayer.TryGetValue((owner.isPlayer, buff), out var known) || fight - known.Fight >= FightsRemembered)
        {
            perLayer[(owner.isPlayer, buff)] = known = (Measure(rehearsal, owner, buff, layers, known.Gain), fight);
        }

        var gain = known.Gain;
        float worth = 0;
        float weight = Patience;
        for (int turn = 0; turn < turns; turn++, weight *= Patience)
        {
            worth += weight * float.Min(1, turns - turn) * (At(gain.Dealt, turn, gain.Left) - (lifeWorth * At(gain.Lost, turn, gain.Left)));
        }

        return worth;
    }

    // Beyond the rehearsed turns it goes on as in the last two, but for what has been spent by then.
    private static float At(float[] gains, int turn, float left) => turn < gains.Length ? gains[turn] : left * (gains[^1] + gains[^2]) / 2;

    private static float Blend(float now, float? earlier) => (now + (earlier ?? now)) / 2;

    private Course Measure(Rehearsal rehearsal, BattleData_Role owner, int buff, int layers, Course? earlier)
    {
        using var start = rehearsal.Mark();
        owner.setBuffLayer(buff, 0);

        // A buff that only keeps count of others comes straight back, and so is worth nothing of its own.
        rehearsal.SettleBuffs(owner);
        int least = owner.getBuffLayer(buff);
        var without = Course.Play(rehearsal, seed + (fight * 100), Samples, Turns, Layers);

        // A single layer of a resource often buys nothing yet.
        owner.AddBuff(buff, int.Max(2, layers));
        rehearsal.SettleBuffs(owner);
        int given = int.Max(1, owner.getBuffLayer(buff) - least);
        var gain = Course.Play(rehearsal, seed + (fight * 100), Samples, Turns, Layers);
        gain.Left = Blend(float.Clamp((gain.Left - without.Left) / given, 0, 1), earlier?.Left);
        for (int turn = 0; turn < Turns; turn++)
        {
            gain.Dealt[turn] = Blend((gain.Dealt[turn] - without.Dealt[turn]) / given, earlier?.Dealt[turn]);
            gain.Lost[turn] = Blend((gain.Lost[turn] - without.Lost[turn]) / given, earlier?.Lost[turn]);
        }

        return gain;

        int Layers() => owner.getBuffLayer(buff);
    }
}
