namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The hero has just been given these elements.</summary>
public sealed class ElementsGainNotice(Elements elements) : Notice
{
    public Elements ElementInfo { get; } = elements;
}
