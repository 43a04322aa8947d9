namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

// Roads without clouds, and scenes that are made ready ahead.
public sealed partial class LevelManager
{
    private const float SecondsBeforeVideo = 0.5f;

    private Dictionary<string, SceneLoad> PreLoadScenePool { get; } = [];

    /// <summary>A cell that has nothing to show.</summary>
    public static SceneObject TakeEmptyNode() => new SceneObject("Node").Add<MapNode>().Object;

    /// <summary>Fights the same battle again, at no cost.</summary>
    public void RestartBattle() => BattleView_FightScene.ReFight();

    public void load2TestScene() => GameLoop.Current.Scenes.LoadNow("EmptyScene");

    public void LoadExploreScene(string changeSceneName) => LoadDirectly(changeSceneName, null);

    public void LoadExploreSceneWithoutCloud(Action? onLoaded) => LoadDirectly(ExploreScene, onLoaded);

    /// <summary>Makes a scene ready without entering it.</summary>
    public void PreLoad(string name)
    {
        Debug.Log("Start preload scene : " + name);
        PreLoadScenePool[name] = GameLoop.Current.Scenes.Load(name, allowActivation: false);
    }

    /// <summary>Enters a scene, the one made ready if there is one.</summary>
    public void OpenPreLoadScene(string name, Action? onLoad)
    {
        if (PreLoadScenePool.Remove(name, out var load))
        {
            load.AllowActivation = true;
            StartRoutine(After(load, onLoad));
        }
        else
        {
            GameLoop.Current.Scenes.Load(name, onLoad);
        }
    }

    private static IEnumerator<Wait> After(SceneLoad load, Action? onLoad)
    {
        yield return Wait.For(load);
        onLoad?.Invoke();
    }

    public void LoadSelectChapter(Action? onLoaded) =>
        LoadSeceneWithCloud("SelectChapter", onLoaded, isShowtip: false, isShowPassLayer: false);

    public void LoadSelectHero(Action? onLoaded) => LoadSeceneWithCloud("SelectHero", onLoaded, isShowtip: false, isShowPassLayer: false);

    /// <summary>Leaves everything behind, so that a video has the memory to itself.</summary>
    public void LoadAdScene(Action? onLoaded) => LoadDirectly("LoadingAd", () =>
    {
        GC.Collect();
        Tweens.Delay(SecondsBeforeVideo, () => onLoaded?.Invoke());
    });
}
