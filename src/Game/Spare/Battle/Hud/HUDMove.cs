namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Keeps a piece of the HUD above the hero's figure, wherever that hops.</summary>
public sealed class HUDMove : Component, IInterfaceElement, ILateFrameHook
{
    public bool IsUpdating { get; set; } = true;

    /// <summary>How far above the figure's feet, as a part of the screen's height.</summary>
    public float offset { get; set; }

    public void OnLateFrame()
    {
        if (IsUpdating)
        {
            RecalculateHUDPosition();
        }
    }

    public void RecalculateHUDPosition()
    {
        if (BattleView_FightScene.Instance is { PlayerAnimator: { } hero } scene && Picking.CameraOf(Object) is { } cardCamera)
        {
            var feet = scene.BattleCamera.WorldToViewport(hero.Object.Position);
            Object.Position = cardCamera.ViewportToWorld(
                new Vector3(feet.X, feet.Y + offset, cardCamera.WorldToViewport(Object.Position).Z));
        }
    }
}
