/*
 * Offers the medicines of SelectPool in a TilePicker and reports each pick to OnSelect. FreshUi
 * derives the list of skills and the tiles from the pool, at the start and again after each pick.
 * Ids that the opener adds after the start therefore appear only with the next pick.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Medicines are picked out of a pool, one after another, until the window is closed.</summary>
[TemplatePath("PopWindow/UIRemoveMedicinePanel")]
public sealed class UIRemoveMedicinePanel : PopupWindow
{
    /// <summary>
    /// Same order as the tiles, so Picker.Chosen can index it. Ids without a skill are left out, so
    /// a place here may differ from the place in SelectPool.
    /// </summary>
    private List<Skill> shown = [];

    public UIRemoveMedicinePanel() => isOpaque = false;

    public TilePicker Picker { get; set; } = null!;

    public SceneObject NoMedicineTip { get; set; } = null!;

    /// <summary>Skill ids; the opener fills it.</summary>
    public List<int> SelectPool { get; } = [];

    public Action<int>? OnSelect { get; set; }

    public void Pick()
    {
        if (Picker.Chosen is { } place)
        {
            // The callback runs while the id is still in the pool. Remove then takes out one copy
            // only: picking 7 from 7, 7, 9 leaves 7, 9.
            OnSelect?.Invoke(shown[place].id);
            SelectPool.Remove(shown[place].id);
            FreshUi();
        }
    }

    protected override void OnStarted() => FreshUi();

    private void FreshUi()
    {
        shown = [.. SelectPool.Select(ConfigureManager.Instance.GetSkill).OfType<Skill>()];
        NoMedicineTip.SetActive(shown.Count == 0);
        Picker.Show(shown);
    }
}
