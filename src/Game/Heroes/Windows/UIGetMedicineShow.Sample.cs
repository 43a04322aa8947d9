/*
 * Shows up to three medicines from the skill table; the swap sample draws on the same list.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

internal sealed class UIGetMedicineShowSample : PromptSample<UIGetMedicineShow>
{
    internal static List<int> Medicines =>
        [.. Tables._allSkills.Values.Where(SkillExtern.IsMedicine).Take(3).Select(static skill => skill.id)];

    protected override Prompt MakePrompt() => new MedicinesGainNotice(Medicines);
}
