namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Tools_ravo;

public sealed partial class PopupWindowManager
{
    public const int SPEAKER_LAYER = 31;

    private Action<bool>? windowStatusListener;

    /// <summary>Opens a window in a later frame.</summary>
    public void showPopupWindowAsync<T>(Action<T>? aCallBack = null) where T : Window =>
        TimerManager.Instance.addDelayTimerf(0, _ => showPopupWindow<T>(window => aCallBack?.Invoke(window)));

    /// <summary>Tells the listener now, and later each time the first window opens or the last one closes.</summary>
    public void AddWindowStatusListener(Action<bool> listener)
    {
        windowStatusListener += listener;
        listener(isAnyWindowShowing);
    }

    public void RemoveWindowStatusListener(Action<bool> listener) => windowStatusListener -= listener;

    /// <summary>Makes an object of an interface template, without a parent; none when there is no such template.</summary>
    public SceneObject? LoadPrefab(string subPath) => FindTemplate(subPath)?.Copy();

    /// <summary>The same in a later frame; a missing template calls nothing back.</summary>
    public void LoadPrefabAsync(string subPath, Action<SceneObject> aCallback) =>
        ResourceManager_VKR.Instance.LoadResourcesAsync(TemplateFolder + subPath, template => aCallback(template.Copy()));

    partial void TellWindowStatus() => windowStatusListener?.Invoke(isAnyWindowShowing);
}
