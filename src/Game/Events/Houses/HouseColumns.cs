namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

/// <summary>
/// The columns from which the number of a house is drawn: a range for each floor, and one for all floors together. The harder
/// difficulties have their own; without them the chapter's hold there too.
/// </summary>
public sealed record HouseColumns(
    string Name,
    Func<ChapterConfig, (string?, string?)> OfChapter,
    Func<GameDifficulty, (string?, string?)>? OfDifficulty,
    bool SkipsBoss = false);
