namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// Something that a rule waits for the player to decide or to see. It carries what is shown, and has a method for each
/// answer, which checks, pays, grants and saves. A window only shows it and passes the answer on.
/// </summary>
public abstract class Prompt
{
    private Action? then;

    /// <summary>What it shows is no longer the same: something was bought or drawn anew.</summary>
    public event Action? Changed;

    /// <summary>It was answered for good; raised before the answer has its effects, so that their windows open on their own.</summary>
    public event Action? Closed;

    /// <summary>Asked and not yet closed. Every answer begins by looking here, so that a second click does nothing.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>The answers that would be accepted now; never none.</summary>
    public abstract IEnumerable<Answer> Answers { get; }

    /// <summary>Puts it before the player; the flow goes on with <paramref name="then"/>, exactly once.</summary>
    public void Ask(Action? then = null)
    {
        this.then = then;
        IsOpen = true;
        RunStage.Current.Ask(this);
    }

    /// <summary>Its scene is being left: it takes no more answers, and its flow does not go on.</summary>
    public void Drop()
    {
        if (IsOpen)
        {
            IsOpen = false;
            Closed?.Invoke();
        }
    }

    /// <summary>Closes it and goes on with the flow; nothing when it is closed already.</summary>
    protected void Finish() => Finish(static done => done());

    /// <summary>
    /// Closes it, then runs the answer's effect, which may ask further prompts; the flow goes on when it reports its end.
    /// </summary>
    protected void Finish(Action<Action> effect)
    {
        if (IsOpen)
        {
            Drop();
            effect(GoOn);
        }
    }

    protected void NotifyChanged() => Changed?.Invoke();

    /// <summary>Says why an answer is not accepted.</summary>
    protected static bool Refuse(string tipKey)
    {
        RunStage.Tip(tipKey);
        return false;
    }

    private void GoOn()
    {
        (var next, then) = (then, null);
        next?.Invoke();
    }
}
