namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>How a card is only tried out: played for real on the battle, measured, and undone.</summary>
public sealed partial class IntentionLogicManager
{
    private readonly CardSimulateResult price = new();
    private Resolution aside = new(dataCenter);
    private CardSimulateResult? measured;
    private bool isFilteredPreview;

    private bool IsMonsterSimulator { get; set; }

    /// <summary>
    /// Fills the card's preview result. With the filter, intentions that chance decides are left out. False while a choice of
    /// cards is open: then nothing can be previewed.
    /// </summary>
    public bool Simulate(BattleData_Card card, bool isFilterSpecialWhenSimulator)
    {
        return Preview(card.Role, isFilterSpecialWhenSimulator, [card], () =>
        {
            // Whether the hero wards a blow off only counts in its turn: what the monster may play doesn't depend on it.
            IsMonsterSimulator = !card.Role.isPlayer;
            Try(card);
        });
    }

    /// <summary>
    /// Fills the results of a whole hand as its side's next turn will play it: each card finds what the end of the other's turn,
    /// the start of this one and the cards before it have left. A card that brings others, which are played at once, answers for them.
    /// </summary>
    public bool SimulateTurn(BattleData_Role role)
    {
        var hand = role.GetHandCardCopy();
        var played = new HashSet<BattleData_Card>();
        var refused = new HashSet<(int Place, ulong Card)>();
        bool isRefused;
        do
        {
            played.Clear();
            isRefused = false;
            if (!Preview(role, isFiltered: true, hand, () => isRefused = !TryTurn(role, played, refused)))
            {
                return false;
            }
        }
        while (isRefused);

        hand.ForEach(card => card.simulaterResult.IsLeftOver = !played.Contains(card));

        // What the side can't play does nothing for what else it can't play.
        foreach (var card in hand.FindAll(static card => card.simulaterResult.IsLeftOver))
        {
            Preview(role, isFiltered: true, [card], () =>
            {
                TryTurn(role, [], refused);
                Try(card);
            });
        }

        return true;
    }

    /// <summary>
    /// Some costs show only when they are taken, such as those of a card that acts for the other side. The side will not play a card
    /// that takes more than it has: false then, and the turn is to be tried again without that card at that place.
    /// </summary>
    private bool TryTurn(BattleData_Role role, HashSet<BattleData_Card> played, HashSet<(int Place, ulong Card)> refused)
    {
        dataCenter.Preview.ForeseenRole = role;
        if (!IsInItsTurn(role))
        {
            GiveTurnTo(role);
        }

        var bringers = new Dictionary<BattleData_Card, BattleData_Card>();
        while (role.cardHands.Find(card =>
            !played.Contains(card) && !refused.Contains((played.Count, card.id)) && CanPlayNext(card, role)) is { } next)
        {
            (int mana, int action) = (role.MpAll, role.Action);
            ulong firstNew = (ulong)dataCenter.Ids.Next;
            Try(next);
            if (next.simulaterResult.mpCost > mana || next.simulaterResult.actionCost > action)
            {
                refused.Add((played.Count, next.id));
                return false;
            }

            played.Add(next);
            if (bringers.TryGetValue(next, out var bringer))
            {
                bringer.simulaterResult.Add(next.simulaterResult);
            }

            foreach (var brought in role.cardHands.FindAll(card => card.id >= firstNew))
            {
                bringers.Add(brought, bringer ?? next);
            }
        }

        return true;
    }

    private bool Preview(BattleData_Role role, bool isFiltered, IReadOnlyList<BattleData_Card> cards, Action play)
    {
        if (IsStopLogic)
        {
            Debug.LogError("停止逻辑时不许打牌");
            return false;
        }

        watches.Start(isPreview: true);
        dataCenter.Events.Raise(new BattleIntentionCardPlayedEvent());
        isFilteredPreview = isFiltered;
        (current, aside) = (aside, current);
        dataCenter.Preview.Start();
        dataCenter.BattleInfo.PreviewingRole = role;
        try
        {
            play();
        }
        catch (Exception failure)
        {
            Debug.LogErrorFormat("SimulateError: {0} {1}", string.Join(' ', cards), failure);
        }
        finally
        {
            dataCenter.Preview.End();
            dataCenter.BattleInfo.PreviewingRole = null;
            dataCenter.BattleInfo.PreviewedPlays = 0;
            current.Clear();
            (current, aside) = (aside, current);
            isFilteredPreview = false;
            IsMonsterSimulator = false;
        }

        watches.Stop(isPreview: true);
        foreach (var card in cards)
        {
            dataCenter.Events.Raise(new BattleEventCardSimulationOver(card.simulaterResult));
        }

        return true;
    }

    private void Try(BattleData_Card card)
    {
        dataCenter.BattleInfo.PreviewedPlays++;
        card.simulaterResult.cardName = card.config.name;
        Measure(card.simulaterResult, card, card.Role);
        current.Clear();
    }

    private void Measure(CardSimulateResult result, BattleData_Card card, BattleData_Role role)
    {
        result.InitValue(role.isPlayer);
        result.specialBuffLayerBefore = role.getBuffLayer(BuffLogicManager.ReportedByPreview);
        measured = result;
        try
        {
            ResolveCard(card, role);
        }
        finally
        {
            measured = null;
            var target = role.oppositeRole;
            result.shield = target.GetShieldLayer();
            result.poison = target.getBuffLayer(BuffLogicManager.Poison);
            result.hp = target.heroData.hp;
            result.maxHp = target.heroData.maxhp;
            result.specialBuffLayerAfter = role.getBuffLayer(BuffLogicManager.ReportedByPreview);
        }
    }

    private bool IsInItsTurn(BattleData_Role role) =>
        dataCenter.battleStepManager?.Round == (role.isPlayer ? ERound.PlayerRound : ERound.MonsterRound);

    private void GiveTurnTo(BattleData_Role role)
    {
        var other = role.oppositeRole;
        dataCenter.FinishTurn(other);
        if (dataCenter.TakeNextTurn(other, dataCenter.BeginTurn) == other)
        {
            // It does nothing in its extra turn, and wins no third.
            dataCenter.FinishTurn(other);
            dataCenter.BeginTurn(role);
        }
    }

    private bool CanPlayNext(BattleData_Card card, BattleData_Role role)
    {
        price.mpCost = card.config.manaCost < 0 ? 0 : card.temp_ManaCost;
        return !card.IsShortOfAction && card.IsCanPlay(role, price).IsCanPlay();
    }

    private void MeasureRound()
    {
        if (measured is not { } result)
        {
            return;
        }

        foreach (var group in current.Flow.strikes)
        {
            foreach (var command in group.Commands)
            {
                command.MeasureIn(result);
            }
        }
    }
}
