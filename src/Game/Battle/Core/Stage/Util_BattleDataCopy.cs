namespace Dusmere.Game;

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
            hp = source.hp,
            maxhp = source.maxhp,
            cardNum = source.cardNum,
            maxHandCard = source.maxHandCard,
            StartHandNumber = source.StartHandNumber,
            criticalDamage = source.criticalDamage,
            action = source.action,
            mp = source.mp,
            level = source.level,
            coin = source.coin,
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
            dizziness = source.dizziness,
            maxDizziness = source.maxDizziness,
            MaxCritalRatio = source.MaxCritalRatio,
            MinCritalRatio = source.MinCritalRatio,
            StandardCritalRate = source.StandardCritalRate,
            CurrentCritalRate = source.CurrentCritalRate,
            StandardIndependentCritalRate = source.StandardIndependentCritalRate,
            CurrentIndependentCritalRate = source.CurrentIndependentCritalRate,
            IndependentCriticalDamage = source.IndependentCriticalDamage,
            resurgenceNum = source.resurgenceNum,
            fleeRate = source.fleeRate,
            psionicNum = source.psionicNum,
        };
        copy.cards.AddRange(source.cards);
        copy.equipcards.AddRange(source.equipcards);
        copy.skills.AddRange(source.skills);
        copy.combatkills.AddRange(source.skills);
        return copy;
    }
}
