namespace Dusmere.Game;

/// <summary>An empty box, for content that its opener brings.</summary>
[TemplatePath("Zhucaidan/EmptyWindow")]
public sealed class UIEmptyWin : Dialog
{
}

/// <summary>An empty full-screen sheet.</summary>
[TemplatePath("StarShop/Panel")]
public sealed class Panel : PopupWindow
{
}
