/*
 * Fills the notice board with two localized texts.
 */
namespace Dusmere.Game;

internal sealed class UIBillboardSample : WindowSample<UIBillboard>
{
    protected override void Fill(UIBillboard window) => window.SetInfo(Text("UIInfoTalents"), Text("tip_01"));
}
