namespace Dusmere.Guide;

using System;
using System.Collections.Generic;
using Dusmere.Game;

/// <summary>
/// A row of steps within one scene. Events of the game move it on, each only at the step that waits for it; the player's
/// clicks on the storyteller's windows end steps.
/// </summary>
public abstract class GuideStage
{
    /// <summary>The step of a stage that waits for its first event.</summary>
    protected const int NotBegun = -1;

    private EventSubscriptions? listening;
    private GuideManager? _manager;

    public int CurrentStep { get; private set; } = NotBegun;

    public IReadOnlyList<IGuideStep> Steps { get; private set; } = [];

    /// <summary>Makes the steps and begins to listen.</summary>
    public virtual void Init() => Steps = MakeSteps();

    /// <summary>Stops listening, and sets back what the stage has switched.</summary>
    public virtual void UnInit() => listening?.RemoveAll();

    /// <summary>Goes to where the stage begins.</summary>
    public abstract void LoadScene();

    public void Start(GuideManager manager)
    {
        CurrentStep = NotBegun;
        foreach (var step in Steps)
        {
            step.Restart();
        }

        _manager = manager;
    }

    /// <summary>Ends the step without beginning the next.</summary>
    public virtual void EndCurrent()
    {
        if (CurrentStep > NotBegun && CurrentStep < Steps.Count)
        {
            Steps[CurrentStep].TrueEnd();
        }
    }

    public void NextStep(params object?[] paras)
    {
        EndCurrent();
        if (++CurrentStep < Steps.Count)
        {
            Continue(paras);
        }
        else
        {
            _manager!.NextStage();
        }
    }

    public void Continue(object?[] paras) => Steps[CurrentStep].Start(paras);

    protected static void Raise(BaseEvent notice) => EventCenter.instance.Raise(notice);

    protected abstract IGuideStep[] MakeSteps();

    protected void On<T>(EventCenter.EventDelegate<T> handler)
        where T : BaseEvent => (listening ??= new EventSubscriptions(EventCenter.instance)).Add(handler);

    /// <summary>The event begins the step after this one, and hands it an argument.</summary>
    protected void NextOn<T>(int step, Func<T, object?>? argument = null)
        where T : BaseEvent => On<T>(notice => NextFrom(step, argument?.Invoke(notice)));

    protected void NextFrom(int step, object? argument = null)
    {
        if (CurrentStep == step)
        {
            NextStep(argument);
        }
    }

    /// <summary>The scene is being left. A player who was quicker than the stage skips what it had still to say.</summary>
    protected void Finish()
    {
        if (CurrentStep == Steps.Count - 2 && Steps[^1] is ClosingStep)
        {
            NextStep();
        }
        else
        {
            _manager!.NextStage();
        }
    }
}
