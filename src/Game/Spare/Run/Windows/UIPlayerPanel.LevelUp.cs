namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

public sealed partial class UIPlayerPanel
{
    private const float FullBarTime = 1;

    /// <summary>Acts the last level-up out: the level before with its bar full, then the hero as he is.</summary>
    public void ExcuteUpgradeExpSlider()
    {
        ShowPlayerUi();
        if (ConfigureManager.Instance.GetLevelUp(PlayerData.Instance.Hero.level + 1) is { } next)
        {
            StartRoutine(ExpSliderAni(next));
        }
    }

    private IEnumerator<Wait> ExpSliderAni(ProtoConfig.LvUp next)
    {
        PlayLevel.Text = $"{next.lv - 2}";
        Bars.Experience.Value = 1;
        Bars.Experience.Object.Need<Label>("Text").Text = $"{next.exp}/{next.exp}";
        yield return Wait.Seconds(FullBarTime);
        ShowPlayerUi();
    }
}
