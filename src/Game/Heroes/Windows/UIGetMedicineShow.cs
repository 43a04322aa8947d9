/*
 * Lists the medicines of a notice by name and by icon.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Medicines that the hero has been given.</summary>
[TemplatePath("PopWindow/UIGetMedicineShow")]
public sealed class UIGetMedicineShow : ShowcaseWindow<MedicinesGainNotice>
{
    public UIContainer Bottles { get; set; } = null!;

    protected override void Show()
    {
        // Ids without a skill drop out here, so names and bottles come from one list and agree in
        // number and order.
        List<Skill> medicines = [.. Prompt.Skills.Select(ConfigureManager.Instance.GetSkill).OfType<Skill>()];
        View.Show(null, string.Join("、", medicines.Select(static medicine => medicine.GetName())));
        Bottles.Fresh(medicines, static (item, medicine, _) => item.Get<Image>()!.Sprite = medicine.GetIcon());
    }
}
