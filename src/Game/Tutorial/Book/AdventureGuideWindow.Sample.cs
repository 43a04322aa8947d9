/*
 * Fills a sample of the guide book with the necromancer as its hero.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

internal sealed class AdventureGuideWindowSample : WindowSample<AdventureGuideWindow>
{
    protected override void Fill(AdventureGuideWindow window) => window.Job = Job_Type.Necromancer;
}
