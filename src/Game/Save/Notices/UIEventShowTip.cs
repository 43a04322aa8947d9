namespace Dusmere.Game;

/// <summary>Asks the screen for a short message: the text of the key, filled with the arguments.</summary>
public sealed class UIEventShowTip(string key, params object[] arguments) : BaseEvent
{
    public string Key { get; } = key;

    public object[] Arguments { get; } = arguments;
}
