namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The older HUD's word that a fight is won. The rewards follow when it is put away.</summary>
[TemplatePath("Spare/BattleRewardUI")]
public sealed class BattleRewardUI : Dialog
{
    public LocalizedText TextStory { get; set; } = null!;

    /// <summary>The player has put it away. A window that goes with its scene calls nothing.</summary>
    [NotAuthored]
    public Action? OnBack { get; set; }

    public void SetInfo(int monsterId) =>
        TextStory.SetTextByKey(
            "UIBattleRewardStory",
            LocalizationManager.Instance.GetString(ConfigureManager.Instance.GetMonster(monsterId)?.name ?? ""));

    public void Back()
    {
        (var then, OnBack) = (OnBack, null);
        Close();
        then?.Invoke();
    }

    public override bool OnBackKey()
    {
        Back();
        return true;
    }
}
