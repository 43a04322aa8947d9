/*
 * Builds a sample for the elementalist's desk, with a hero who has no dark element and holds the
 * configured arcane cards; Except keeps those already held from being added twice.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

internal sealed class UIElementInteractPanelSample : PromptSample<UIElementInteractPanel>
{
    protected override Prompt MakePrompt()
    {
        Run.Hero.ElementsNum = new Elements { Fire = 4, Ice = 2, Electrical = 1 };
        Run.Hero.cards.AddRange([.. CardManager.Instance.GetAllConfigArcaneCard().Except(Run.Hero.cards)]);
        return new ElementPrompt();
    }
}
