/*
 * Fills a sample of the hero book with the alchemist instead of the default warrior.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

internal sealed class ScrollPageToolSample : WindowSample<ScrollPageTool>
{
    protected override void Fill(ScrollPageTool window) => window.Job = Job_Type.Alchemist;
}
