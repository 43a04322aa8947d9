namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>Knows whether the hero is free to find a way over the page, and stops him when he is not.</summary>
public sealed class FindPath : Component
{
    private bool isEnable = true;
    private bool isCloseGlobalClicks;

    public MapGenerator Scene { get; set; } = null!;

    public WorldUI Hud { get; set; } = null!;

    /// <summary>Whether the hero is the player's to move: nothing is being shown, asked or handed out.</summary>
    public bool IsOpen => isEnable && !isCloseGlobalClicks && !Scene.View.IsShowing && !Hud.HoldsWalking
        && !PassCloudManager.Instance.IsPassing && PopupWindowManager.Instance.GetTopWindow() is null or Guide.UI.GuideTipMove;

    protected override void OnCreated()
    {
        this.Listen<MapEventOpenAgent>(() => isEnable = true);
        this.Listen<MapEventCloseAgent>(Close);
        this.Listen<GuideEventStopFindPath>(notice => isEnable = !notice.IsStop);
        this.Listen<UIEventCloseGlobalClicks>(() => isCloseGlobalClicks = true);
        this.Listen<UIEventRecoverGlobalClicks>(() => isCloseGlobalClicks = false);
        this.Listen(DataChangeType.OnUseSkill, (_, args) => isEnable = args is not [true, ..]);
    }

    private void Close()
    {
        isEnable = false;
        Scene.playerAgent.StopMoveCoroutine();
    }
}
