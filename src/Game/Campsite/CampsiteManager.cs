namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>The campsite's ground: its buildings and how they come and go.</summary>
public sealed class CampsiteManager : RefSingleton<CampsiteManager>
{
    private const float AppearTime = 0.5f;

    public List<SceneObject> Builds { get; set; } = [];

    /// <summary>The campsite of the current scene, or none elsewhere.</summary>
    public static CampsiteManager? Find() => GameLoop.Current.Scenes.Find<CampsiteManager>();

    public void HideAllBuild() => Builds.ForEach(static build => build.SetActive(false));

    /// <summary>Lets the buildings pop up from the page.</summary>
    public void ShowBuildAppearAni()
    {
        foreach (SceneObject build in Builds)
        {
            build.SetActive(true);
            build.LocalScale = new Vector3(1, 0, 1);
            build.ScaleTo(Vector3.One, AppearTime).SetEase(Ease.OutBack);
        }
    }
}
