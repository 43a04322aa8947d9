namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

/// <summary>A chest on the map that shuts after each thing taken.</summary>
public sealed class SingleTakeChestPrompt(GridData cell) : ChestPrompt(cell, isTrueGrid: true)
{
    private const int Nothing = -1;

    protected override bool IsLastTake => true;

    /// <summary>A chest that was filled with nothing goes at once.</summary>
    public void DiscardIfBlank()
    {
        if (Contents.Any(static content => content.type == Nothing))
        {
            Deal(isLast: true, done =>
            {
                MapDataExtern.SetEmpty(Cell);
                done();
            });
        }
    }
}
