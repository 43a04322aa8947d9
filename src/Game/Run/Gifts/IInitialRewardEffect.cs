namespace Dusmere.InitialRewardEffect;

using System;
using Dusmere.ProtoConfig;

/// <summary>One kind of entry in a gift's effect cell. The entry's text is given whole, with its key.</summary>
public interface IInitialRewardEffect
{
    /// <summary>Reports its end exactly once.</summary>
    void DoEffect(string strEffect, InitialReward item, Action afterTrigger);
}
