namespace Dusmere.Game;

/// <summary>Many runes as tiles; the chosen one is explained, and a button takes it.</summary>
[TemplatePath("PopWindow/UISlectRuneAwardNew")]
public sealed class UISelectRuneAward : PromptWindow<RuneAwardPrompt>
{
    public TilePicker Picker { get; set; } = null!;

    public void Pick()
    {
        if (Picker.Chosen is { } place)
        {
            Prompt.Take(Prompt.Runes[place]);
        }
    }

    public void Leave() => RunAsking.BeforeGivingUp(Prompt.Skip);

    protected override void Show() => Picker.Show(Prompt.Runes);

    protected override void OnBack() => Leave();
}
