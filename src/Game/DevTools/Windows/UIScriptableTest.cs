/*
 * Builds a two-column panel of debug switches and sliders that write straight into static flags
 * and the shared BattleConfig. DrawLeft and DrawRight choose the column by setting the inherited
 * group, so each must be called before the rows meant for its side. Each row starts from the live
 * value and writes back on change. AddFlag shortens this for plain static fields, and AddSlider
 * builds a labelled slider from a prefab.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The switches of the battle and of its trace. They hold until the program ends; the panel itself keeps nothing.</summary>
[TemplatePath("Debug/BattleConfigPanel")]
public sealed class UIScriptableTest : SwitchWindow
{
    /// <summary>
    /// Must be set before OnCreated runs, since DrawLeft makes it the parent of the rows that
    /// follow; the same holds for RightPanel.
    /// </summary>
    public SceneObject LeftPanel { get; set; } = null!;

    public SceneObject RightPanel { get; set; } = null!;

    /// <summary>A slider below its label.</summary>
    public SceneObject sliderPrefab { get; set; } = null!;

    private static BattleConfig Config => BattleConfig.Instance;

    public void DrawLeft() => group = LeftPanel;

    public void DrawRight() => group = RightPanel;

    /// <summary>
    /// Copies the prefab into the current group and returns the slider. The prefab needs children
    /// named Slider and Label. The callback hears only later changes, because it is attached after
    /// the starting value is set.
    /// </summary>
    public Slider AddSlider(string info, Action<float> onValueChanged, float valueDefault, float minValue, float maxValue)
    {
        var row = sliderPrefab.Copy(group);
        row.Name = OrEmpty(info);
        row.SetActive(true);
        var (slider, label) = (row.Need<Slider>("Slider"), row.Need<Label>("Label"));
        (slider.Max, slider.Min, slider.Value) = (maxValue, minValue, valueDefault);
        // Fills the label by hand, since Write is not yet attached. It reads the value back from
        // the slider, so the text shows what the slider really holds.
        Write(slider.Value);
        // The setting is written before the label is redrawn.
        slider.Changed.Add(onValueChanged);
        slider.Changed.Add(Write);
        return slider;

        // Shows minimum, value and maximum, the value with at most two decimals: 3.456 in a range
        // of 0.5 to 8 reads "0.5 - 3.46 - 8" after the name.
        void Write(float value) => label.Text = $"{row.Name}: {minValue} - {value:0.##} - {maxValue}";
    }

    protected override void OnCreated()
    {
        DrawLeft();
        AddLogSwitches();
        DrawRight();
        AddProgramSwitches();
        AddDesignSwitches();
    }

    private void AddLogSwitches()
    {
        AddHeading("---------- 日志开关 ----------");
        AddToggle("开启性能测试", static isOn => StopwatchManager.isEnable = isOn, StopwatchManager.isEnable);
        AddHeading("---------- 战斗日志开关 ----------");
        // UICheat.Init sets this same switch from Logger.Enable when the loading screen is made,
        // so a change here lasts until that runs again.
        AddToggle("所有日志", static isOn => EngineConsole.Current.OutputEnabled = isOn, EngineConsole.Current.OutputEnabled);
        // The same field as the battle log row of UICheat; either panel changes it for both.
        AddFlag("战斗日志", static () => ref LogBattle.isLog);
        AddFlag("战斗过程", static () => ref LogBattle.isLogStep);
        AddFlag("日志：怪物AI", static () => ref LogBattle.isLogMonsterAI);
        // Does nothing when there is no player manager.
        AddButton("Log手牌NaN", static () => GamePlayerManager.Instance?.CheckAllCardsNaN());
        AddFlag("日志：战斗记录", static () => ref LogBattle.isLogBattleInfo);
        AddHeading("---------- 战斗数据日志 ----------");
        AddFlag("日志：Timing触发", static () => ref LogBattle.isLogTiming);
        AddFlag("日志：Intention是否通过（不包含buff）", static () => ref LogBattle.isLogIntentionFit);
        AddFlag("日志：Buff是否通过", static () => ref LogBattle.isLogBuffIntentionFit);
        AddFlag("日志：Condition判断详情", static () => ref LogBattle.isLogConditionSource);
        AddFlag("日志：Func执行顺序", static () => ref LogBattle.isLogFunction);
        AddFlag("日志：Cmd执行顺序", static () => ref LogBattle.isLogDealData);
        AddFlag("日志：解析Function", static () => ref LogBattle.isLogParseFunction);
        AddFlag("日志：选牌", static () => ref LogBattle.isLogSelectCard);
        AddHeading("---------- 战斗动画日志 ----------");
        AddFlag("日志：动画逻辑时间", static () => ref LogBattle.isLogAnimState);
        AddFlag("日志：动画TimeScale", static () => ref LogBattle.isLogTimeScale);
        AddFlag("日志：动画播放", static () => ref LogBattle.isLogBattleAnim);
    }

    private void AddProgramSwitches()
    {
        AddHeading("---------- 程序内部配置数据 ----------");
        // Label and switch show different fields: the text gives the value of the current battle,
        // the toggle edits that of the next one. If the current value is False, switching on
        // leaves the text at False and sets only isTimingInEventCenterNextBattle. The text is put
        // together once, when the panel is built.
        AddToggle(
            "Timing是否用EventCenter(下一场战斗生效)，当前战斗为 " + Config.isTimingInEventCenter,
            static isOn => Config.isTimingInEventCenterNextBattle = isOn,
            Config.isTimingInEventCenterNextBattle);
        AddToggle("卡牌模拟是否用延迟队列", static isOn => Config.isSimulatorFuncInQueue = isOn, Config.isSimulatorFuncInQueue);
        AddToggle("模拟打卡是否拷贝通知视图的数据", static isOn => Config.isCopyDataInSimulatorNotifyView = isOn, Config.isCopyDataInSimulatorNotifyView);
        AddToggle("实际打卡时是否拷贝通知视图的数据", static isOn => Config.isCopyDataInRealNotifyView = isOn, Config.isCopyDataInRealNotifyView);
        AddToggle("实际打卡时是否抛出拷贝的通知视图数据", static isOn => Config.isRaiseDataInRealNotifyView = isOn, Config.isRaiseDataInRealNotifyView);
        AddToggle("实际打卡速度Max时，更新视图是否用队列", static isOn => Config.isNotifyViewInQueue = isOn, Config.isNotifyViewInQueue);
        AddToggle("是否用新版BuffAddedId条件", static isOn => Config.isConditionBuffAddedIdUseNew = isOn, Config.isConditionBuffAddedIdUseNew);
        // This row and the next write to the input and UI layers, not to BattleConfig.
        AddToggle("是否Touch模拟Mouse", static isOn => Input.Current.IsTouchMouse = isOn, Input.Current.IsTouchMouse);
        AddToggle("是否用新点击UI检测", static isOn => UIExtern.isUseNewDetech = isOn, UIExtern.isUseNewDetech);
        AddToggle("是否启用模拟Dict找不到", static isOn => Config.isUseCantFindIntention = isOn, Config.isUseCantFindIntention);
        AddToggle("BuffText是否用.Text=", static isOn => Config.isTextMeshUseEqual = isOn, Config.isTextMeshUseEqual);
    }

    private void AddDesignSwitches()
    {
        AddHeading("---------- 策划可配置数据 ----------");
        AddToggle("是否模拟玩家卡牌", static isOn => Config.isSimulatorPlayerCard = isOn, Config.isSimulatorPlayerCard);
        AddToggle("模拟后是否更新玩家手牌变色", static isOn => Config.isSimulatorShowPlayerFade = isOn, Config.isSimulatorShowPlayerFade);
        AddToggle("模拟后是否更新“结束回合”按钮颜色", static isOn => Config.isSimulatorShowEndTurnFade = isOn, Config.isSimulatorShowEndTurnFade);
        AddToggle("是否启用新版动画系统", static isOn => Config.isUsingNewBattleAnimSys = isOn, Config.isUsingNewBattleAnimSys);
        // The leading spaces only indent the label. The row stays visible and usable whatever the
        // switch above it says.
        AddToggle("    新版动画系统是否启用连击", static isOn => Config.isNewBattleAnimSysUseCombo = isOn, Config.isNewBattleAnimSysUseCombo);
        AddToggle("    新动画系统是否用新Timer计时", static isOn => Config.isUsingNewEffectTimer = isOn, Config.isUsingNewEffectTimer);
        AddToggle("加buff动画是否用队列", static isOn => Config.isAddBuffAnimInQueue = isOn, Config.isAddBuffAnimInQueue);
        // The last three arguments are the starting value, the minimum and the maximum, here the
        // current height within 0.5 to 8.
        AddSlider("操作：手牌打牌高度", static value => Config.heightPlayCard = value, Config.heightPlayCard, 0.5f, 8);
        AddSlider("操作：浮动文字距离相机深度距离", static value => Config.floatingTextDisToCamera = value, Config.floatingTextDisToCamera, 10, 40);
        AddSlider("操作：浮动文字距离角色高度距离", static value => Config.floatingTextHeightToRole = value, Config.floatingTextHeightToRole, 0, 10);
        AddSlider("操作：浮动文字标准大小", static value => Config.floatingTextSize = value, Config.floatingTextSize, 2, 10);
    }

    /// <summary>
    /// One delegate serves for reading and writing: flag() is read once for the starting state, and
    /// on each change its returned reference is assigned to.
    /// </summary>
    private void AddFlag(string info, Flag flag) => AddToggle(info, isOn => flag() = isOn, flag());

    /// <summary>
    /// Returns a reference to the flag itself, so a lambda of this type must name a variable such
    /// as a static field; an ordinary property cannot be returned by ref.
    /// </summary>
    private delegate ref bool Flag();
}
