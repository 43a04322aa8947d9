/*
 * Shows the exchanged element with Electrical, whose name key is UIElementNameElectrical.
 */
namespace Dusmere.Game;

internal sealed class UIShowReplacedElementSample : PromptSample<UIShowReplacedElement>
{
    protected override Prompt MakePrompt() => new ElementChangedNotice(ElementType.Electrical);
}
