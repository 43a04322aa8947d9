namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>
/// Tries a skill or potion out before it is paid for, as a preview does with a card: what would change nothing isn't to be used up.
/// </summary>
internal sealed class SkillTrial : IBattlePlayer
{
    private SkillTrial()
    {
    }

    public static bool ChangesAnything(BattleDataCenter battle, BattleData_Skill skill)
    {
        using var rehearsal = new Rehearsal(battle, new SkillTrial(), seed: 1);
        var before = Look(rehearsal);
        battle.Logic.Rehearse(skill);
        return !Look(rehearsal).SequenceEqual(before);
    }

    public BattleMove? NextMove(BattleDataCenter battle) => null;

    public IReadOnlyCollection<BattleData_Card> ChooseCards(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count) => [.. offered.Take(count)];

    private static List<object> Look(Rehearsal rehearsal) => [.. Look(rehearsal.Hero), .. Look(rehearsal.Monster)];

    // A card that only goes from the deck to the grave has missed a full hand.
    private static IEnumerable<object> Look(BattleData_Role role)
    {
        var kept = new BattleData_Role.Backup();
        role.Save(kept);
        var hero = kept.Hero;
        yield return kept.State;
        yield return (hero.hp, hero.maxhp, hero.coin, hero.psionicNum, hero.dizziness, hero.action, hero.mp);
        yield return (hero.CurrentCritalRate, hero.CurrentIndependentCritalRate, hero.criticalDamage);
        foreach (var buff in role.buffs.OrderBy(static buff => buff.buffID))
        {
            yield return (buff.buffID, buff.layer);
        }

        foreach (var card in role.cardHands)
        {
            yield return (card.id, card.TempActionCost, card.temp_ManaCost, card.FrozenCount);
        }

        foreach (ulong card in role.cardDecks.Concat(role.cardGraves).Select(static card => card.id).Order())
        {
            yield return card;
        }
    }
}
