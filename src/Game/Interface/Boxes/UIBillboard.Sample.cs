namespace Dusmere.Game;

using System.Linq;

internal sealed class UIBillboardSample : WindowSample<UIBillboard>
{
    protected override void Fill(UIBillboard window) =>
        window.SetInfo(Text("BuildDailyTask"), string.Join("\n\n", Enumerable.Repeat(Text("UITipMergeKey"), 5)));
}
