namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A stun's star that closes in, trembles and bursts. It answers no command: only a test button plays it.</summary>
public sealed class BattleUI_MonsterStunned : Component, IInterfaceElement
{
    private readonly Queue<StrikeCommandRandomDiscard?> dataQueue = new();

    public SceneObject stunnedEffObj { get; set; } = null!;

    public float scaleBigValue { get; set; } = 0.4f;

    public float scaleBigTime { get; set; } = 1.5f;

    public float shakeValue { get; set; } = 0.4f;

    public float shakeTime { get; set; } = 1;

    public float scaleSmallValue { get; set; } = 2;

    public float scaleSmallTime { get; set; } = 0.4f;

    public EventList onQueueStart { get; set; } = new();

    public void TestPlayAnim()
    {
        Debug.Log("#remo# remove has stunned");
        PlayQueueAnim(null);
    }

    /// <summary>Plays it, after those that were asked for before. The cards that the stun has cost go when the star has burst.</summary>
    public void PlayQueueAnim(StrikeCommandRandomDiscard? discard)
    {
        dataQueue.Enqueue(discard);
        if (dataQueue.Count == 1)
        {
            PlayNext();
        }
    }

    private void PlayNext()
    {
        stunnedEffObj.SetActive(true);
        onQueueStart.Invoke();
        Tweens.Sequence()
            .Append(stunnedEffObj.ScaleTo(scaleBigValue, scaleBigTime))
            .Append(stunnedEffObj.ShakePosition(new Vector3(shakeValue, shakeValue, 0), shakeTime))
            .Append(stunnedEffObj.ScaleTo(scaleSmallValue, scaleSmallTime))
            .SetTarget(this)
            .OnComplete(OnBurst);
    }

    private void OnBurst()
    {
        stunnedEffObj.SetActive(false);
        if (dataQueue.Dequeue() is { } discard)
        {
            var stunned = BattleDataCenter.Instance.GetTargetRole(discard.IsTargetPlayer);
            EventCenter.instance.Raise(new BattleEventMoveHandToGrave(discard.Sendto, stunned, isNeedShow: true));
        }

        if (dataQueue.Count > 0)
        {
            PlayNext();
        }
    }
}
