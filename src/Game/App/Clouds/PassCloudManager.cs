namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Tools_ravo;

/// <summary>Keeps one cloud screen ready: it is large, and each serves one change of scenes.</summary>
public sealed class PassCloudManager : Singleton<PassCloudManager>
{
    private const string CloudTemplate = "UI/Prefab/Zhucaidan/UICloudPreCanvas";

    private SceneObject? CloudPrefab;

    /// <summary>The clouds that hide a change of scenes just now.</summary>
    public UICloudMoveNew? Passing { get; set; }

    /// <summary>A change of scenes has begun: until the clouds are open again, the player's input and further roads are refused.</summary>
    public bool IsPassing => Passing.IsAlive();

    public void PreLoad()
    {
        if (!CloudPrefab.IsAlive())
        {
            ResourceManager_VKR.Instance.LoadResourcesAsync(CloudTemplate, template => Hold(template.Make("UICloudPreCanvas")));
        }
    }

    /// <summary>Hands the cloud over; one that nobody has made ready yet is made now.</summary>
    public UICloudMoveNew? GetCloud()
    {
        if (!CloudPrefab.IsAlive())
        {
            Hold(Templates.Current.Find(CloudTemplate)?.Make("UICloudPreCanvas"));
        }

        var cloud = CloudPrefab;
        CloudPrefab = null;
        cloud?.SetActive(true);
        return cloud?.GetBelow<UICloudMoveNew>();
    }

    private void Hold(SceneObject? cloud)
    {
        if (CloudPrefab.IsAlive())
        {
            cloud?.DestroyNow();
            return;
        }

        CloudPrefab = cloud;
        cloud?.KeepAcrossScenes();
        cloud?.SetActive(false);
    }
}
