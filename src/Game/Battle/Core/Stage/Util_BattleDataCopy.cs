namespace Dusmere.Game;

using System.Collections.Generic;
using System.Runtime.InteropServices;
using Dusmere.QellData;

/// <summary>Copies for those who need the battle as it was: the battle's own heroes, and pictures for the view.</summary>
public static class Util_BattleDataCopy
{
    /// <summary>A picture of the battle: new roles that act on nothing, the same cards and battle information.</summary>
    public static BattleDataCenter CopyData(BattleDataCenter source) => source.CopyForView();

    /// <summary>The values that a battle plays with. The hero's skills are its combat skills from the start.</summary>
    public static HeroData CopyData(HeroData source)
    {
        var copy = new HeroData
        {
            StartHandNumber = source.StartHandNumber,
            level = source.level,
            exp = source.exp,
            job = source.job,
            equipslot = source.equipslot,
            deleteCardNum = source.deleteCardNum,
            updateCardNum = source.updateCardNum,
            medcamentBuyNum = source.medcamentBuyNum,
            useHealthPoolNum = source.useHealthPoolNum,
            AtrributeManaNum = source.AtrributeManaNum,
            AtrributeExpNum = source.AtrributeExpNum,
            firstIn = source.firstIn,
            prayCardID = source.prayCardID,
            MaxCritalRatio = source.MaxCritalRatio,
            MinCritalRatio = source.MinCritalRatio,
            resurgenceNum = source.resurgenceNum,
        };
        CopyNumbers(source, copy);
        copy.cards.AddRange(source.cards);
        copy.equipcards.AddRange(source.equipcards);
        copy.skills.AddRange(source.skills);
        copy.combatkills.AddRange(source.skills);
        return copy;
    }

    /// <summary>Makes a list the same as this one. Every preview does that with all lists of a battle.</summary>
    internal static void CopyInto<T>(this List<T> from, List<T> to)
    {
        CollectionsMarshal.SetCount(to, from.Count);
        CollectionsMarshal.AsSpan(from).CopyTo(CollectionsMarshal.AsSpan(to));
    }

    /// <summary>All that a battle changes of a hero record.</summary>
    internal static void CopyNumbers(HeroData from, HeroData to)
    {
        to.hp = from.hp;
        to.maxhp = from.maxhp;
        to.cardNum = from.cardNum;
        to.maxHandCard = from.maxHandCard;
        to.action = from.action;
        to.mp = from.mp;
        to.coin = from.coin;
        to.dizziness = from.dizziness;
        to.maxDizziness = from.maxDizziness;
        to.psionicNum = from.psionicNum;
        to.criticalDamage = from.criticalDamage;
        to.StandardCritalRate = from.StandardCritalRate;
        to.CurrentCritalRate = from.CurrentCritalRate;
        to.StandardIndependentCritalRate = from.StandardIndependentCritalRate;
        to.CurrentIndependentCritalRate = from.CurrentIndependentCritalRate;
        to.IndependentCriticalDamage = from.IndependentCriticalDamage;
        to.fleeRate = from.fleeRate;
    }
}
