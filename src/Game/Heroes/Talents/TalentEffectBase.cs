namespace Dusmere.TalentEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Splits an entry, complains of a faulty one, and reports the end.</summary>
public abstract class TalentEffectBase : ITalentEffect
{
    public void DoEffect(string strEffect, JobData job, TalentConfig config, Action? afterTrigger)
    {
        bool isWellFormed = TryWrite(strEffect.ToParaList(';')[1..], job, config);
        afterTrigger?.Invoke();
        if (!isWellFormed)
        {
            Complain(config);
        }
    }

    /// <summary>False, with nothing written, when the values after the key aren't those that the effect takes.</summary>
    protected abstract bool TryWrite(List<string> values, JobData job, TalentConfig config);

    protected void Complain(TalentConfig config) => Debug.LogError($"{GetType().Name}'s effect is error, Id is {config.ID}");
}
