namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>One of some runes, or none. No flow of the game asks these.</summary>
public abstract class RuneOfferPrompt(IEnumerable<int> runes) : Prompt
{
    public IReadOnlyList<Rune> Runes { get; } = [.. runes.Select(ConfigureManager.Instance.GetRune).OfType<Rune>()];

    public override IEnumerable<Answer> Answers =>
        Runes.Select(rune => new Answer(nameof(Take), rune.ID, () => Take(rune))).Append(new Answer(nameof(Skip), Skip));

    public void Take(Rune rune)
    {
        if (Runes.Contains(rune))
        {
            Finish(done => Grant(rune, done));
        }
    }

    public void Skip() => Finish();

    protected virtual void Grant(Rune rune, Action done) => JobDataRune.EnSock(PlayerData.Instance.Job, rune, needPop: true, done);
}

/// <summary>The first three of these.</summary>
public sealed class RuneOfThreePrompt(IEnumerable<int> runes) : RuneOfferPrompt(runes.Take(3));

/// <summary>So many drawn from a pool, which loses them.</summary>
public sealed class RunePoolPrompt(List<int> pool, int needNum = 3)
    : RuneOfferPrompt([.. Enumerable.Range(0, int.Min(needNum, pool.Count)).Select(_ => pool.RandomPop(popout: true))]);

/// <summary>Any of these; what becomes of the chosen one is the opener's business.</summary>
public sealed class RuneAwardPrompt(IEnumerable<int> runes, Action<int> onSelect) : RuneOfferPrompt(runes)
{
    protected override void Grant(Rune rune, Action done)
    {
        onSelect(rune.ID);
        done();
    }
}
