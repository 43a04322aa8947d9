namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;

// Experience; each of these ends when the level-ups that it brings are done.

[RuneEffectAttr("addExp", "int")]
internal sealed class AddExp() : GainEffect(1, isStrict: true)
{
    protected override void Gain(List<string> given, Action done) => Run.AddExp(given[0].ToInt(), isCheckLvlUp: true, done);
}

/// <summary>Exactly so many levels; the experience held is used up.</summary>
[RuneEffectAttr("lvUp", "int")]
internal sealed class RuneEffectlvUp() : GainEffect(1)
{
    protected override void Gain(List<string> given, Action done) =>
        Run.AddExp(Run.GetExpForLevels(given[0].ToInt()), isCheckLvlUp: true, done);

    protected override string Complaint(string entry, int rune) =>
        $"Rune's effect is wrong,need 2 but now is{entry.ToParaList(';').Count}Rune's ID:{rune}";
}

[RuneEffectAttr("AddExpByCardNum", "number")]
internal sealed class AddExpByCardNum() : GainEffect(1)
{
    protected override void Gain(List<string> given, Action done) =>
        Run.AddExp((int)(given[0].ToFloat() * Cards.GetCardCount()), isCheckLvlUp: true, done);
}

/// <summary>mode;factor: for each card of the deck so much experience (1) or so many action points (2).</summary>
[RuneEffectAttr("AddAttributeByPlayerCardsCount", "int;number")]
internal sealed class AddAttributeByPlayerCardsCount() : GainEffect(2)
{
    protected override void Gain(List<string> given, Action done)
    {
        int amount = (int)(given[1].ToFloat() * Cards.GetCardCount());
        switch (given[0].ToInt())
        {
            case 1:
                Run.AddExp(amount, isCheckLvlUp: true, done);
                return;
            case 2:
                Run.AddAction(amount);
                break;
        }

        done();
    }
}
