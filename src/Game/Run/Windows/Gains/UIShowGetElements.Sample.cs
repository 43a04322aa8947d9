/*
 * Shows the gained elements with three unequal counts: two fire, one ice, three dark.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

internal sealed class UIShowGetElementsSample : PromptSample<UIShowGetElements>
{
    protected override Prompt MakePrompt() => new ElementsGainNotice(new Elements { Fire = 2, Ice = 1, Dark = 3 });
}
