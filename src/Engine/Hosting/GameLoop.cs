namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// Runs a game frame by frame. Order of a frame: answers of background work, scene change, input (<see cref="BeforeHooks"/>),
/// fixed steps, frame hooks, routines, tweens, late frame hooks, destruction, layout (<see cref="BeforeDraw"/>); then the host
/// draws and calls <see cref="EndFrame"/>, which wakes the routines that waited for the end of the frame. Started hooks run
/// between these, so that nothing gets a frame call, or is drawn, before it has started.
/// </summary>
public sealed class GameLoop
{
    private readonly HookList<IFrameHook> frameHooks = new(static c => ref c.FrameIndex);
    private readonly HookList<ILateFrameHook> lateFrameHooks = new(static c => ref c.LateFrameIndex);
    private readonly HookList<IFixedStepHook> fixedStepHooks = new(static c => ref c.FixedStepIndex);
    private readonly List<Component> toStart = [];
    private readonly List<IDestroyable> toDestroy = [];
    private readonly Stack<List<Component>> lists = new();
    private readonly Stack<List<Component>> builds = new();
    private readonly MainThread answers = GameContext.Current.Get<MainThread>();

    public GameLoop()
    {
        Scenes = new Scenes(this);
        Routines = new RoutineRunner(Clock);
        Tweens = new TweenRunner(Clock);
    }

    public static GameLoop Current => GameContext.Current.Get<GameLoop>();

    /// <summary>Raised at the beginning of a frame, before all hooks: the pointer and the keys tell here what has happened.</summary>
    public event Action? BeforeHooks;

    /// <summary>Raised after all hooks of a frame: layouts settle here, before anything is drawn.</summary>
    public event Action? BeforeDraw;

    public GameClock Clock { get; } = new();

    public Scenes Scenes { get; }

    public RoutineRunner Routines { get; }

    public TweenRunner Tweens { get; }

    /// <summary>Counts up when objects come, go or change their order: drawing lists are sorted anew then.</summary>
    public int OrderVersion { get; private set; }

    /// <summary>Counts up when rectangles or texts change their size: layouts settle anew then.</summary>
    public int SizeVersion { get; private set; }

    internal bool IsBuilding => builds.Count > 0;

    /// <summary>Runs one frame up to the point where it can be drawn.</summary>
    public void Frame(double seconds)
    {
        Clock.Advance(seconds);
        answers.Run();
        Scenes.RunPending();
        RunStarts();
        BeforeHooks?.Invoke();
        for (int i = Clock.PendingFixedSteps; i > 0; i--)
        {
            RunStarts();
            fixedStepHooks.Run(static hook => hook.OnFixedStep());
            Routines.RunFixedStep();
        }

        RunStarts();
        frameHooks.Run(static hook => hook.OnFrame());
        Routines.RunFrame();
        Tweens.Run(Clock.Delta);
        RunStarts();
        lateFrameHooks.Run(static hook => hook.OnLateFrame());
        RunDestruction();
        BeforeDraw?.Invoke();
    }

    public void EndFrame() => Routines.RunEndOfFrame();

    /// <summary>
    /// Builds a whole tree before any of its hooks runs: all created-hooks follow when the outermost build ends,
    /// then the enabled ones. An object that was active when built gets its created-hook even if another hook hides it meanwhile.
    /// </summary>
    public void Build(Action build)
    {
        builds.Push(RentList());
        List<Component> built;
        try
        {
            build();
        }
        finally
        {
            built = builds.Pop();
        }

        if (builds.TryPeek(out var outer))
        {
            outer.AddRange(built);
            ReturnList(built);
            return;
        }

        built.RemoveAll(static c => !c.Object.IsActive);
        foreach (var component in built)
        {
            SceneObject.Awaken(component);
        }

        foreach (var component in built)
        {
            component.Object.RefreshComponent(component);
        }

        ReturnList(built);
    }

    internal void NoteBuilt(Component component) => builds.Peek().Add(component);

    internal void NoteOrderChange() => OrderVersion++;

    internal void NoteSizeChange() => SizeVersion++;

    internal void Register(Component component)
    {
        if (!component.IsStarted)
        {
            toStart.Add(component);
        }

        frameHooks.Add(component);
        lateFrameHooks.Add(component);
        fixedStepHooks.Add(component);
    }

    internal void Unregister(Component component)
    {
        frameHooks.Remove(component);
        lateFrameHooks.Remove(component);
        fixedStepHooks.Remove(component);
    }

    internal void DestroyLater(IDestroyable target) => toDestroy.Add(target);

    internal void DestroyAfter(SceneObject target, float seconds) => Tweens.Delay(seconds, () =>
    {
        if (target.IsAlive())
        {
            target.Destroy();
        }
    });

    /// <summary>Runs the started-hooks that are due, also of components that other started-hooks bring.</summary>
    internal void RunStarts()
    {
        for (int i = 0; i < toStart.Count; i++)
        {
            var component = toStart[i];
            if (component is { IsOn: true, IsStarted: false, IsDying: false } && !component.Object.IsDying)
            {
                component.IsStarted = true;
                component.Guard(static c => c.OnStarted());
            }
        }

        toStart.Clear();
    }

    internal void RunDestruction()
    {
        for (int i = 0; i < toDestroy.Count; i++)
        {
            if (toDestroy[i] is SceneObject target)
            {
                target.DestroyNow();
            }
            else
            {
                ((Component)toDestroy[i]).DestroyNow();
            }
        }

        toDestroy.Clear();
    }

    internal List<Component> RentList() => lists.TryPop(out var list) ? list : [];

    internal void ReturnList(List<Component> list)
    {
        list.Clear();
        lists.Push(list);
    }
}
