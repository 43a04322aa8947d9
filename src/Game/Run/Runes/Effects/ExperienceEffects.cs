namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Experience, of no use at the highest level. It ends when the level-ups that it brings are done.</summary>
internal abstract class ExperienceEffect(bool isStrict = false) : GainEffect(1, isStrict)
{
    public sealed override string? WhyUseless(string strEffect) => DropStaffExtern.WhyUseless(StaffType.exp);

    protected sealed override void Gain(List<string> given, Action done) => Run.AddExp(Experience(given[0]), isCheckLvlUp: true, done);

    protected abstract int Experience(string given);
}

[RuneEffectAttr("addExp", "int")]
internal sealed class AddExp() : ExperienceEffect(isStrict: true)
{
    protected override int Experience(string given) => given.ToInt();
}

/// <summary>Exactly so many levels; the experience held is used up.</summary>
[RuneEffectAttr("lvUp", "int")]
internal sealed class RuneEffectlvUp : ExperienceEffect
{
    protected override int Experience(string given) => Run.GetExpForLevels(given.ToInt());

    protected override string Complaint(string entry, int rune) =>
        $"Rune's effect is wrong,need 2 but now is{entry.ToParaList(';').Count}Rune's ID:{rune}";
}

[RuneEffectAttr("AddExpByCardNum", "number")]
internal sealed class AddExpByCardNum : ExperienceEffect
{
    protected override int Experience(string given) => (int)(given.ToFloat() * Cards.GetCardCount());
}

/// <summary>mode;factor: for each card of the deck so much experience (1) or so many action points (2).</summary>
[RuneEffectAttr("AddAttributeByPlayerCardsCount", "int;number")]
internal sealed class AddAttributeByPlayerCardsCount() : GainEffect(2)
{
    public override string? WhyUseless(string strEffect) =>
        strEffect.Split(';') is [_, "1", ..] ? DropStaffExtern.WhyUseless(StaffType.exp) : null;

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
