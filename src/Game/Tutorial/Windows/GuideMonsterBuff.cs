/*
 * A guide window whose visible panel can be switched off by HideTip, which does not close the
 * window itself.
 */
namespace Dusmere.Guide.UI;

using Dusmere.Engine;
using Dusmere.Game;

[TemplatePath("Guide/GuideMonsterBuff")]
public sealed class GuideMonsterBuff : GuideWindow
{
    public TouchButton touchBtn { get; set; } = null!;

    /// <summary>All that is seen of the window.</summary>
    public SceneObject panel { get; set; } = null!;

    public void HideTip() => panel.SetActive(false);
}
