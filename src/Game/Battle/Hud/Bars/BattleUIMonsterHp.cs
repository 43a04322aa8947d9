namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The monster's life, which also shows what the card in the player's hand would leave of it.</summary>
public sealed class BattleUIMonsterHp : BattleUIHp
{
    /// <summary>The plate above the bar that tells what would be left.</summary>
    public SceneObject Forecast { get; set; } = null!;

    public Label TextForecast { get; set; } = null!;

    /// <summary>Takes the place of the forecast's heart when nothing would be left.</summary>
    public SceneObject Skull { get; set; } = null!;

    public override bool isPlayer => false;

    protected override string UIName => "怪物血条";

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleEventTipCardSimulatorResult>(OnTipCardSimulatorResult);
        this.Listen<BattleEventDragCardTip>(e =>
        {
            if (!e.mouseDown)
            {
                RefreshUIBySimulatorResult(null);
            }
        });
    }

    protected override void OnPreview(int hp, int left)
    {
        Forecast.Reveal(left < hp);
        Skull.SetActive(left == 0);
        TextForecast.Text = $"{hp} → <color=#B24A3F>{left}</color>";
    }

    private void OnTipCardSimulatorResult(BattleEventTipCardSimulatorResult tip) =>
        RefreshUIBySimulatorResult(tip.simulateResult is { IsInit: true, isPlayerCard: true } result ? result : null);
}
