namespace Dusmere.Game;

/// <summary>Tells of meteors that were granted before it opened, and why.</summary>
public abstract class CompensationWindow : CampShowcase
{
    protected abstract string Reason { get; }

    public void Show(int meteors, int darkMeteors) =>
        View.Show(RunIcons.Find("icon", "Meteor"), $"{meteors.ToMeteorStr()}　{darkMeteors.ToDarkMeteorStr()}", Reason);
}
