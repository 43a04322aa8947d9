namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// Takes the clicks on the page: each is a word with whoever stands next to the hero, a touch of the boss or the door, or a walk.
/// </summary>
public sealed class GlobalClicks : Component, IFrameHook
{
    private bool isPressed;
    private MapNode? pressed;

    public MapGenerator Scene { get; set; } = null!;

    public FindPath Ways { get; set; } = null!;

    /// <summary>Lies on the cell under the pointer.</summary>
    public SceneObject Frame { get; set; } = null!;

    public void OnFrame()
    {
        var pointer = Input.Current.Pointer;
        var over = Ways.IsOpen && !Scene.View.IsDragged && !UIExtern.IsPointerOverUI() ? pointer.Over : null;
        var node = over?.GetAbove<MapNode>();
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
        (var cell, var hero) = (node.data, Scene.playerAgent);
        if (hero.IsWalking || (!Scene.Visit.CanFight(cell) && (cell != Scene.Visit.Here || !Scene.Visit.CanUse(cell))))
        {
            return false;
        }

        hero.Face(node);
        EventCenter.instance.Raise(new UIEventShowTargetHead(cell));
        return true;
    }
}
