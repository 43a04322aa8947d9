namespace Dusmere.Game;

/// <summary>The psionic points that a new floor gives the necromancer.</summary>
[TemplatePath("PopWindow/UIShowGetPsionic")]
public sealed class UIShowGetPsionic : ShowcaseWindow<PsionicGainNotice>
{
    public JobNecromancerExploreTipPanel Tip { get; set; } = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        Tip.Init();
    }

    protected override void Show() =>
        View.Show(View.Icon.Sprite, $"×{Prompt.PsionicNum}", RunAsking.Text("UIGetPsionicDesc", Prompt.PsionicNum));
}
