namespace Dusmere.Game;

/// <summary>The card of the deck that is to be copied.</summary>
[TemplatePath("PopWindow/UICopyCardNew")]
public sealed class UICopyCard : DeckPickWindow<CopyPickPrompt>
{
    protected override void Show() =>
        Picker.Show(Text(Prompt.TitleKey ?? "house_copy_title"), DeckList.ByType(Prompt.Cards), card => ShowButton(card.id, "house_copy"));
}
