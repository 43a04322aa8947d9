/*
 * Gives the hero the first sample medicine, then offers the last one in exchange.
 */
namespace Dusmere.Game;

internal sealed class UIExchangeMedicineNewSample : PromptSample<UIExchangeMedicineNew>
{
    protected override Prompt MakePrompt()
    {
        var medicines = UIGetMedicineShowSample.Medicines;
        HeroExtern.AddSkill(Run.Hero, SkillDataExtern.CreateSkillData(medicines[0]), null, isNeedPop: false);
        return new MedicineSwapPrompt(medicines[^1]);
    }
}
