namespace Dusmere.Game;

/// <summary>Tells of the sparks that older accounts were given when the elementalist came.</summary>
[TemplatePath("PopWindow/UICompensateForFirstElement")]
public sealed class UICompensateForFirstElement : CampShowcase
{
    private const int OwnMeteors = 300;
    private const int CommonMeteors = 100;

    protected override void OnStarted() => View.Show(
        RunIcons.Find("icon", "MeteorElementalist"),
        $"{OwnMeteors}{QellExternsion.GetIcon("MeteorElementalist")}　{CommonMeteors.ToMeteorStr()}",
        LocalizationManager.Instance.GetString("UICompensateForFirstElement"));
}
