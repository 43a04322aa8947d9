namespace Dusmere.Game;

/// <summary>A sheet for the small experiments of this folder. Each is a component of its template.</summary>
[TemplatePath("Debug/WidgetBench")]
public sealed class WidgetBench : PopupWindow, IDeveloperWindow
{
    public WidgetBench() => isOpaque = false;
}
