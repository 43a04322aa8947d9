namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

// Signs that count down by themselves, and lists of buffs to be hidden. The buff rows and the table of buffs have taken over both.
public sealed partial class BuffInUI
{
    public List<BattleUI_BuffIcon> _PlayerBuffList { get; } = [];

    public List<BattleUI_BuffIcon> _OppoBuffList { get; } = [];

    public List<BattleUI_BuffIcon> _PlayerPrayList { get; } = [];

    public List<BattleUI_BuffIcon> _OppoPrayList { get; } = [];

    /// <summary>Names of buffs, one a line.</summary>
    public string HideIconBuff { get; set; } = "";

    public string HideNumberBuff { get; set; } = "";

    public IReadOnlyList<string> HideIconBuffList => Lines(HideIconBuff);

    public IReadOnlyList<string> HideNumberBuffList => Lines(HideNumberBuff);

    /// <summary>Unlike in the rows, a single layer has no number here.</summary>
    public void RefreshBuffs()
    {
        foreach (var icon in _PlayerPrayList.Concat(_OppoPrayList).Concat(_PlayerBuffList).Concat(_OppoBuffList))
        {
            icon.Count.Text = icon.config.isOverlay == 0 || icon.layer < 2 ? "" : $"{icon.layer}";
        }
    }

    /// <summary>Counts every prayer of a side down by one; those that run out go.</summary>
    public void DecrementPrayers(bool isPlayerPrayers)
    {
        var prayers = isPlayerPrayers ? _PlayerPrayList : _OppoPrayList;
        foreach (var icon in prayers)
        {
            icon.RefreshBuffLayer(icon.layer - 1);
            BattleView_BuffManager.AnimateBuffIcon(icon);
        }

        prayers.FindAll(static icon => icon.layer < 1).ForEach(icon => Remove(prayers, icon));
        RefreshBuffs();
    }

    public void DeletePrayBuff(string name, bool isPlayerBuff)
    {
        var prayers = isPlayerBuff ? _PlayerPrayList : _OppoPrayList;
        if (prayers.Find(icon => icon.BuffName == name) is { } prayer)
        {
            Remove(prayers, prayer);
            RefreshBuffs();
        }
    }

    private static string[] Lines(string text) => text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    private static void Remove(List<BattleUI_BuffIcon> prayers, BattleUI_BuffIcon icon)
    {
        prayers.Remove(icon);
        icon.CloseDescription();
        icon.Object.Destroy();
    }
}
