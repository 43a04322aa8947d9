/*
 * Shows the psionic gain with 10 points, so the count reads ×10.
 */
namespace Dusmere.Game;

internal sealed class UIShowGetPsionicSample : PromptSample<UIShowGetPsionic>
{
    protected override Prompt MakePrompt() => new PsionicGainNotice(10);
}
