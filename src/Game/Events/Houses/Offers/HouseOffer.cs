namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>A house with one thing to offer: yes or no.</summary>
public abstract class HouseOffer(GridData cell) : HousePrompt(cell)
{
    /// <summary>In gold.</summary>
    public abstract int CostPrice { get; }

    /// <summary>The key of the reason why it cannot be had now; none when it can.</summary>
    public virtual string? Refusal => Hero.coin < CostPrice ? NoGold : null;

    protected sealed override IEnumerable<Answer> Deals => Refusal is null ? [new(nameof(Accept), Accept)] : [];

    public void Accept()
    {
        if (Accepts(Refusal))
        {
            Fulfil();
        }
    }

    protected abstract void Fulfil();

    /// <summary>The usual end: the hero pays, the house goes, and the grant reports when it is through.</summary>
    protected void Settle(Action<Action> grant) => Deal(isLast: true, done =>
    {
        if (CostPrice > 0)
        {
            Run.AddCoin(-CostPrice);
        }

        MapDataExtern.SetEmpty(Cell);
        grant(done);
    });
}
