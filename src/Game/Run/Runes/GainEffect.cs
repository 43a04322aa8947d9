namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>An effect with so many parameters that may ask the player something. With another count it changes nothing.</summary>
/// <param name="parameters">How many it takes.</param>
/// <param name="isStrict">Whether an empty piece counts as one, so that a trailing separator makes the entry wrong.</param>
internal abstract class GainEffect(int parameters, bool isStrict = false) : IRuneEffect
{
    protected static PlayerData Run => PlayerData.Instance;

    protected static CardManager Cards => CardManager.Instance;

    public virtual string? WhyUseless(string strEffect) => null;

    public void DoEffect(string strEffect, Rune rune, Action afterTrigger)
    {
        var given = (isStrict ? new List<string>(strEffect.Split(';')) : strEffect.ToParaList(';'))[1..];
        if (Fits(given))
        {
            Gain(given, afterTrigger);
        }
        else
        {
            Debug.LogError(Complaint(strEffect, rune.ID));
            afterTrigger();
        }
    }

    /// <summary>Lets the map show what the rune has changed.</summary>
    protected static void Show(int amount, string labelKey) =>
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnRuneAttChanged, amount, labelKey);

    /// <summary>How the log tells a wrong entry.</summary>
    protected virtual string Complaint(string entry, int rune) => "rune's effect is error,rune Id is " + rune;

    protected virtual bool Fits(List<string> given) => given.Count == parameters;

    protected abstract void Gain(List<string> given, Action done);
}
