namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Events;

/// <summary>
/// Changes scenes, directly or behind the clouds. The roads through a run stand in LevelManager.Roads.cs, the way to the
/// main menu in LevelManager.Menu.cs, the colours of the floors in LevelManager.Colors.cs.
/// </summary>
public sealed partial class LevelManager : BehaviourSingleton<LevelManager>
{
    public const string CampsiteScene = "Campsite_new";
    public const string ExploreScene = "MapGenerateScene_3";
    public const string BattleScene = "BattleScene";

    private const int NodesAhead = 64;
    private Pool? nodePool;

    /// <summary>The menu is entered from inside the game: behind the clouds, and without the opening film.</summary>
    public bool JumpFromInside { get; set; }

    public static bool IsJumpStartMovieForever
    {
        get => Preferences.Current.GetInt("IsJumpStartMovieForever") != 0;
        set => Preferences.Current.SetInt("IsJumpStartMovieForever", value.ToInt());
    }

    public static bool IsShowJumpStartMovieCheckBox
    {
        get => Preferences.Current.GetInt("IsShowJumpStartMovieCheckBox") != 0;
        set => Preferences.Current.SetInt("IsShowJumpStartMovieCheckBox", value.ToInt());
    }

    /// <summary>The cells of a map go with their scene.</summary>
    public void Init() => GameLoop.Current.Scenes.Loaded += _ => nodePool = null;

    /// <summary>A cell for the map of the current floor; none when its scenery has no template for one.</summary>
    public SceneObject? TakeMapNode()
    {
        if (nodePool is null && PlayerData.Instance.currentDung is { } floor)
        {
            string? scenery = ConfigureManager.Instance.GetExploreSecene(floor.secene)?.sceneLevel;
            nodePool = new Pool(Templates.Current.Find($"SceneAssets/{scenery}/Prefabs/Node"), NodesAhead, 0);
        }

        return nodePool?.Spawn();
    }

    /// <summary>
    /// Changes the scene behind the clouds; the first action runs once it has loaded, the second when the clouds are open.
    /// </summary>
    public void LoadSceneWithCloudClose(string secene, Action? onLoaded, Action? onOpenCloud, bool isShowtip, bool isShowPassLayer) =>
        UICloudMoveNew.LoadSecene(secene, onLoaded, onOpenCloud, isShowtip, isShowPassLayer);

    public void LoadSeceneWithCloud(string secene, Action? onLoaded, bool isShowtip, bool isShowPassLayer) =>
        UICloudMoveNew.LoadSecene(secene, null, onLoaded, isShowtip, isShowPassLayer);

    public void LoadCampsite(Action? onLoaded) => LoadDirectly(CampsiteScene, onLoaded);

    private void LoadDirectly(string scene, Action? onLoaded)
    {
        PopupWindowManager.Instance.HidePopupWindow(true);
        EventCenter.instance.Raise(new PAV_SceneChangingEvent());
        GameLoop.Current.Scenes.Load(scene, onLoaded);
    }
}
