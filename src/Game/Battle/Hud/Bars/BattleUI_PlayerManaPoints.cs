namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's mana, the temporary included: a drop of blue ink.</summary>
public sealed class BattleUI_PlayerManaPoints : BattleHudPart
{
    private int m_LastTimeMP = int.MaxValue;

    public Label text { get; set; } = null!;

    public ParticleSystem GainEffect { get; set; } = null!;

    public override void Refresh(BattleDataCenter battle)
    {
        int mana = int.Max(0, battle.BattleDataPlayer.MpAll);
        text.Tell($"{mana}");
        if (mana > m_LastTimeMP)
        {
            GainEffect.Play();
        }

        m_LastTimeMP = mana;
    }

    protected override void OnCreated()
    {
        Follow<StrikeCommandManaCost>();
        Follow<StrikeCommandManaPointsChange>();
        Follow<StrikeCommandManaPointTemporaryChange>();
    }
}
