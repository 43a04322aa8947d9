namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>On the object of the camera that draws the interface.</summary>
public sealed class UICanvasCamera : Component
{
    /// <summary>The interface camera of the scene, or none.</summary>
    public static Camera? uiCamera => GameContext.Current.Find<UICanvasCamera>().OrNone()?.Get<Camera>();

    protected override void OnCreated() => GameContext.Current.Set(this);

    protected override void OnDestroyed()
    {
        if (GameContext.Current.Find<UICanvasCamera>() == this)
        {
            GameContext.Current.Set<UICanvasCamera>(null);
        }
    }
}
