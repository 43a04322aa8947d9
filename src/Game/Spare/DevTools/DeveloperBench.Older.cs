/*
 * Adds the widget bench to the panels by giving a partial method its body; without one, calls to
 * it are dropped.
 */
namespace Dusmere.Game;

public sealed partial class DeveloperBench
{
    partial void AddOlderPanels() => AddPanel<WidgetBench>("控件试验台");
}
