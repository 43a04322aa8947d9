/*
 * Slides two cloud sheets over the screen and away again, both ways through the one routine Move.
 * ShowCloud copies the template and starts the closing; the clouds then stay until OpenCloud has
 * moved them off and destroyed their parent.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Two sheets of cloud that slide over the menu and away again.</summary>
public sealed class FadeInScene : Component, IInterfaceElement
{
    public CloudLayer imgtransform { get; set; } = null!;

    public CloudLayer imgtransform2 { get; set; } = null!;

    public float moveInTime { get; set; } = 1;

    public float moveOutTime { get; set; } = 1;

    /// <summary>How much later the second sheet moves.</summary>
    public float frontDelayTime { get; set; } = 0.3f;

    /// <summary>Covers the screen, then calls back.</summary>
    public static FadeInScene? ShowCloud(Action? onStartLoad)
    {
        // Without a template there are no clouds, and onStartLoad is never called.
        var clouds = Templates.Current.Find("UI/Prefab/Zhucaidan/MainMenuCloud")?.Copy().GetBelow<FadeInScene>();
        clouds?.CloseCloud(onStartLoad);
        return clouds;
    }

    public void CloseCloud(Action? onFinish) => StartRoutine(Move(layer => layer.Close(moveInTime), moveInTime, onFinish));

    public void OpenCloud(Action? onFinish) => StartRoutine(Move(layer => layer.Open(moveOutTime), moveOutTime, () =>
    {
        onFinish?.Invoke();
        Object.Parent?.Destroy();
    }));

    /// <summary>
    /// A scene loaded behind the clouds would otherwise take them away.
    /// </summary>
    protected override void OnCreated() => Object.Parent?.KeepAcrossScenes();

    private IEnumerator<Wait> Move(Action<CloudLayer> move, float time, Action? onFinish)
    {
        move(imgtransform);

        yield return Wait.Seconds(frontDelayTime);
        move(imgtransform2);

        // Counted from the second sheet's start: by default the callback comes after 0.3 + 1 = 1.3
        // seconds.
        yield return Wait.Seconds(time);
        onFinish?.Invoke();
    }
}
