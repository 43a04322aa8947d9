namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What the HUD says above the cards: why something can't be done, and what a sign means.</summary>
public sealed partial class BuffInUI : RefSingleton<BuffInUI>
{
    private const float NoticeSeconds = 1;

    private Tween? hiding;

    public SceneObject CannotPlayWindow { get; set; } = null!;

    public Label CannotPlayText { get; set; } = null!;

    public UIBuffDesc DescPanel { get; set; } = null!;

    /// <summary>
    /// Shows a line for a second; one that follows gets a whole second of its own. It tells of the battle,
    /// so none is shown over a pile's page.
    /// </summary>
    public void ActiveCannotPlayWindow(string info)
    {
        if (BattleView_ShowRoleZones.Instance is { IsOpen: true })
        {
            return;
        }

        CannotPlayWindow.Reveal(true);
        CannotPlayText.Text = info;
        hiding?.Stop();
        hiding = Tweens.Delay(NoticeSeconds, DeactiveCannotPlayWindow).SetTarget(Object);
    }

    public void DeactiveCannotPlayWindow() => CannotPlayWindow.SetActive(false);
}
