/*
 * Turns battle events into calls on one ViewDisplayQueue. A finished intention is queued with or
 * without its movement, as the settings say. While it acts, the figure's action point releases the
 * waiting results, and its finish event lets the next intention begin. Init has to run before
 * anything is heard, and Destroy ends both the listening and the queue.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// The older replay, used while <see cref="BattleConfig.isUsingNewBattleAnimSys"/> is off. It hears the battle and the figures,
/// and tells its <see cref="ViewDisplayQueue"/> what has come and when a blow lands.
/// </summary>
public sealed class LogicFrameDataManager : IReplay
{
    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private readonly ViewDisplayQueue _viewDisplayQueue = new();
    /// <summary>
    /// Which intention has hurt which side; the action point looks here to decide whether the other
    /// figure flinches.
    /// </summary>
    private readonly HashSet<(int IntentionHash, bool IsPlayerHurt)> damageIntentions = [];

    public bool IsShowing => _viewDisplayQueue.IsShowing;

    public bool IsIdle => _viewDisplayQueue.IsIdle;

    public void Init()
    {
        listening.Add<BattleIntentionDoneEvent>(BattleCaptureDataEventHandler);
        listening.Add<BattleActionPointEvent>(BattleAttackHitAnimHandler);
        listening.Add<BattleAttackFinishEvent>(BattleAttackFinishEventHandler);
        listening.Add<StrikeCommandDamage>(NoteDamage);
        listening.Add<StrikeCommandHealthPointsChange>(OnHealthChange);
        listening.Add<BattleEventAnimRebirth>(e => _viewDisplayQueue.AddRebirth(e.Role));
        listening.Add<BattleEventAnimQueueFinishCallback>(e => _viewDisplayQueue.WhenReplayed(e.OnAnimQueueFinish));
        listening.Add<BattleIntentionCardPlayedEvent>(_ => _viewDisplayQueue.ClearLastCard());
    }

    public void Destroy()
    {
        // Listening stops first, so that no event can fill the queue again after it is emptied.
        listening.RemoveAll();
        _viewDisplayQueue.Destroy();
    }

    public void NotifyViewByCapturedBattleData(CapturedBattleData data)
    {
        // Without a BattleAnimData the movement is shown too; only an explicit false leads to the
        // branches below.
        if (BattleAnimData.Instance is not { IsShowAction: false })
        {
            _viewDisplayQueue.AddDataAndPlay(data);
        }
        else if (BattleConfig.Instance.isNotifyViewInQueue)
        {
            _viewDisplayQueue.PlayAmongCards(data, BattleConfig.Instance.timeNotifyViewInQueueWait);
        }
        else
        {
            _viewDisplayQueue.PlayIntentionCmdsWithNoAnim(data);
        }
    }

    private void BattleCaptureDataEventHandler(BattleIntentionDoneEvent e)
    {
        if (!e.isSimulator)
        {
            NotifyViewByCapturedBattleData(e.CapturedBattleData);
        }
    }

    private void BattleAttackHitAnimHandler(BattleActionPointEvent e)
    {
        // A point reported by the side that is not acting, or while nobody acts, is ignored.
        if (_viewDisplayQueue.Acting is { } acting && acting.IsActionPlayer == e.IsPlayer)
        {
            // Must come before the look-up below: raising these commands is what makes NoteDamage
            // record the hit. If the player acts with hash 7, damage to the monster is noted as
            // (7, false), which the next line then finds.
            _viewDisplayQueue.PlayActionPointCmd();
            _viewDisplayQueue.PlayActionPointAnim(e.IsPlayer, isHasHit: damageIntentions.Contains((acting.IntentionHash, !e.IsPlayer)));
        }
    }

    private void BattleAttackFinishEventHandler(BattleAttackFinishEvent e)
    {
        // With nobody acting this compares null to a bool and fails, so a late report, after the
        // queue's time limit, ends nothing.
        if (_viewDisplayQueue.Acting?.IsActionPlayer == e.IsPlayer)
        {
            _viewDisplayQueue.PlayIntentionAnimationFinished();
        }
    }

    private void OnHealthChange(StrikeCommandHealthPointsChange command)
    {
        // Healing and a change of zero are no hit.
        if (command.DHp < 0)
        {
            NoteDamage(command);
        }
    }

    /// <summary>
    /// A command without captured data is noted under hash 0.
    /// </summary>
    private void NoteDamage(BaseBattleStrikeCommand command) =>
        damageIntentions.Add((command.CapturedBattleData?.IntentionHash ?? 0, command.IsTargetPlayer));
}
