namespace Dusmere.Game;

/// <summary>A notice: the tab that it belongs on, the version of the game that it is meant for, and its text.</summary>
public sealed record NoticeItem(string HeadKey, string CurVersion, string Desc);
