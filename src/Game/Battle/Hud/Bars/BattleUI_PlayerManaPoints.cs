namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's mana, the temporary included: a drop of blue ink.</summary>
public sealed class BattleUI_PlayerManaPoints : BattleHudPart
{
    private int m_LastTimeMP = int.MaxValue;

    public Label text { get; set; } = null!;

    /// <summary>Drops that are gained fly from here to the icon.</summary>
    public SceneObject playerIconEffectStart { get; set; } = null!;

    public SceneObject playerManaIcon { get; set; } = null!;

    public override void Refresh(BattleDataCenter battle)
    {
        int mana = int.Max(0, battle.BattleDataPlayer.MpAll);
        text.Tell($"{mana}");
        if (Util_UIAnimation.Greater(mana, m_LastTimeMP))
        {
            Util_UIAnimation.TweeningAnim(
                playerIconEffectStart, playerManaIcon, Util_UIAnimation.Diff(mana, m_LastTimeMP), effectItemMaxCount: 2);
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
