namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>The psionic points that the necromancer carries; hidden for everybody else.</summary>
public sealed class ShowPsionicNum : Component, IInterfaceElement
{
    public Label Count { get; set; } = null!;

    protected override void OnStarted()
    {
        Refresh();
        this.Listen(DataChangeType.OnPsionicChanged, Refresh);
    }

    private void Refresh()
    {
        Object.SetActive(JobDataExtern.isNecromancer(PlayerData.Instance.JobData));
        Count.Text = $"{PlayerData.Instance.heroData?.psionicNum}";
    }
}
