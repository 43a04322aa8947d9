namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A slip that slides in over the screen's edge. Of a rune that the job has never held it tells only the name.</summary>
public sealed class SlidingRuneInfo : Component, IInterfaceElement
{
    private const float SlideTime = 0.6f;

    public PreviewTalentItem Slip { get; set; } = null!;

    public Label UnlockCondition { get; set; } = null!;

    public Vector2 Shown { get; set; }

    public Vector2 Hidden { get; set; }

    public void Show(Rune? rune, string condition)
    {
        if (rune is null)
        {
            return;
        }

        Slip.ShowItem(rune);
        if (!rune.IsHave() && !rune.IsHaveHistory())
        {
            Slip.DescTxt.Text = RunAsking.Text("UnlockSkillUnkown");
        }

        UnlockCondition.Text = condition;
        Object.SetActive(true);
        Object.StopTweens();
        Object.AnchoredMoveTo(Shown, SlideTime).SetEase(Ease.OutCubic);
    }

    public void CancelShowPanel()
    {
        Object.StopTweens();
        Object.Rect!.AnchoredPosition = Hidden;
        Object.SetActive(false);
    }
}
