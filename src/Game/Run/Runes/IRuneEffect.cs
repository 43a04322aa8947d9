namespace Dusmere.RuneEffect;

using System;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>One kind of entry in a rune's effect cell. The entry's text is given whole, with its key.</summary>
public interface IRuneEffect
{
    /// <summary>Once, when the rune is gained; reports its end exactly once.</summary>
    void DoEffect(string strEffect, Rune rune, Action afterTrigger);

    /// <summary>The key of the tip that tells why the entry would do nothing for the hero now; none when it does something.</summary>
    string? WhyUseless(string strEffect) => null;

    /// <summary>At the start of every battle, on the battle's copy of the hero.</summary>
    void DoCombatEffect(string strEffect, HeroData hero)
    {
    }
}
