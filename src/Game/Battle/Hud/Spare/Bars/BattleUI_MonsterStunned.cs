/*
 * Plays the star's sequence once for each request, one after another. TestPlayAnim counts the
 * requests and starts the first; the end of each sequence starts the next while any are left.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>A stun's star that closes in, trembles and bursts. It answers no command: only a test button plays it.</summary>
public sealed class BattleUI_MonsterStunned : Component, IInterfaceElement
{
    /// <summary>
    /// Counts the sequence that is running as well as those behind it, so zero means idle.
    /// </summary>
    private int waiting;

    public SceneObject stunnedEffObj { get; set; } = null!;

    public float scaleBigValue { get; set; } = 0.4f;

    public float scaleBigTime { get; set; } = 1.5f;

    public float shakeValue { get; set; } = 0.4f;

    public float shakeTime { get; set; } = 1;

    public float scaleSmallValue { get; set; } = 2;

    public float scaleSmallTime { get; set; } = 0.4f;

    public EventList onQueueStart { get; set; } = new();

    /// <summary>Plays it, after those that were asked for before.</summary>
    public void TestPlayAnim()
    {
        // Three quick calls raise this to 3 but start one sequence; its end leaves 2 and starts
        // the second, and so on down to 0.
        if (waiting++ == 0)
        {
            TestPlayQueueAnim();
        }
    }

    private void TestPlayQueueAnim()
    {
        Debug.Log("#remo# remove has stunned");
        stunnedEffObj.SetActive(true);
        // Raised for each sequence, not once for the whole queue.
        onQueueStart.Invoke();
        Tweens.Sequence()
            .Append(stunnedEffObj.ScaleTo(scaleBigValue, scaleBigTime))
            .Append(stunnedEffObj.ShakePosition(new Vector3(shakeValue, shakeValue, 0), shakeTime))
            .Append(stunnedEffObj.ScaleTo(scaleSmallValue, scaleSmallTime))
            .SetTarget(this)
            .OnComplete(() =>
            {
                stunnedEffObj.SetActive(false);
                if (--waiting > 0)
                {
                    TestPlayQueueAnim();
                }
            });
    }
}
