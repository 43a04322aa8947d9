namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Says how well a fight stands for the hero, as one number whose unit is a point of damage. One judge serves one fight.</summary>
internal sealed class Judge
{
    private const float Won = 1000;
    private const float CardInHand = 1.5f;
    private const float StunMeterPoint = 0.15f;
    private const float GoldPiece = 0.4f;
    private const float ExperiencePoint = 1.5f;
    private const float PsionicPoint = 6;
    private const float MostTurns = 6;
    private const float RestOfThisTurn = 0.5f;
    private const float ActionShare = 0.8f;
    private const float LaterAction = 0.4f;

    // Hands are often empty before all points are spent, so more of them bring less than the first.
    private const float ActionGained = 0.5f;
    private const float ManaInActions = 0.4f;
    private const float Impatience = 0.2f;
    private const int PatientRounds = 3;
    private const int StuckRounds = 6;

    // Of a usual turn's damage: a monster that only bleeds stands still.
    private const float Trickle = 0.1f;

    // Nobody waits longer, even where the monster mends what it loses.
    private const int LongestFight = 100;
    private const float Caution = 0.8f;
    private const float LeastLifeWorth = 0.5f;
    private const float MostLifeWorth = 3;

    // Cards that are chosen do this much more than cards played as they come.
    private const float GainByChoosing = 1.3f;

    private readonly BuffWorths buffs;
    private readonly Dictionary<(bool IsHeros, int Buff), int> idleLayers = [];
    private readonly float damagePerTurn;
    private readonly float lossPerTurn;
    private float turnsLeft;
    private int roundsOverdue;
    private (int MonsterLife, int Round) lastProgress;
    private float deadlock = 1;

    public Judge(Rehearsal rehearsal, BuffWorths buffs, int seed)
    {
        this.buffs = buffs;
        buffs.StartFight();
        var course = Course.Play(rehearsal, seed, samples: 2, turns: 5);
        damagePerTurn = float.Max(6, GainByChoosing * course.Dealt.Average());

        // What a quicker end spares is the last turn, and many monsters grow.
        lossPerTurn = float.Max(3, float.Max(course.Lost.Average(), course.Lost[^2..].Average()));
        ActionWorth = float.Max(4, ActionShare * damagePerTurn / int.Max(1, rehearsal.Hero.heroData.action));
    }

    /// <summary>What an action point usually brings.</summary>
    public float ActionWorth { get; }

    /// <summary>What a card's change of the action points is worth, in usual ones.</summary>
    public static float Actions(int change) => change > 0 ? ActionGained * change : change;

    /// <summary>
    /// Damage counts because it shortens the fight: the harder the monster hits and the longer it lasts, the less life counts beside it.
    /// </summary>
    public float LifeWorth =>
        float.Clamp(Caution * damagePerTurn / lossPerTurn, LeastLifeWorth, MostLifeWorth) / (1 + (Impatience * roundsOverdue)) / deadlock;

    /// <summary>
    /// The monster's life has stood still, or the fight has gone on, for so long that any card is better than more waiting.
    /// </summary>
    public bool IsStuck => deadlock >= StuckRounds * StuckRounds || roundsOverdue >= LongestFight;

    private float ManaWorth => ManaInActions * ActionWorth * float.Min(1, turnsLeft / 2);

    /// <summary>The action points that the hero's hand costs less than is printed on it.</summary>
    public static int DiscountOf(BattleData_Role hero) => hero.cardHands.Sum(Discount);

    /// <summary>Takes the present as what the next scores are compared with.</summary>
    public void StartFrom(Rehearsal rehearsal, float? turns = null)
    {
        turnsLeft = turns ?? float.Clamp((rehearsal.Monster.heroData.hp / damagePerTurn) - RestOfThisTurn, 0.5f, MostTurns);
        roundsOverdue = int.Max(0, rehearsal.Hero.dataCenter.CurrentRoundNum - PatientRounds);
        deadlock = turns is null ? Deadlock(rehearsal) : 1;

        // Buffs are compared with what becomes of them when the hero does nothing.
        using var now = rehearsal.Mark();
        rehearsal.EndTurn();
        idleLayers.Clear();
        foreach (var buff in rehearsal.Hero.buffs.Concat(rehearsal.Monster.buffs))
        {
            idleLayers[(buff.Role.isPlayer, buff.buffID)] = buff.layer;
        }
    }

    public float WorthOfLayer(Rehearsal rehearsal, BattleData_Role owner, int buff, int layers) =>
        buffs.Of(rehearsal, owner, buff, layers, turnsLeft, LifeWorth) / deadlock;

