/*
 * Shows both medicines of the prompt and passes the player's decision back to it. Going back
 * counts as keeping the old one.
 */
namespace Dusmere.Game;

/// <summary>The oldest medicine beside a new one for which there is no room.</summary>
[TemplatePath("PopWindow/UIExchangeMedicine")]
public sealed class UIExchangeMedicineNew : PromptWindow<MedicineSwapPrompt>
{
    public UpdateAwardItem OldMedcine { get; set; } = null!;

    public UpdateAwardItem NewMedicine { get; set; } = null!;

    public void Replace() => Prompt.Replace();

    public void Keep() => Prompt.Keep();

    protected override void Show()
    {
        Show(OldMedcine, Prompt.OldMedId);
        Show(NewMedicine, Prompt.NewMedId);
    }

    protected override void OnBack() => Keep();

    private static void Show(UpdateAwardItem slip, int medicine)
    {
        // An id without a skill leaves its slip as it was.
        if (ConfigureManager.Instance.GetSkill(medicine) is { } row)
        {
            slip.ShowItem(row);
        }
    }
}
