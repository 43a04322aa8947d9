namespace Dusmere.Game;

/// <summary>A chapter or a difficulty was chosen to be played.</summary>
public sealed class StatEventSelectChapterEnterGame : BaseEvent;
