namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>Takes so many per cent of the gold, rounded up.</summary>
[RandomEventEffectAttr("LOSSGOLDPERCENT", "int")]
public sealed class LossGoldPercent : RandomEventEffectInt
{
    protected override void Apply()
    {
        if (Delegates.GetGoldCount() is var gold and > 0)
        {
            int loss = (int)MathF.Ceiling(gold * Value / 100f);
            Delegates.LossGold(loss);
            Toast("LossGold", loss);
        }
    }
}
