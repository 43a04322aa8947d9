namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's action points: a lantern that burns down as they are spent.</summary>
public sealed class BattleUI_PlayerActionsNew : BattleHudPart
{
    private int lastAction;
    private Tween? dimming;

    public Label NumText { get; set; } = null!;

    public Image ImgIconFull { get; set; } = null!;

    public SceneObject EffectsFull { get; set; } = null!;

    public ParticleSystem EffectsXingDongLi { get; set; } = null!;

    /// <summary>It comes in dark, and is lit by the first turn.</summary>
    public override void Refresh(BattleDataCenter battle) =>
        Show(battle.BattleInfo.state == BattleState.Start ? 0 : battle.BattleDataPlayer.Action, battle.BattleDataPlayer.heroData.action);

    protected override void OnCreated()
    {
        Follow<StrikeCommandAddMaxAction>();
        this.Listen<StrikeCommandActionChange>(OnStrikeCommandActionChange);
    }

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

    private void Show(int current, int total)
    {
        NumText.Tell($"{current}/{total}");
        EffectsFull.SetActive(current == total);
        dimming?.Stop();
        dimming = ImgIconFull.FadeTo(current <= 0 ? 0 : current < total ? 0.8f : 1, 0.3f);
        if (current > lastAction)
        {
            AudioManager.Shot("xingdongli");
            EffectsXingDongLi.Play();
        }

        lastAction = current;
    }
}
