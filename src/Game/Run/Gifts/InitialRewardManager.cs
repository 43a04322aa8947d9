namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.InitialRewardEffect;

/// <summary>Carries out the gift that a hero has bought for the start of a run.</summary>
public sealed partial class InitialRewardManager : Singleton<InitialRewardManager>
{
    private readonly Dictionary<string, IInitialRewardEffect> allEffects = [];

    public InitialRewardManager() => RuleTable.Fill(allEffects);

    public void TriggerEffect(int id, Action? afterTrigger)
    {
        var reward = ConfigureManager.Instance.GetInitialReward(id);
        var entries = EffectEntries.Read(reward?.effect, allEffects, "Can not found the InitialReward Effect :[{0}]");
        Flow.ForEach(entries, (entry, next) => entry.Effect.DoEffect(entry.Text, reward!, next), afterTrigger);
    }
}
