namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>A sample of a house's window: a hero with some gold and some wounds, at a cell that is on no map.</summary>
internal abstract class HouseSample<T>(GridType kind) : PromptSample<T> where T : Window
{
    protected static BuildingsShowMgr Goods => BuildingsShowMgr.Instance;

    protected sealed override Prompt MakePrompt()
    {
        (Run.Hero.coin, Run.Hero.hp) = (85, Run.Hero.maxhp / 2);
        var cell = new GridData { gridType = kind };
        Stock(cell);
        return Houses.Keeper(cell)!;
    }

    protected virtual void Stock(GridData cell)
    {
    }
}
