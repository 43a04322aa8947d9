namespace Dusmere.Tools_ravo;

using System;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Hands templates over in a later frame, whatever becomes of the scene meanwhile.</summary>
public sealed class ResourceManager_VKR : Singleton<ResourceManager_VKR>
{
    /// <summary>A missing template is logged and calls nothing back.</summary>
    public void LoadResourcesAsync(string aResPath, Action<Template> asyncCallBack) => Templates.Current.FindLater(aResPath, template =>
    {
        if (template is null)
        {
            Debug.LogErrorFormat("UIPrefab [{0}] can not found!", aResPath);
        }
        else
        {
            asyncCallBack(template);
        }
    });
}
