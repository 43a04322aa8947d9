/*
 * Builds the developers' central sheet: buttons that open other panels or act on the running
 * battle. OnCreated looks once at whether a map and a battle exist, and that decides which buttons
 * can be used while this sheet is open. AddPanel and AddTool turn each entry into a springing row,
 * while Fight and AutoPlay read their input from the text fields.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The way to every tool from anywhere in the game. A tool that has nothing to act on here is pale.</summary>
[TemplatePath("Debug/DeveloperBench")]
public sealed partial class DeveloperBench : SwitchWindow
{
    private const float PaleAlpha = 0.35f;

    public SceneObject BattleColumn { get; set; } = null!;

    public TextInput MonsterId { get; set; } = null!;

    public TextInput CardIds { get; set; } = null!;

    public TestBattleClearBuff ClearBuff { get; set; } = null!;

    public TestBattleTimingStartBattle StartTiming { get; set; } = null!;

    private static TestConfigManager Tests => TestConfigManager.Instance;

    public void Fight()
    {
        // Text that is no number and an id missing from the monster table end in the same tip;
        // neither reaches monsterId.
        if (int.TryParse(MonsterId.Text, out int id) && ConfigureManager.Instance.GetAllMonster().ContainsKey(id))
        {
            Tests.monsterId = id;
            Tests.FightTestMonster(null);
        }
        else
        {
            Windows.ShowTipStr("没有这只怪物");
        }
    }

    public void AutoPlay()
    {
        if (GamePlayerManager.Instance is null)
        {
            Windows.ShowTipStr("不在战斗中");
            return;
        }

        // GetOrAdd keeps a repeated use from adding a second TestBattleData. The cards are handed
        // over before playing starts, since the list comes from the text field.
        GamePlayerManager.Instance.Object.GetOrAdd<TestBattleData>();
        Tests.Rewind(CardIds.Text.ToIntList(','));
        Close();
        Tests.AutoPlayCards();
    }

    protected override void OnCreated()
    {
        bool isOnMap = MapGenerator.Instance is not null;
        bool isInBattle = GamePlayerManager.Instance is not null && BattleDataCenter.Instance.IsSetUp;
        AddHeading("账号与旅途");
        AddPanel<UICheat>("作弊面板");
        AddPanel<ArchiveTools>("成就工具");
        AddPanel<UICheatInside>("本层作弊", isOnMap);
        AddPanel<RandomEventDebugUI>("随机事件", isOnMap);
        AddOlderPanels();

        // Rows go wherever group points, so everything added from here on lands in the battle
        // column. Rows meant for the first column, those of AddOlderPanels included, must come
        // before this.
        group = BattleColumn;
        AddHeading("战斗");
        AddPanel<UIScriptableTest>("战斗开关");
        AddPanel<TestTool>("战斗检视", isInBattle);
        AddTool("清空Buff图标", () => ClearBuff.Enabled = true, isInBattle);
        AddTool("再触发战斗开始", () => StartTiming.Enabled = true, isInBattle);
        AddTool("看广告回到战前", TestPlayAd.Ask, isInBattle && BattleDataCenter.Instance.Fight.Grid is not null);

        // An id of 0 means none has been chosen yet, and the field then offers TestMonster.
        MonsterId.Text = $"{(Tests.monsterId == 0 ? TestConfigManager.TestMonster : Tests.monsterId)}";
        CardIds.Text = string.Join(',', Tests.cardToPlayArray);
    }

    partial void AddOlderPanels();

    private void AddPanel<T>(string info, bool isUsable = true)
        where T : Window => AddTool(info, static () => Windows.showPopupWindow<T>(), isUsable);

    private void AddTool(string info, Action use, bool isUsable)
    {
        var row = AddButton(info, () =>
        {
            use();
            Close();
        });
        row.Interactable = isUsable;
        row.Caption.Alpha = isUsable ? 1 : PaleAlpha;
    }
}
