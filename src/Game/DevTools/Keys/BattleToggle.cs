namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>D takes the HUD and the cards away, for a free look at the stage, and brings them back.</summary>
public sealed class BattleToggle : Component, IFrameHook
{
    public SceneObject? UICanvas { get; set; }

    /// <summary>The table of the running battle, unless another object is named.</summary>
    public SceneObject? AllTheCards { get; set; }

    public void OnFrame()
    {
        if (DeveloperTools.Instance.WentDown(Key.D))
        {
            AllTheCards ??= GamePlayerManager.Instance?.Object;
            UICanvas?.SetActive(!UICanvas.ActiveSelf);
            AllTheCards?.SetActive(!AllTheCards.ActiveSelf);
        }
    }
}
