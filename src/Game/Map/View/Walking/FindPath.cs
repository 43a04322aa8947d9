namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.QellData;

/// <summary>Turns a click on the page into a walk, or into a word with whoever stands next to the hero.</summary>
public sealed class FindPath : Component, IFrameHook
{
    private bool isEnable = true;
    private bool isCloseGlobalClicks;
    private bool isPressed;
    private MapNode? pressed;

    public MapGenerator Scene { get; set; } = null!;

    public WorldUI Hud { get; set; } = null!;

    /// <summary>Lies on the cell under the pointer.</summary>
    public SceneObject Frame { get; set; } = null!;

    /// <summary>Whether the hero is the player's to move: nothing is being shown, asked or handed out.</summary>
    public bool IsOpen => isEnable && !isCloseGlobalClicks && !Scene.View.IsShowing && !Hud.HoldsWalking
        && !PassCloudManager.Instance.IsPassing && PopupWindowManager.Instance.GetTopWindow() is null or Guide.UI.GuideTipMove;

    public void OnFrame()
    {
        Pointer pointer = Input.Current.Pointer;
        SceneObject? over = IsOpen && !pointer.IsOverInterface && !Scene.View.IsDragged ? pointer.Over : null;
        MapNode? node = over?.GetAbove<MapNode>();
        Frame.SetActive(node is not null);
        if (node is not null)
        {
            Frame.Position = node.Object.Position;
        }

        // A click counts when the button comes up: until then it may still become a drag of the page.
        // It is meant for the cell that was pressed, though a monster may have popped up in front of that since.
        pressed = pointer.WentDown ? node : pressed;
        isPressed = over is not null && (isPressed || pointer.WentDown) && !Input.Current.IsSecondaryHeld;
        if (isPressed && pointer.WentUp)
        {
            isPressed = false;
            if (pressed is not null)
            {
                Tap(pressed);
            }
            else
            {
                over!.GetAbove<FloorExit>()?.Touch();
            }
        }
    }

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

    private void Tap(MapNode node)
    {
        EventCenter.instance.Raise(new UIEventHideTargetHead());
        if (!ClickCheck(node))
        {
            Scene.playerAgent.MovePlayerToDest(node.data);
            node.Get<NodeView>()!.ShowClickEffect(node.data);
        }
    }

    /// <summary>
    /// Whether the cell answers without a walk: a monster beside the hero does, and the building that he is in. Another
    /// building beside him is walked into, as it may stand in his way.
    /// </summary>
    private bool ClickCheck(MapNode node)
    {
        (GridData cell, PlayerAgent hero) = (node.data, Scene.playerAgent);
        if (hero.IsWalking || (!Scene.Visit.CanFight(cell) && (cell != Scene.Visit.Here || !Scene.Visit.CanUse(cell))))
        {
            return false;
        }

        hero.Face(node);
        EventCenter.instance.Raise(new UIEventShowTargetHead(cell));
        return true;
    }
}
