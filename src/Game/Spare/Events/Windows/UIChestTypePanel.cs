namespace Dusmere.Game;

/// <summary>A chest's things on a sheet with three places.</summary>
[OlderTwin]
[TemplatePath("PopWindow/ChestPanelOlder")]
public sealed class UIChestTypePanel : UIChestPanelNew
{
    protected override int Places => 3;

    protected override void OnStarted()
    {
        base.OnStarted();
        (Prompt as SingleTakeChestPrompt)?.DiscardIfBlank();
    }
}
