/*
 * Puts a choice before the player at an anvil cell: go on to an AnvilPrompt, or take a gift that
 * uses up the cell. The base runs the answers through Finish and Deal, while a subclass supplies
 * the gift itself and a fresh prompt of its own kind. That fresh prompt is asked when the anvil's
 * prompt has ended and the cell is still an anvil.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>The anvil's door: on to an upgrade, or a small gift instead.</summary>
public abstract class ForgeDoorPrompt(GridData cell, int amount) : HousePrompt(cell)
{
    public int Amount => amount;

    protected override IEnumerable<Answer> Deals => [new(nameof(Forge), Forge), new(nameof(TakeGift), TakeGift)];

    /// <summary>Who upgrades nothing comes back here.</summary>
    public void Forge() => Finish(done => new AnvilPrompt(Cell).Ask(() => Flow.AskIf(Cell.gridType == GridType.Anvil, Again, done)));

    public void TakeGift() => Deal(isLast: true, done =>
    {
        Give();
        MapDataExtern.SetEmpty(Cell);
        done();
    });

    protected abstract Prompt Again();

    protected abstract void Give();
}

/// <summary>Its gift is gold.</summary>
public sealed class SmithyPrompt(GridData cell, int addGold) : ForgeDoorPrompt(cell, addGold)
{
    protected override Prompt Again() => new SmithyPrompt(Cell, Amount);

    protected override void Give() => Run.AddCoin(Amount);
}

/// <summary>Its gift is life.</summary>
public sealed class BlackSmithPrompt(GridData cell, int recoverHp) : ForgeDoorPrompt(cell, recoverHp)
{
    public bool IsReturn { get; private init; }

    /// <summary>
    /// IsReturn marks a prompt that follows a visit to the anvil, so the window can tell a comeback
    /// from the first asking.
    /// </summary>
    protected override Prompt Again() => new BlackSmithPrompt(Cell, Amount) { IsReturn = true };

    protected override void Give()
    {
        Run.AddHP(Amount, true);
        HeroTouchedEvent.Tell(HeroTouch.Heal);
    }
}
