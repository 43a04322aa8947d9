namespace Dusmere.Game;

/// <summary>The element that an exchange has brought.</summary>
[TemplatePath("PopWindow/UIShowReplacedElement")]
public sealed class UIShowReplacedElement : ShowcaseWindow<ElementChangedNotice>
{
    protected override void Show() => View.Show(Prompt.Element.GetIcon(), RunAsking.Text($"UIElementName{Prompt.Element}"));
}
