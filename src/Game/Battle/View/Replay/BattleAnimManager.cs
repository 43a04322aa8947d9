namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// The replay. The rules resolve a card at once; here its intentions wait in groups and are shown one group after the other,
/// while the rules have long moved on.
/// </summary>
public sealed partial class BattleAnimManager : RefSingleton<BattleAnimManager>, IReplay, IFrameHook
{
    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private readonly List<AnimDataUnitGroup> animDataUnitGroups = [];
    private readonly Queue<Action> onAnimQueueFinishCallback = new();
    private float lastShown = float.MinValue;
    private bool wasBlow;

    public bool IsShowing => animDataUnitGroups.Count > 0;

    public bool IsIdle => !IsShowing && onAnimQueueFinishCallback.Count == 0;

    public string CurrentCaptureDataName => animDataUnitGroups is [var head, ..] ? head.MainAnimName : "empty";

    public void Init()
    {
        listening.Add<BattleIntentionDoneEvent>(OnReceiveIntention);
        listening.Add<BattleEventAnimQueueFinishCallback>(OnAddAnimQueueFinishCallback);
        listening.Add<BattleEventAnimRebirth>(OnStrikeRoleRelive);
        listening.Add<StrikeCommandPlayACard>(OnCardPaid);
    }

    public override void Destroy()
    {
        listening.RemoveAll();
        animDataUnitGroups.ForEach(group => group.Drop());
        animDataUnitGroups.Clear();
        onAnimQueueFinishCallback.Clear();
        base.Destroy();
    }

    public void OnFrame() => PlayNextIntention();

    /// <summary>
    /// A card of the player's that leaves the battle burns while it acts; any other stays on display until all was shown.
    /// </summary>
    private static void RaiseCardAnimIfExile(CapturedBattleData captured)
    {
        foreach (var command in captured.strikeComonds)
        {
            if (command is StrikeCommandIntentionFinish { finishIntentionFrom.cardBelongTo: { } card } && card.IsPlayedAnimExile())
            {
                EventCenter.instance.RaiseGuarded(new BattleEventPlayWaitQueueCard(card));
            }
        }
    }

    private void OnReceiveIntention(BattleIntentionDoneEvent e)
    {
        if (e.isSimulator)
        {
            return;
        }

        var captured = e.CapturedBattleData;
        RaiseCardAnimIfExile(captured);
        var unit = new AnimDataUnit(captured);
        if (!BattleConfig.Instance.isNewBattleAnimSysUseCombo || unit.Look.IsShown)
        {
            // The rules use a shield up before the blow. On the screen it must not break before the blow arrives.
            unit.Prelude = unit.IsBlow && animDataUnitGroups is [.., var last] ? last.TakeParry() : [];
            animDataUnitGroups.Add(new AnimDataUnitGroup(unit));
        }
        else
        {
            // With nothing of its own to show, it rides with what came before.
            if (animDataUnitGroups.Count == 0)
            {
                animDataUnitGroups.Add(new AnimDataUnitGroup(null));
            }

            animDataUnitGroups[^1].EnqueueChild(unit);
        }

        foreach (var command in captured.strikeComonds)
        {
            if (command is StrikeCommandRoleDied died)
            {
                // The blow that kills is still acted out.
                captured.IsDeathCantPlayAnim &= captured.CaptureActionRole.IsDead;
                Append(SilentScenes.Death(died.role, captured.battleDataCenter));
            }
        }
    }

    // Nobody plays a card without moving: when none of its effects is acted out, he lifts a hand as he pays. All that the card does
    // is queued by then, up to a choice.
    private void OnCardPaid(StrikeCommandPlayACard paid)
    {
        if (!animDataUnitGroups.Exists(group => group.ActsOut(paid.cardData)))
        {
            EventCenter.instance.RaiseGuarded(new BattleAnimEvtPlayGesture(paid.isPlayer, UsualLooks.GestureOf(paid.cardData)));
        }
    }

    // Blows are there to be counted; anything else may follow sooner.
    private float PauseBefore(AnimDataUnitGroup next) => (BattleAnimData.Instance?.BeatTime ?? 0) * (wasBlow && next.IsBlow ? 1 : 0.5f);

    private void OnAddAnimQueueFinishCallback(BattleEventAnimQueueFinishCallback e)
    {
        onAnimQueueFinishCallback.Enqueue(e.OnAnimQueueFinish);
        ExcuteAnimQueueFinish();
    }

    private void OnStrikeRoleRelive(BattleEventAnimRebirth e) => Append(SilentScenes.Rebirth(e.Role));

    private void Append(CapturedBattleData scene) => animDataUnitGroups.Add(new AnimDataUnitGroup(new AnimDataUnit(scene)));

    private void PlayNextIntention()
    {
        while (animDataUnitGroups is [var head, ..])
        {
            if (head.IsFinished)
            {
                animDataUnitGroups.RemoveAt(0);
                (lastShown, wasBlow) = head.HasEffect ? (Time.Now, head.IsBlow) : (lastShown, wasBlow);
            }
            else if (head.IsStarted || (head.HasEffect && Time.Now < lastShown + PauseBefore(head)))
            {
                return;
            }
            else
            {
                if (LogBattle.IsAnimLogic)
                {
                    LogBattle.LogAnimLogic(nameof(BattleAnimManager), head.AnimInfo);
                }

                head.StartIntentionAnimationSteps();
            }
        }

        ExcuteAnimQueueFinish();
    }

    // An action may bring more to show; those behind it then wait for that as well.
    private void ExcuteAnimQueueFinish()
    {
        while (animDataUnitGroups.Count == 0 && onAnimQueueFinishCallback.TryDequeue(out var action))
        {
            EngineLog.Guard(action);
        }
    }
}
