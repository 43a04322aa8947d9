namespace Dusmere.Guide.UI;

using Dusmere.Engine;
using Dusmere.Game;

/// <summary>The hero has lost a fight that he should have won.</summary>
[TemplatePath("Guide/Restart")]
public sealed class GuideUIRestart : GuideWindow
{
    public Button ok { get; set; } = null!;

    protected override Button Next => ok;

    protected override void OnStarted() => ok.Click.Add(() =>
    {
        Btn_BackDisable();
        if (Manager.IsGuiding)
        {
            Manager.TryAgain();
        }
    });
}
