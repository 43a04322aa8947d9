/*
 * Opens the new skill window with one prompt for each older gain: three meteors, the first
 * medicine and the first initial reward. First throws if its table holds no match.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class FoundMeteorsSample : PromptSample<UIShowNewSkill>
{
    protected override Prompt MakePrompt() => new MeteorGainNotice(3);
}

internal sealed class FoundMedicineSample : PromptSample<UIShowNewSkill>
{
    protected override Prompt MakePrompt() => new SingleMedicineNotice(Tables._allSkills.Values.First(SkillExtern.IsMedicine));
}

internal sealed class FoundGiftSample : PromptSample<UIShowNewSkill>
{
    protected override Prompt MakePrompt() => new StartGiftNotice(Tables.GetAllInitialRewards().Values.First());
}
