namespace Dusmere.Game;

using System;

/// <summary>
/// Builds everything that one battle needs, in the order in which its parts shall hear the same event, and takes it down
/// again.
/// </summary>
public sealed class BattleInitializeManager(BattleDataCenter dataCenter)
{
    private bool isInit;

    public BattleState battleState => dataCenter.IsSetUp ? dataCenter.BattleInfo.state : BattleState.BattleEnd;

    public bool IsDeathCantPlay() => dataCenter.IsRoleDead;

    /// <summary>Sets the battle up; it starts with <see cref="BattleEventBattleInited"/>.</summary>
    /// <param name="initView">Lets the view join in where its turn is: after the rules, before the controllers.</param>
    public void init(Action? initView = null)
    {
        if (isInit)
        {
            return;
        }

        isInit = true;
        dataCenter.InitBattle();
        dataCenter.Logic.init();
        initView?.Invoke();
        dataCenter.Controllers.Init();
        dataCenter.battleStepManager = new BattleStepManager(dataCenter);
        dataCenter.battleStepManager.init();
        dataCenter.BattleRecordManager.Init();
        dataCenter.Events.Raise(new BattleEventLoadBattleSkill());
    }

    public void Destroy()
    {
        dataCenter.Logic.Destroy();
        dataCenter.battleStepManager?.Destroy();
        dataCenter.Controllers.Destroy();
        dataCenter.OutBattle();
    }
}
