namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

/// <summary>Shows the whole floor, and the view is worth some experience.</summary>
public sealed class WatchTowerPrompt(GridData cell) : HouseOffer(cell)
{
    public int AddExp { get; } = Settings.WatchTowerAddExpValue.ToIntList('|').ElementAtOrDefault(Run.Floor.level - 1);

    public override int CostPrice => 0;

    protected override void Fulfil() => Settle(done =>
    {
        MapDataExtern.SetAllSearched(Run.currentChapter!.mapData!);
        Run.AddExp(AddExp, true, done);
    });
}
