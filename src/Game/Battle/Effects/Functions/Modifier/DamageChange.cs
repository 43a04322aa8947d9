namespace Dusmere.Game;

/// <summary>Changes every hit that is queued in this round, whoever deals it.</summary>
internal static class DamageChange
{
    public static void Add(StrikesFlowManager flow, int change)
    {
        foreach (var hit in flow.GetAllDamageCommonds())
        {
            hit.setDamageValue(hit.getDamageValue() + change);
        }
    }

    /// <summary>A reduction never takes the last point of a hit of 1.</summary>
    public static void Scale(StrikesFlowManager flow, float percent)
    {
        foreach (var hit in flow.GetAllDamageCommonds())
        {
            int damage = hit.getDamageValue();
            if (percent >= 0 || damage != 1)
            {
                hit.setDamageValue((int)((1 + percent) * damage));
            }
        }
    }
}
