/*
 * Drives the hero's side of a battle through event handlers, which init subscribes. Draws go
 * through DrawAt to the rules inherited from RoleAI, and plays go to the role's PlayCard; IsStop,
 * raised by the battle's end and lowered by a revival, closes both ways. A data change that passes
 * the checks in OnDataChanged discards the waiting previews and builds new ones. Enqueue either
 * runs these at once or leaves them to a timer that works off one per tick.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// The hero's side: deals the opening hand, draws each round, plays what the player drops, and keeps the previews of both
/// hands up to date, one step after the other.
/// </summary>
public sealed partial class PlayerAI(BattleDataCenter dataCenter) : RoleAI(dataCenter)
{
    private readonly Queue<Action> previews = new();
    /// <summary>
    /// True while a CallLater is pending, so that many Enqueue calls in a row arm a single tick.
    /// Clearing the queue leaves it set; the pending tick then takes whatever is queued by that
    /// time.
    /// </summary>
    private bool isTickAwaited;

    public enum DrawCardOnRoundType
    {
        OnRoundStart = 0,
        OnRoundEnd = 1,
    }

    /// <summary>When a round's cards are drawn. Every hero draws as his turn starts.</summary>
    public DrawCardOnRoundType drawCardOnRoundType { get; set; }

    /// <summary>The opening hand is drawn at random; otherwise the first card of the hero's list comes first. For the tutorial.</summary>
    public static ref bool IsRandomDrawCard => ref BattleSwitches.Instance.IsRandomDrawCard;

    public override BattleData_Role RoleData => dataCenter.BattleDataPlayer;

    /// <summary>The battle is over: nothing is played or drawn.</summary>
    public bool IsStop
    {
        get;
        private set
        {
            field = value;
            LogBattle.LogStep($"PlayerAI : {!value}");
        }
    }

    public override void init()
    {
        listening.Add<BattleEventBattleInited>(OnBattleInited);
        listening.Add<BattleEventPlayerRoundStart>(OnRoundStart);
        listening.Add<BattleEventPlayerPlayCard>(OnPlayCard);
        listening.Add<BattleEventPlayerDrawCardOnRoundEnd>(OnDrawOnRoundEnd);
        listening.Add<BattleEventPlayerDrawCardOnRoundStart>(OnDrawOnRoundStart);
        listening.Add<BattleEventBattleEnd>(OnBattleEnd);
        listening.Add<BattleEventPlayerReliveOpera>(OnRelive);
        listening.Add<BattleEventAfterBattleDataChanged>(OnDataChanged);
        // Draw events raised through the preview's Events reach the same two handlers and pass the
        // same checks.
        dataCenter.Preview.Events.AddListener<BattleEventPlayerDrawCardOnRoundStart>(OnDrawOnRoundStart);
        dataCenter.Preview.Events.AddListener<BattleEventPlayerDrawCardOnRoundEnd>(OnDrawOnRoundEnd);
    }

    public override void Destroy()
    {
        // A tick still pending after this finds an empty queue and arms no other.
        previews.Clear();
        base.Destroy();
    }

    private void OnBattleInited(BattleEventBattleInited e)
    {
        var inherent = new List<BattleData_Card>();
        var others = new List<BattleData_Card>();
        bool isRandom = IsRandomDrawCard;
        foreach (var card in RoleData.cardDecks)
        {
            var list = card.config.isInherentCard == 1 ? inherent : others;
            // The fixed order inserts at the front and so reverses the deck: A, B, C becomes C, B,
            // A, and C is dealt first.
            list.Insert(isRandom ? list.Count : 0, card);
        }

        var taken = new List<BattleData_Card>();
        // Others follow only when no inherent card is left: with StartHandNumber 5 and 2 inherent
        // cards, up to 3 others are tried. A copy made by TakeOpeningCard doesn't count, while a
        // card that doesn't fit still uses up one of the 5.
        for (int i = 0; i < RoleData.StartHandNumber && inherent.Count + others.Count > 0; i++)
        {
            var list = inherent.Count > 0 ? inherent : others;
            var card = isRandom ? dataCenter.Random.Pop(list)! : list[0];
            list.Remove(card);
            TakeOpeningCard(card, taken);
        }

        dataCenter.Events.Raise(new StrikeCommandDrawCardInternal(taken, RoleData, isPlayer: true, isTargetSelf: true));
    }

    private void OnRoundStart(BattleEventPlayerRoundStart e)
    {
        if (!IsStop)
        {
            dataCenter.Skills.StartTurn();
        }
    }

    // The first round is played with the opening hand.
    private void OnDrawOnRoundStart(BattleEventPlayerDrawCardOnRoundStart e)
    {
        if (dataCenter.CurrentRoundNum > 1)
        {
            DrawAt(DrawCardOnRoundType.OnRoundStart);
        }
    }

    private void OnDrawOnRoundEnd(BattleEventPlayerDrawCardOnRoundEnd e) => DrawAt(DrawCardOnRoundType.OnRoundEnd);

    private void DrawAt(DrawCardOnRoundType moment)
    {
        if (!IsStop && drawCardOnRoundType == moment)
        {
            LogBattle.LogStep("玩家回合抽卡");
            // The hero's share of the grave goes under the deck first. As isRefilling is false, a
            // deck that still runs out ends the draw with a no-card report.
            ExecuteRoundDraw(isShufflingDeck: false, isRefilling: false);
        }
    }

    private void OnPlayCard(BattleEventPlayerPlayCard e)
    {
        if (IsStop)
        {
            return;
        }

        dataCenter.Stage.ShowPlay(e.Card);
        RoleData.PlayCard(e.Card, isAccepted =>
        {
            if (isAccepted)
            {
                BattleTally.CountPlayed(e.Card);
            }

            e.Callback?.Invoke(isAccepted);
        });
        // Either is enough: three cards in hand with Action 0 raise the event, and so does an
        // empty hand with Action 2. Whether this card was accepted isn't asked.
        if (RoleData.HandNum == 0 || RoleData.Action == 0)
        {
            dataCenter.Events.Raise(new BattleEventPlayAllCard(RoleData));
        }
    }

    private void OnBattleEnd(BattleEventBattleEnd e)
    {
        LogBattle.LogStep("战斗结束禁止打牌");
        IsStop = true;
    }

    private void OnRelive(BattleEventPlayerReliveOpera e)
    {
        IsStop = false;
        // Percent is a fraction, and the result is rounded up: 0.3 of 55 is 16.5 and gives 17. The
        // event below comes last, so that its listeners find the hero alive again.
        RoleData.heroData.hp = (int)MathF.Ceiling(e.Percent * RoleData.heroData.maxhp);
        RoleData.IsDead = false;
        dataCenter.Events.Raise(new BattleEventAfterPlayerReliveOpera(RoleData));
    }

    private void OnDataChanged(BattleEventAfterBattleDataChanged e)
    {
        // Without a screen nobody looks at the hands: whoever plays previews what he wants to know.
        var config = BattleConfig.Instance;
        if (!dataCenter.Stage.IsReplaying || dataCenter.Stage.IsInStopLogic || config.isCloseAllSimulator)
        {
            return;
        }

        // What still waits belongs to the state before.
        previews.Clear();
        if (!e.IsOnlyMonsterSimulatorDamage && config.isSimulatorPlayerCard)
        {
            PreviewOwnHand(config);
        }

        if (config.isSimulatorMonsterCard)
        {
            PreviewMonsterHand(config);
        }
    }

    private void PreviewOwnHand(BattleConfig config)
    {
        // Shared by the closures of this pass: each card's preview ORs its result in, and the
        // closing entry reads it. A pass that is cleared halfway can't affect the next, which has
        // a variable of its own.
        bool isPlayerHasCardToPlay = false;
        for (int i = RoleData.HandNum - 1; i >= 0; i--)
        {
            // Unplayable until its own preview says otherwise.
            var card = RoleData.cardHands[i];
            card.Result = PlayResult.BuffForbid;
            Enqueue(config, () =>
            {
                CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true, result =>
                    isPlayerHasCardToPlay |= result.IsCanPlay());
                if (config.isSimulatorShowPlayerFade)
                {
                    dataCenter.Events.Raise(new BattleEventPlayerFadeSpecialCards(card.id));
                }

                if (config.isSimulatorUpdatePlayerCardPoints)
                {
                    dataCenter.Events.Raise(new BattleEventPlayerCardPointsChange(card.id));
                }
            });
        }

        // Has to be enqueued after the cards, since it reads what they found. A hand of three
        // makes four entries; an empty hand makes only this one, which reports false.
        Enqueue(config, () =>
        {
            LogBattle.LogSimulateResult(RoleData.cardHands);
            if (config.isSimulatorShowEndTurnFade)
            {
                dataCenter.Events.Raise(new BattleEventFadePlayerEndTurn(isPlayerHasCardToPlay));
            }
        });
    }

    /// <summary>
    /// One entry simulates the whole turn, where the hero's hand takes one per card. The change of
    /// points is announced even with the fade switched off.
    /// </summary>
    private void PreviewMonsterHand(BattleConfig config) => Enqueue(config, () =>
    {
        CardSimulationManager.SimulateTurn(dataCenter.BattleDataMonster);
        LogBattle.LogSimulateResult(dataCenter.BattleDataMonster.cardHands);
        if (config.isSimulatorShowMonsterFade)
        {
            dataCenter.Events.Raise(new BattleEventMonsterFadeSpecialCards());
        }

        dataCenter.Events.Raise(new BattleEventMonsterCardPointsChange());
    });

    private void Enqueue(BattleConfig config, Action preview)
    {
        if (config.isSimulatorFuncInQueue)
        {
            previews.Enqueue(preview);
            AwaitTick();
        }
        else
        {
            preview();
        }
    }

    private void AwaitTick()
    {
        if (!isTickAwaited && previews.Count > 0)
        {
            isTickAwaited = true;
            dataCenter.Stage.CallLater(BattleConfig.Instance.timeSimulatorCardQueue / 1000f, ExcuteDealData);
        }
    }

    // One preview a tick, and none while a choice of cards is open.
    private void ExcuteDealData()
    {
        // Lowered before the preview runs, so that a preview which enqueues others can arm the
        // next tick; the AwaitTick below then does nothing.
        isTickAwaited = false;
        // While the logic is stopped the entry stays queued, and AwaitTick arms again, so it is
        // tried anew at each tick.
        if (!dataCenter.Logic.IsStopLogic && previews.TryDequeue(out var preview))
        {
            preview();
        }

        AwaitTick();
    }
}
