/*
 * Shows a monster's picture beside a line of text, each set by its own method in any order; the
 * sample fills both with fixed content.
 */
namespace Dusmere.Guide.UI;

using Dusmere.Engine;
using Dusmere.Game;

/// <summary>A monster speaks in the storyteller's place.</summary>
[TemplatePath("Guide/UINpcTalking")]
public sealed class GuideNpcDialog : GuideWindow
{
    public Image ImgNpc { get; set; } = null!;

    public Label TxtDialog { get; set; } = null!;

    /// <summary>
    /// An id without a row, or a row without a sprite, leaves the picture as it was.
    /// </summary>
    public void SetNpc(int npcId) => ImgNpc.Sprite = ConfigureManager.Instance.GetMonster(npcId)?.GetSprite() ?? ImgNpc.Sprite;

    public void SetTalking(string content) => TxtDialog.Text = content;
}

internal sealed class GuideNpcDialogSample : WindowSample<GuideNpcDialog>
{
    protected override void Fill(GuideNpcDialog window)
    {
        window.SetNpc(8004);
        window.SetTalking(Text("boss_eraser_talk1"));
    }
}

[TemplatePath("Guide/GuideUIBlockEndTurn")]
public sealed class GuideUIBlockEndTurn : GuideDialog;
