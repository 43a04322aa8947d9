namespace Dusmere.Game;

/// <summary>
/// A button of a page as the player sees it: the keys of its text and of the line below, whether it can be pressed,
/// the card that comes with it (0: none), and the key of what speaks against it.
/// </summary>
public readonly record struct StoryBoardUIOption(
    string buttonTextStringKey, string descriptionTextStringKey, bool buttonEnable = true, int card = 0, string remarkTextStringKey = "");
