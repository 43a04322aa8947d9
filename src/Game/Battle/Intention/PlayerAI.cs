namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// The hero's side: deals the opening hand, draws each round, plays what the player drops, and keeps the previews of both
/// hands up to date, one card after the other.
/// </summary>
public sealed class PlayerAI(BattleDataCenter dataCenter) : RoleAI(dataCenter)
{
    private readonly Queue<Action> previews = new();

    public override BattleData_Role RoleData => dataCenter.BattleDataPlayer;

    /// <summary>The battle is over: nothing is played or drawn.</summary>
    public bool IsStop { get; private set; }

    public override void init()
    {
        listening.Add<BattleEventBattleInited>(OnBattleInited);
        listening.Add<BattleEventPlayerRoundStart>(OnRoundStart);
        listening.Add<BattleEventPlayerPlayCard>(OnPlayCard);
        listening.Add<BattleEventPlayerDrawCardOnRoundStart>(OnDrawOnRoundStart);
        listening.Add<BattleEventBattleEnd>(OnBattleEnd);
        listening.Add<BattleEventPlayerReliveOpera>(OnRelive);
        listening.Add<BattleEventAfterBattleDataChanged>(OnDataChanged);
    }

    public override void Destroy()
    {
        previews.Clear();
        base.Destroy();
    }

    /// <summary>Runs the next waiting preview. A stage with a screen calls this every <c>timeSimulatorCardQueue</c> milliseconds.</summary>
    public void ExcuteDealData()
    {
        if (previews.TryDequeue(out var preview))
        {
            preview();
        }
    }

    private void OnBattleInited(BattleEventBattleInited e)
    {
        var inherent = new List<BattleData_Card>();
        var others = new List<BattleData_Card>();
        bool isRandom = BattleSwitches.Instance.IsRandomDrawCard;
        foreach (var card in RoleData.cardDecks)
        {
            var list = card.config.isInherentCard == 1 ? inherent : others;
            list.Insert(isRandom ? list.Count : 0, card);
        }

        var taken = new List<BattleData_Card>();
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
            RoleData.RegainAction();
        }
    }

    // The first round is played with the opening hand.
    private void OnDrawOnRoundStart(BattleEventPlayerDrawCardOnRoundStart e)
    {
        if (!IsStop && dataCenter.CurrentRoundNum > 1)
        {
            ExecuteRoundDraw(isShufflingDeck: false, isRefilling: false);
        }
    }

    private void OnPlayCard(BattleEventPlayerPlayCard e)
    {
        if (IsStop)
        {
            return;
        }

        RoleData.PlayCard(e.Card, e.Callback);
        if (RoleData.HandNum == 0 || RoleData.Action == 0)
        {
            dataCenter.Events.Raise(new BattleEventPlayAllCard(RoleData));
        }
    }

    private void OnBattleEnd(BattleEventBattleEnd e) => IsStop = true;

    private void OnRelive(BattleEventPlayerReliveOpera e)
    {
        IsStop = false;
        RoleData.heroData.hp = (int)MathF.Ceiling(e.Percent * RoleData.heroData.maxhp);
        RoleData.IsDead = false;
        dataCenter.Events.Raise(new BattleEventAfterPlayerReliveOpera(RoleData));
    }

    private void OnDataChanged(BattleEventAfterBattleDataChanged e)
    {
        var config = BattleConfig.Instance;
        if (config.isCloseAllSimulator || dataCenter.Stage.IsInStopLogic || !dataCenter.Stage.IsReplaying)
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
        bool isPlayerHasCardToPlay = false;
        for (int i = RoleData.HandNum - 1; i >= 0; i--)
        {
            // Unplayable until its own preview says otherwise.
            var card = RoleData.cardHands[i];
            card.Result = PlayResult.BuffForbid;
            Enqueue(config, () =>
            {
                CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true, result => isPlayerHasCardToPlay |= result.IsCanPlay());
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

        Enqueue(config, () =>
        {
            if (config.isSimulatorShowEndTurnFade)
            {
                dataCenter.Events.Raise(new BattleEventFadePlayerEndTurn(isPlayerHasCardToPlay));
            }
        });
    }

    private void PreviewMonsterHand(BattleConfig config)
    {
        foreach (var card in dataCenter.BattleDataMonster.cardHands)
        {
            if (card.IsHasCardDamagePoint || card.IsHasCardShieldPoint)
            {
                Enqueue(config, () => CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true));
            }
        }

        Enqueue(config, () =>
        {
            if (config.isSimulatorShowMonsterFade)
            {
                dataCenter.Events.Raise(new BattleEventMonsterFadeSpecialCards());
            }

            dataCenter.Events.Raise(new BattleEventMonsterCardPointsChange());
        });
    }

    private void Enqueue(BattleConfig config, Action preview)
    {
        if (config.isSimulatorFuncInQueue)
        {
            previews.Enqueue(preview);
        }
        else
        {
            preview();
        }
    }
}
