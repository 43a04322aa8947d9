namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// A window as it may look in play, filled with the longest of the texts that it is meant for. Each serves
/// <c>--window NAME</c> and the tests of all windows alike, and stands beside its window in a file <c>Name.Sample.cs</c>.
/// </summary>
public abstract class WindowSample
{
    private static readonly string[] UsualWaysOut = ["BtnClose", "BtnBack", "BtnNo", "BtnOK", "Outside", "Shade"];

    /// <summary>The name of the class without "Sample".</summary>
    public virtual string Name => GetType().Name.Replace("Sample", "", StringComparison.Ordinal);

    public abstract Type WindowType { get; }

    public virtual SampleStage Stage => SampleStage.Empty;

    /// <summary>
    /// The name of the button that closes the window: none when there is none, empty for the first of the usual ones that it has.
    /// </summary>
    public virtual string? WayOut => "";

    /// <summary>For a window that the back key doesn't close, although its class doesn't say so.</summary>
    public virtual bool StaysAtBackKey => false;

    /// <summary>Whether it is shown above the stack, as the one notice.</summary>
    public bool IsTip => WindowType.IsAssignableTo(typeof(UIPopupTipsWindow));

    /// <summary>Opens the window, filled, in a game that stands on its <see cref="Stage"/>. Tests do so many times in one game.</summary>
    public abstract Window Open();

    /// <summary>The button that <see cref="WayOut"/> means in an open window.</summary>
    public Button? FindWayOut(Window window) => WayOut switch
    {
        null => null,
        "" => Array.Find(
            Array.ConvertAll(UsualWaysOut, name => window.Object.FindBelow(name)?.Get<Button>()),
            static button => button is not null),
        _ => window.Object.FindBelow(WayOut)?.Get<Button>() ?? throw new InvalidOperationException($"{Name} shows no button \"{WayOut}\"."),
    };

    public override string ToString() => Name;

    protected static string Text(string key) => LocalizationManager.Instance.GetString(key);
}
