namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The run on the screen: a prompt opens its window, a road changes the scene behind the clouds.</summary>
public sealed class ScreenRunStage : IRunStage
{
    private readonly Dictionary<Type, Type> windowOfPrompt = FindWindows();
    private int scene;
    private Type? twin;

    /// <summary>Why the map was last asked for.</summary>
    public static MapEntry LastEntry => (RunStage.Current as ScreenRunStage)?.Entry ?? MapEntry.Continued;

    /// <summary>The open prompt of the top window; none when that is no prompt's.</summary>
    public static Prompt? Top =>
        PopupWindowManager.Instance.GetTopWindow() is IPromptWindow { Prompt: { IsOpen: true } prompt } ? prompt : null;

    private static LevelManager Levels => LevelManager.Instance;

    private MapEntry Entry { get; set; } = MapEntry.Continued;

    /// <summary>The window that shows prompts of this class, or of the nearest of its base classes; none when there is none.</summary>
    public Type? WindowOf(Type? prompt) => prompt is null ? null : windowOfPrompt.GetValueOrDefault(prompt) ?? WindowOf(prompt.BaseType);

    /// <summary>Asks a prompt through an <see cref="OlderTwin"/> of its window.</summary>
    public void AskThrough(Type window, Prompt prompt, Action? then = null)
    {
        twin = window;
        prompt.Ask(then);
    }

    public void Ask(Prompt prompt)
    {
        (var type, twin) = (twin ?? WindowOf(prompt.GetType()), null);
        if (type is not null && PopupWindowManager.Instance.showPopupWindow(type) is IPromptWindow window)
        {
            window.Bind(prompt);
            return;
        }

        // A missing window must not hold the run up.
        Debug.LogError($"No window shows {prompt.GetType().Name}.");
        CallLater(0, () => prompt.Answers.Last().Give());
    }

    public void EnterBattle(BattleFight fight) => Leave(() => BattleView_FightScene.Fight(fight), isForFight: true);

    public void EnterMap(MapEntry entry) => Leave(() =>
    {
        Entry = entry;
        BookPage.Prepare(PlayerData.Instance.Floor);
        switch (entry)
        {
            case MapEntry.NewRun:
                Levels.LoadSeceneWithCloud(LevelManager.ExploreScene, OnFirstFloorShown, isShowtip: true, isShowPassLayer: false);
                break;
            case MapEntry.AfterBattle when BattleInitializeManager.Instance.IsAlive():
                EventCenter.instance.Raise(new ExitBattleSceneEvent());
                break;
            case MapEntry.AfterBattle or MapEntry.BeforeBattle:
                BattleView_FightScene.ExitBattle();
                break;
            case MapEntry.NextFloor:
                Levels.LoadSeceneWithCloud(
                    LevelManager.ExploreScene,
                    static () => AdSdkManager.Instance.CheckButterFly(CheckButterFlyType.PassDungeon),
                    isShowtip: true, isShowPassLayer: true);
                break;
            default:
                bool isLaterFloor = entry == MapEntry.RebuiltFloor && PlayerData.Instance.Floor.level != 1;
                Levels.LoadExlporeScene(null, isShowPassLayerAni: isLaterFloor);
                break;
        }
    });

    public void GoHome(int starDust) => Leave(() => Levels.LoadCampsiteAndCheckPassAni(starDust));

    public void CallLater(float seconds, Action action)
    {
        int asked = scene;
        TimerManager.Instance.addDelayTimerf(seconds, _ => (scene == asked ? action : null)?.Invoke());
    }

    private static Dictionary<Type, Type> FindWindows() => typeof(ScreenRunStage).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(IPromptWindow)) && !OlderTwin.Marks(type))
        .ToDictionary(PromptOf);

    private static Type PromptOf(Type window) =>
        window.IsGenericType && window.GetGenericTypeDefinition() == typeof(PromptWindow<>)
            ? window.GenericTypeArguments[0]
            : PromptOf(window.BaseType!);

    private static void OnFirstFloorShown()
    {
        AdSdkManager.Instance.CheckButterFly(CheckButterFlyType.FirstEnterChapter);
        AccountDataManager.Instance.AccountData.closeFisterEnterButter = 1;
        AccountDataManager.Instance.SaveAccountData();
    }

    private static IEnumerator<Wait> AfterTheClouds(Action road)
    {
        if (PassCloudManager.Instance.IsPassing)
        {
            yield return Wait.Until(static () => !PassCloudManager.Instance.IsPassing);
        }

        road();
    }

    // The records have moved on already, so a road is never refused: one asked for behind the clouds waits for them.
    private void Leave(Action road, bool isForFight = false)
    {
        scene++;
        if (!isForFight)
        {
            RunSave.Release();
        }

        Levels.StartRoutine(AfterTheClouds(road));
    }
}
