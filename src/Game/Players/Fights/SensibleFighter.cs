namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Plans the hero's turn by rehearsing it, and follows the plan for as long as things go as he expected.</summary>
public sealed class SensibleFighter(int seed) : IBattlePlayer
{
    // A potion is kept for the boss, unless it saves this much life.
    private const int LifeForAPotion = 18;
    private const int LifeForAPotionAtTheBoss = 5;

    private readonly SeededRandom random = new(seed);
    private readonly BuffWorths buffs = new(seed);
    private readonly CardPicker picker = new();
    private Queue<(PlannedMove Move, long Sight)> plan = new();
    private BattleData_BattleInfo? judged;
    private Judge? judge;
    private int round;

    public BattleMove? NextMove(BattleDataCenter battle)
    {
        // When the plan is done he looks again at what he can still pay: a search that began with other moves may have left it out.
        bool isUnforeseen = plan.TryPeek(out var next)
            ? next.Sight != TurnSearch.Sight(battle)
            : round != battle.CurrentRoundNum || battle.BattleDataPlayer.cardHands.Exists(card => !card.IsShortOfAction);
        if (judged != battle.BattleInfo || isUnforeseen)
        {
            Think(battle, []);
        }

        // The rules have the last word on what may be played.
        for (List<ulong> refused = []; plan.TryDequeue(out next); Think(battle, refused))
        {
            if (Allowed(battle, next.Move.Id) is { } move)
            {
                picker.StartMove(next.Move.Preference);
                return move;
            }

            refused.Add(next.Move.Id);
        }

        return judge is { IsStuck: true }
            && battle.BattleDataPlayer.cardHands.Find(card => CardSimulationManager.CanPlay(card)) is { } any
                ? new BattleMove(any)
                : null;
    }

    public IReadOnlyCollection<BattleData_Card> ChooseCards(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count) =>
        picker.Choose(choice, offered, count);

    private static BattleMove? Allowed(BattleDataCenter battle, ulong move) =>
        battle.BattleDataPlayer.cardHands.Find(card => card.id == move) is { } card && CardSimulationManager.CanPlay(card)
            ? new BattleMove(card)
        : battle.Skills.Slots.FirstOrDefault(skill => skill.id == move) is { } skill && battle.Skills.Check(skill) == SkillCheck.Usable
            ? new BattleMove(null, skill)
        : null;

    private void Think(BattleDataCenter battle, List<ulong> refused)
    {
        round = battle.CurrentRoundNum;
        picker.StartMove(default);
        int luck = random.Next(0, int.MaxValue / 2);
        using var rehearsal = new Rehearsal(battle, this, luck);
        if (judge is null || judged != battle.BattleInfo)
        {
            (judge, judged) = (new Judge(rehearsal, buffs, luck), battle.BattleInfo);
        }

        judge.StartFrom(rehearsal);
        float potionWorth = judge.LifeWorth * (battle.IsMonsterBoss ? LifeForAPotionAtTheBoss : LifeForAPotion);
        plan = new TurnSearch(rehearsal, judge, picker, potionWorth, refused, luck).Find();
    }
}
