namespace Dusmere.Game;

/// <summary>Tells of meteors that were granted before it opened, and why.</summary>
public abstract class CompensationWindow : CampShowcase
{
    public int MeteorNum { get; set; }

    public int DatkMeteorNum { get; set; }

    protected abstract string Reason { get; }

    protected override void OnStarted() =>
        View.Show(RunIcons.Find("icon", "Meteor"), $"{MeteorNum.ToMeteorStr()}　{DatkMeteorNum.ToDarkMeteorStr()}", Reason);
}
