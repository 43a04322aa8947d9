namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// The view's side of a choice of cards. The rules stop when they ask for one; when its turn in the queue has come, the
/// player or chance answers, the moves that follow are shown, and the rules go on. Every stop is ended, whatever fails.
/// </summary>
public sealed class BattleView_SelectLogic
{
    private readonly BattleDataCenter battle;
    private readonly BattleViewManager_Cards director;
    private readonly CardAnimQueue queue;
    private readonly CardChoices choices;
    private readonly EventSubscriptions listening;

    // What the command asks to be shown while it deals with the answer.
    private readonly List<(BattleData_Card Card, BattleView_BasicZone Zone)> cardToZoneList = [];
    private readonly List<BattleData_Card> heldUp = [];

    internal BattleView_SelectLogic(BattleDataCenter battle, BattleViewManager_Cards director, CardAnimQueue queue)
    {
        (this.battle, this.director, this.queue) = (battle, director, queue);
        choices = new CardChoices(battle);
        listening = new EventSubscriptions(battle.Events);
        listening.Add<BattleEventStopBattleLogic>(BattleEventStopBattleLogicHandler);
        listening.Add<BattleEventGetCardsToSelect>(ExecuteGetCardsToSelect);
        listening.Add<BattleEventSelectAnimEnqueue>(e => EnqueueCardAnim(e.Card, Table.GetTargetRoleZones(e.IsPlayerZone)[e.Zone]));
        listening.Add<BattleEventCreateCard>(e => heldUp.Add(e.Card));
        listening.Add<BattleEventShowStolenCard>(OnShowStolenCard);
        listening.Add<BattleEventBattleEnd>(_ => director.Choice.Abandon());
    }

    /// <summary>A choice holds the battle; false outside of battles.</summary>
    public static bool IsInStopLogic => BattleViewManager_Cards.Instance is { IsInStopLogic: true };

    public bool IsStopped => choices.IsOpen;

    private GamePlayerManager Table => director.Table;

    /// <summary>A choice was announced but will never be offered.</summary>
    internal void Drop() => director.EnqueueAnim(() =>
    {
        OnSelectFinish();
        return 0;
    });

    internal void Release() => listening.RemoveAll();

    private void BattleEventStopBattleLogicHandler(BattleEventStopBattleLogic e)
    {
        choices.Stop();
        battle.Events.Raise(new BattleEventMaskUI(isMask: true));
    }

    // The offer is taken from the battle as it is now, so all that has happened to it must have been seen first.
    private void ExecuteGetCardsToSelect(BattleEventGetCardsToSelect e) =>
        battle.Stage.WhenReplayed(() => director.EnqueueAnim(() =>
        {
            try
            {
                SelectCard(e.CmdSelectCard);
            }
            finally
            {
                if (!queue.IsHeld)
                {
                    OnSelectFinish();
                }
            }

            return 0;
        }));

    private void SelectCard(StrikeCommandSelectCardBreakFlow command)
    {
        var offered = CardChoices.Prepare(command);
        if (offered.Count == 0 && command.IsWaitPlayerSelectOpera())
        {
            GamePlayerManager.Notify("UINoCardSearch");
        }

        if (!choices.IsPlayerNeeded(command, offered))
        {
            LogBattle.LogSelectCard(command, "AutoSelect");
            DealCards(() =>
            {
                choices.RandomSelecCard(command, offered);
                if (command.IsWaitPlayerSelectOpera())
                {
                    // There was only one answer, so he wasn't asked: he sees which it is.
                    heldUp.AddRange(cardToZoneList.Select(move => move.Card));
                }
            });
            return;
        }

        LogBattle.LogSelectCard(command, "PlayerSelect");
        director.Choice.Open(command, [.. offered.Select(Table.Creator.ViewOf)], chosen =>
        {
            queue.IsHeld = false;
            LogBattle.LogSelectCard(command, "SelectFinish");
            if (chosen is not null)
            {
                DealCards(() => command.DealDataAfterOpera(offered, chosen));
            }

            OnSelectFinish();
        });
        queue.IsHeld = true;
    }

    private void OnShowStolenCard(BattleEventShowStolenCard e)
    {
        heldUp.Add(e.Card);
        EnqueueCardAnim(e.Card, Table.GetTargetRoleZones(e.IsPlayerThief)._Hand);
    }

    private void EnqueueCardAnim(BattleData_Card card, BattleView_BasicZone zone)
    {
        cardToZoneList.Add((card, zone));
        LogBattle.LogSelectAnim(cardToZoneList.Count);
    }

    /// <summary>Lets the command change the battle. Its moves are shown before anything that was queued meanwhile.</summary>
    private void DealCards(Action deal)
    {
        cardToZoneList.Clear();
        heldUp.Clear();
        deal();
        LogBattle.LogSelectAnim(cardToZoneList.Count);
        EnqueueAfterDealCardAnims();
    }

    private void EnqueueAfterDealCardAnims()
    {
        // Of several moves of one card the last counts.
        var moves = cardToZoneList.GroupBy(move => move.Card).Select(all => all.Last()).ToLookup(move => move.Zone, move => move.Card);
        List<BattleData_Card> shown = [.. heldUp.Distinct()];
        float MoveAll(bool isShown) =>
            moves.Select(zone => director.MoveCardsFromTo(zone.Where(card => shown.Contains(card) == isShown), zone.Key))
                .DefaultIfEmpty(0).Max();

        queue.PushAnim(
        [
            () => MoveAll(isShown: false),
            director.Choice.SendBackRest,
            .. director.HoldUp(shown, Table.PlayerZone),
            () => MoveAll(isShown: true),
        ]);
    }

    private void OnSelectFinish()
    {
        choices.End();

        // Going on may have brought the next choice already.
        battle.Events.Raise(new BattleEventMaskUI(isMask: choices.IsOpen));
    }
}
