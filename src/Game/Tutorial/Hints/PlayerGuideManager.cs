/*
 * Decides whether a hint is put on the screen and records which points are passed. showGuidePrefab
 * finds a template, lets Make turn down what is repeated, empty or passed, and hands the copy its
 * point name, so that the hint's controller can report back through saveGuideDataPoint. The points
 * are read from Preferences on first use, kept in GuideData, and written back whole after each
 * newly passed point.
 */
namespace Dusmere.Game;

using System.Text.Json;
using Dusmere.Engine;

/// <summary>Hints that hold nobody up: a slip of paper that comes back until the player has closed it.</summary>
public sealed partial class PlayerGuideManager : Singleton<PlayerGuideManager>
{
    private const string Folder = "UI/Prefab/PlayerGuide/";
    private const string OwnName = "Singleton_PlayerGuideManager";

    private PlayerGuideData? GuideData;
    /// <summary>
    /// The point asked for last, shown or not; Make turns down the same one twice in a row.
    /// </summary>
    private string? lastPanelName;

    public PlayerGuideData getGuideData() => GuideData ??= Read();

    public bool isPointSaved(string aPointName) => Find(aPointName) is { isPassed: true };

    /// <summary>
    /// Expects a point not yet passed: a second call logs an error and writes nothing, which is why
    /// PassPoint asks isPointSaved first.
    /// </summary>
    public void saveGuideDataPoint(string aPointName)
    {
        var point = Find(aPointName);
        if (point is { isPassed: true })
        {
            Debug.LogError("新手引导:该Point名字 其它地方使用过");
            return;
        }

        if (point is null)
        {
            getGuideData().list.Add(point = new PlayerGuidePointData { GuidePointName = aPointName });
        }

        point.isPassed = true;
        SavePlayerGuideDataToFile();
    }

    public void SavePlayerGuideDataToFile() =>
        Preferences.Current.SetString(
            PlayerGuideData.saveKey,
            JsonSerializer.Serialize(getGuideData(), PlayerGuideJson.Default.PlayerGuideData));

    public void showGuidePrefab(string? PointName, string aPrefabName) => showGuidePrefab(LoadPrefab(aPrefabName), PointName);

    public void showGuidePrefab(Template? template, string? PointName)
    {
        if (Make("新手引导:", template, PointName) is not { } hint)
        {
            return;
        }

        if (hint.Get<PlayerGuideViewController>() is { } controller)
        {
            controller.pointName = PointName!;
        }
        else
        {
            Debug.Log($"新手引导:{PointName} PlayerGuidePrefab 上没挂 PlayerGuideViewController 脚本");
        }
    }

    public Template? LoadPrefab(string subPath)
    {
        var template = Templates.Current.Find(Folder + subPath);
        if (template is null)
        {
            Debug.LogErrorFormat("UIPrefab [{0}] can not found!", Folder + subPath);
        }

        return template;
    }

    /// <summary>A damaged text costs no more than seeing the hints again.</summary>
    private static PlayerGuideData Read()
    {
        try
        {
            string text = Preferences.Current.GetString(PlayerGuideData.saveKey);
            var stored = text.Length == 0 ? null : JsonSerializer.Deserialize(text, PlayerGuideJson.Default.PlayerGuideData);
            // A null entry would make Find throw on its GuidePointName, so a list that holds one
            // is dropped whole, as is a missing list.
            return stored?.list is { } points && !points.Contains(null!) ? stored : new PlayerGuideData();
        }
        catch (JsonException)
        {
            return new PlayerGuideData();
        }
    }

    private PlayerGuidePointData? Find(string name) => getGuideData().list.Find(point => point.GuidePointName == name);

    private SceneObject? Make(string logHead, Template? template, string? point)
    {
        // Comes before the other checks, and the name is recorded even if they fail: after A fails
        // for want of a template, A again ends here without a log, while A, B, A reaches the
        // checks each time. A null first request also ends here, as lastPanelName starts null.
        if (point == lastPanelName)
        {
            return null;
        }

        lastPanelName = point;
        if (template is null)
        {
            Debug.LogError($"{logHead}{OwnName} PlayerGuidePrefab为空");
            return null;
        }

        if (string.IsNullOrEmpty(point))
        {
            Debug.Log($"{logHead}{OwnName} PointName 为空");
            return null;
        }

        return isPointSaved(point) ? null : template.Copy();
    }
}
