namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>The floor's page behind rewards that were still waiting when the game was left; there is no fight to stand on.</summary>
[TemplatePath("PopWindow/UIBattleClearBg")]
public sealed class UIBattleClearBg : PopupWindow
{
    public UIBattleClearBg() => CanCloseByBackKey = false;

    public Image ImgBg { get; set; } = null!;

    protected override void OnStarted()
    {
        if (PlayerData.Instance.currentDung is { } floor && ConfigureManager.Instance.GetExploreSecene(floor.secene) is { } page)
        {
            ImgBg.Sprite = SpritesLoader.Instance.GetSprite("Stages", page.sceneLevel);
        }
    }
}
