/*
 * Splits the text of a gift entry, checks its parameters and hands them to the subclass's Give,
 * which then has the duty to report the end.
 */
namespace Dusmere.InitialRewardEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>An effect with so many parameters. With another count it changes nothing.</summary>
internal abstract class GiftEffect(int parameters) : IInitialRewardEffect
{
    protected static PlayerData Run => PlayerData.Instance;

    protected static CardManager Cards => CardManager.Instance;

    /// <summary>What the log calls it.</summary>
    protected virtual string Name => GetType().Name;

    public void DoEffect(string strEffect, InitialReward item, Action afterTrigger)
    {
        // The key comes first and is cut off: "AddCombatBuff;3;12;2;0" leaves four parameters.
        var given = strEffect.ToParaList(';')[1..];
        if (Fits(given))
        {
            Give(given, afterTrigger);
        }
        else
        {
            Debug.LogError($"{Name}'s effect is error,Id is {item.ID}");
            // A bad entry must report its end too, or the entries after it would never run.
            afterTrigger();
        }
    }

    protected virtual bool Fits(List<string> given) => given.Count == parameters;

    protected abstract void Give(List<string> given, Action done);
}
