namespace Dusmere.Game;

/// <summary>A button of a page as the player sees it: the keys of its text and of the line below, and whether it can be pressed.</summary>
public readonly record struct StoryBoardUIOption(string buttonTextStringKey, string descriptionTextStringKey, bool buttonEnable = true);