    /// <summary>Ends the rehearsed turn, takes the blow that is coming, and scores what is left.</summary>
    public float EndTurnAndScore(Rehearsal rehearsal)
    {
        var (hero, monster) = (rehearsal.Hero, rehearsal.Monster);
        if (!rehearsal.IsDecided)
        {
            rehearsal.EndTurn();
        }

        float score = (LifeWorth * hero.heroData.hp) - monster.heroData.hp
            + (GoldPiece * hero.heroData.coin) + (PsionicPoint * hero.heroData.psionicNum)
            + (ExperiencePoint * hero.dataCenter.Result.rewardExpNum);
        return hero.heroData.hp <= 0 ? score - Won
            : monster.heroData.hp <= 0 ? score + Won
            : score + Means(hero) + Stuns(monster) + (turnsLeft * (LastingPowers(hero, monster) - (ActionWorth * CardsMissing(hero))))
                + BuffChanges(rehearsal, hero) + BuffChanges(rehearsal, monster);
    }

    private static int Discount(BattleData_Card card) => CardPicker.IsDead(card.config) ? 0 : card.config.actionCost - card.TempActionCost;

    // Who has burnt so many cards that they don't fill a hand any more plays less in every turn to come, at last without a blow.
    private static int CardsMissing(BattleData_Role hero) => int.Max(0, hero.heroData.cardNum - hero.AllCardNum);

    private static float Stuns(BattleData_Role monster)
    {
        var record = monster.dataCenter.BattleRecordManager;
        return StunMeterPoint * ((record.Stuns * monster.heroData.maxDizziness)
            + (record.GetStunPect() > 0 ? monster.heroData.dizziness : 0));
    }

    // Where every blow is punished, or a hand has become cheap to play, he would sit on his savings for ever. So from the second
    // round in which the monster's life stands still, his own life and all that only pays later count less and less.
    private float Deadlock(Rehearsal rehearsal)
    {
        (int MonsterLife, int Round) now = (rehearsal.Monster.heroData.hp, rehearsal.Hero.dataCenter.CurrentRoundNum);
        int wounds = lastProgress.MonsterLife - now.MonsterLife;
        lastProgress = wounds >= 0 && wounds <= Trickle * damagePerTurn ? lastProgress : now;
        return float.Pow(int.Max(1, now.Round - lastProgress.Round), 2);
    }

    private float Means(BattleData_Role hero)
    {
        float worth = (ActionWorth * (hero.Action + hero.CardsToActTwice)) + (ManaWorth * hero.MpAll);
        foreach (var card in hero.cardHands)
        {
            worth += CardPicker.IsDead(card.config) || card.IsFrozen || card.IsForbid
                ? 0
                : CardInHand + (LaterAction * ActionWorth * Discount(card));
        }

        return worth / deadlock;
    }

    // What the numbers of both sides bring in each turn to come.
    private float LastingPowers(BattleData_Role heroRole, BattleData_Role monsterRole)
    {
        var (hero, monster) = (heroRole.heroData, monsterRole.heroData);
        return (damagePerTurn * float.Clamp(hero.StandardCritalRate, 0, 1) * (hero.criticalDamage - 1))
            + (damagePerTurn / 2 * float.Clamp(hero.StandardIndependentCritalRate, 0, 1) * (hero.IndependentCriticalDamage - 1))
            + (LifeWorth * lossPerTurn * float.Min(hero.fleeRate, CritUtils.MaxFleeRate))
            + (ActionGained * ActionWorth * hero.action) + (CardInHand * hero.cardNum)
            - (LifeWorth * lossPerTurn / 4 * (monster.action + monster.cardNum));
    }

    // Only buffs on which the hero has had an effect need a worth; that spares measuring most.
    private float BuffChanges(Rehearsal rehearsal, BattleData_Role owner)
    {
        float worth = 0;
        for (int i = 0; i < owner.buffs.Count; i++)
        {
            var buff = owner.buffs[i];
            int change = buff.layer - idleLayers.GetValueOrDefault((owner.isPlayer, buff.buffID));
            worth += change == 0 ? 0 : change * WorthOfLayer(rehearsal, owner, buff.buffID, buff.layer);
        }

        foreach (var ((isHeros, buff), layers) in idleLayers)
        {
            worth -= isHeros == owner.isPlayer && owner.getRolesBuff(buff) is null
                ? layers * WorthOfLayer(rehearsal, owner, buff, layers)
                : 0;
        }

        return worth;
    }
}
