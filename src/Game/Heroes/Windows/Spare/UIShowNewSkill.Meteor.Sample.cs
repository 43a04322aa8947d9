/*
 * Shows the skill showcase with a gain of three meteors.
 */
namespace Dusmere.Game;

internal sealed class FoundMeteorsSample : PromptSample<UIShowNewSkill>
{
    protected override Prompt MakePrompt() => new MeteorGainNotice(3);
}
