/*
 * Changes the hero's deck when a rune is gained: adds, copies, removes, upgrades or replaces cards
 * through CardManager. GainEffect.DoEffect splits the entry at the semicolons, drops the key and
 * calls Gain only when Fits accepts the pieces, so the parameters are read here by position. A
 * DeckEffect has to pass done on or call it itself, or the rune's flow stops there; an
 * InstantEffect just returns, and done follows.
 */
namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>An effect on the deck that waits for the player.</summary>
internal abstract class DeckEffect(int parameters) : GainEffect(parameters)
{
    protected override string Complaint(string entry, int rune) => "rune's effect is wrong,Id: " + rune;
}

/// <summary>card;count</summary>
[RuneEffectAttr("CreatCard", "NewCard;int")]
internal sealed class CreatCard() : DeckEffect(2)
{
    /// <summary>
    /// The copies are added before the notice is asked, and done is left to the notice.
    /// CreatCard;120;2 adds card 120 twice; a count of zero or less adds none, but the notice is
    /// still asked.
    /// </summary>
    protected override void Gain(List<string> given, Action done)
    {
        int card = given[0].ToInt();
        Cards.AddCard([.. Enumerable.Repeat(card, int.Max(0, given[1].ToInt()))], isNeedPop: false, null);
        new CardGainNotice(card).Ask(done);
    }
}

/// <summary>picks;copies of each</summary>
[RuneEffectAttr("copyCard", "int;int")]
internal sealed class RuneEffectcopyCard() : DeckEffect(2)
{
    protected override void Gain(List<string> given, Action done) => Cards.CopyCard(given[0].ToInt(), done, given[1].ToInt());
}

[RuneEffectAttr("deleteCard", "int")]
internal sealed class RuneEffectdeleteCard() : DeckEffect(1)
{
    protected override void Gain(List<string> given, Action done) => Cards.LossCardByNum(given[0].ToInt(), _ => done());
}

[RuneEffectAttr("upgradeCard", "int")]
internal sealed class RuneEffectupgradeCard() : DeckEffect(1)
{
    protected override void Gain(List<string> given, Action done) => Cards.UpGradeCard(given[0].ToInt(), done);
}

/// <summary>Every copy of one card.</summary>
[RuneEffectAttr("upgradeCardById", "NewCard")]
internal sealed class UpgradeCardById() : DeckEffect(1)
{
    protected override void Gain(List<string> given, Action done)
    {
        int id = given[0].ToInt();
        // FindAll builds a separate list with one entry for each copy, so a card held three times
        // is passed three times.
        Cards.UpgradeCard(Run.Hero.cards.FindAll(card => card == id), isUseCoin: false);
        done();
    }
}

[RuneEffectAttr("upgradeCardRandom", "int")]
internal sealed class RuneEffectupgradeCardRandom() : InstantEffect(1)
{
    protected override void Gain(List<string> given)
    {
        for (int left = given[0].ToInt(); left > 0; left--)
        {
            Cards.RandomUpgradeCardLevel();
        }
    }
}

[RuneEffectAttr("UpgradeAllCard", "")]
internal sealed class RuneEffectUpgradeAllCard() : InstantEffect(0)
{
    protected override void Gain(List<string> given) => Cards.UpgradeAllCards();
}

/// <summary>from-to;at most so many copies</summary>
[RuneEffectAttr("ReplaceCardById", "NewCard-NewCard;int")]
internal sealed class ReplaceCardById() : InstantEffect(2)
{
    /// <summary>
    /// The base count is tested first, so both pieces exist when the pair is read. 12-15;2 fits;
    /// 12;2 is logged and changes nothing.
    /// </summary>
    protected override bool Fits(List<string> given) => base.Fits(given) && given[0].ToIntList('-').Count == 2;

    protected override void Gain(List<string> given)
    {
        var pair = given[0].ToIntList('-');
        Cards.ReplaceCardToOrderId(pair[0], pair[1], given[1].ToInt());
    }
}
