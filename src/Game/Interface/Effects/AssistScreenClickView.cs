/*
 * Spawns a short-lived copy of a loaded effect under the pointer. OnCreated starts loading the
 * template and subscribes to the events; OnFrame then works from the state that their handlers
 * leave in EffectTemplate, curLayer and canClick. Nothing appears before the template has arrived,
 * while canClick is false, or without a canvas that a camera draws.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.Tools_ravo;

/// <summary>Leaves a small effect at every touch, above whatever window is on top.</summary>
public sealed class AssistScreenClickView : Component, IFrameHook, IInterfaceElement
{
    private const float Depth = 10;

    private Template? EffectTemplate;
    private int curLayer;
    private bool canClick = true;

    /// <summary>Name of the effect below "FXprefabs/UIEffects/".</summary>
    public string EffectName { get; set; } = "Touch";

    /// <summary>Seconds that each effect stays.</summary>
    public float HoldTime { get; set; } = 1;

    public void OnFrame()
    {
        var pointer = Input.Current.Pointer;
        // A press gives one effect at once, and holding it gives another at each step of the
        // clock.
        bool isDue = pointer.WentDown || (pointer.IsPressed && Time.Clock.IsStep);
        if (!isDue || !canClick || EffectTemplate is null || Object.GetAbove<Canvas>()?.DrawnBy is not { } camera)
        {
            return;
        }

        var effect = UIExtern.AddPrefabChild(Object, EffectTemplate, needRestScale: true);
        UIExtern.SetLayer(effect, curLayer);
        effect.GetAllBelow<Visual>().ForEach(static visual => visual.SortingLayer = SortingLayers.Current["TipsLayer"]);
        // The pointer has only two coordinates, so Depth supplies the third for the conversion to
        // world space.
        effect.Position = camera.ScreenToWorld(new Vector3(pointer.Position, Depth));
        effect.Destroy(HoldTime);
    }

    protected override void OnCreated()
    {
        curLayer = Object.Layer;
        ResourceManager_VKR.Instance.LoadResourcesAsync("FXprefabs/UIEffects/" + EffectName, template => EffectTemplate = template);
        this.Listen(DataChangeType.OnRefreshCameraRenderLayer, OnRefreshLayer);
        this.Listen(DataChangeType.OnRecoverRenderLayer, OnRecoverLayer);
        this.Listen<UIEventCloseScreenClickView>(OnClose);
        this.Listen<UIEventOpenScreenClickView>(OnOpen);
    }

    /// <summary>
    /// The sender must put an int first in the array, as the cast throws on another type.
    /// </summary>
    private void OnRefreshLayer(DataChangeType type, object[] paras) => curLayer = (int)paras[0];

    private void OnRecoverLayer(DataChangeType type, object[] paras) => curLayer = Object.Layer;

    private void OnClose(UIEventCloseScreenClickView e) => canClick = false;

    private void OnOpen(UIEventOpenScreenClickView e) => canClick = true;
}
