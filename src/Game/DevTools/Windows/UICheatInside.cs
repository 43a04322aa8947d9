/*
 * Builds the rows of cheats that act during a run. Those that need a map are wrapped by OnMap,
 * which looks for the map scene at the moment of the tap and passes its Visit to the cheat, or
 * shows a tip when there is none. The other rows go straight through WhenOn and work without that
 * check.
 */
namespace Dusmere.Game;

using System;

/// <summary>Cheats for the floor under way. A row stays on after its tap, so that a double click skips no two floors.</summary>
[TemplatePath("PopWindow/UICheatInside")]
public sealed partial class UICheatInside : SwitchWindow
{
    protected override void OnCreated()
    {
        AddToggleValue("打开全地图", OnMap(RunCheats.OpenMap));
        AddToggleValue("凿墙", OnMap(RunCheats.BreakWalls));
        AddToggleValue("过层", OnMap(RunCheats.SkipFloor));
        AddToggleValue("清除本层小怪", OnMap(RunCheats.ClearMonsters));
        AddToggleValue("一键杀怪", WhenOn(static () => EventCenter.instance.Raise(new BattleEventKillEnemy())));
        AddToggleValue("测试手势", WhenOn(OpenTalents));
        AddToggleValue("测试获取本机ip", WhenOn(static () => Windows.ShowTipStr(IpManager.Instance.GetIp())));
        AddOlderRows();
        // The exploration is ignored; OnMap is used here only so that the question is asked on a
        // map and nowhere else.
        AddToggleValue("返回本层开始", OnMap(static _ => AskForFloorStart()));
    }

    partial void AddOlderRows();

    private static Action<bool> OnMap(Action<Exploration> cheat) => WhenOn(() =>
    {
        // Reads Instance once, so the scene that was tested is also the one used.
        if (MapGenerator.Instance is { } scene)
        {
            cheat(scene.Visit);
        }
        else
        {
            Windows.ShowTipStr("不在地图上");
        }
    });

    private static void OpenTalents()
    {
        // Without a current job no panel is opened.
        if (AccountDataManager.Instance.CurrentJob is { } job)
        {
            // The job is assigned only if a window came back.
            Windows.showPopupWindow<UITalentPanel>()?.curJob = job;
        }
    }

    private static void AskForFloorStart()
    {
        var texts = LocalizationManager.Instance;
        // BackToFloorStart is handed over as a callback; nothing is reset by opening the question.
        Windows.ShowTwoButtonTipPro(
            texts.GetString("UI05FloorSaveBtn"), "", texts.GetString("OK"), texts.GetString("No"), RunCheats.BackToFloorStart);
    }
}
