namespace Dusmere.Game;

/// <summary>Follows the hero's action points; how they look is left to each display.</summary>
public abstract class BattleUI_BaseActionPoints : BattleHudPart
{
    /// <summary>There are none until the first turn brings them.</summary>
    public override void Refresh(BattleDataCenter battle) =>
        Show(battle.BattleInfo.state == BattleState.Start ? 0 : battle.BattleDataPlayer.Action, battle.BattleDataPlayer.heroData.action);

    protected override void OnCreated()
    {
        Follow<StrikeCommandAddMaxAction>();
        this.Listen<StrikeCommandActionChange>(OnStrikeCommandActionChange);
    }

    protected abstract void Show(int current, int total);

    private void OnStrikeCommandActionChange(StrikeCommandActionChange command)
    {
        if (command is { IsTargetPlayer: true, isDirectlyRise: true })
        {
            Show(command.m_UIDisplayValue, command.CaptureDataCenter.BattleDataPlayer.heroData.action);
        }
        else if (command.IsTargetPlayer)
        {
            Refresh(command.CaptureDataCenter);
        }
    }
}
