/*
 * Redraws the marks through TokenBoard and then the psionic number, when a fresh-bar event arrives
 * or a psionic command is followed.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The necromancer's offcut: four holes that his marks fill, and his psionic points.</summary>
public sealed class BattleUI_NecromancerBar : TokenBoard
{
    public Label TextPsionic { get; set; } = null!;

    public override Job_Type Job => Job_Type.Necromancer;

    protected override string SoundOfGain => "Mark";

    public override void Refresh(BattleDataCenter battle)
    {
        base.Refresh(battle);
        TextPsionic.Tell($"{battle.BattleDataPlayer.heroData.psionicNum}");
    }

    protected override void OnCreated()
    {
        // Draws from the battle that the event carries.
        this.Listen<BattleUI_FreshNecromancerBar>(fresh => Refresh(fresh.Battle));
        Follow<StrikeCommandAddPsionic>();
    }
}
