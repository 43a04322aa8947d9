namespace Dusmere.Game;

/// <summary>
/// The buffs by which talents act. They last the whole battle, so they are listed with the runes and not in the buff row.
/// </summary>
public static class BattleTalentBuff
{
    public static bool IsTalentBuff(int id) => id
        is (>= 7711 and <= 7714) or 8810 or 8820 or 8830 or 8840 or 30010 or 30020 or 30030 or 30040
        or 444001 or 444011 or 444021 or 444031 or (>= 223151 and <= 223154) or (>= 23443 and <= 23446);
}
