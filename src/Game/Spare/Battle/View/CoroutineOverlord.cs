namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// Two queues for routines of the battle screen, one for moves of cards and one for their effects. The game itself queues none.
/// </summary>
public sealed class CoroutineOverlord : RefSingleton<CoroutineOverlord>, IFrameHook
{
    public CoroutineOverlord() => (CardsManipQueue, CardsEffectQueue) = (new RoutineQueue(this), new RoutineQueue(this));

    public static CoroutineOverlord? All => Instance;

    public RoutineQueue CardsManipQueue { get; }

    public RoutineQueue CardsEffectQueue { get; }

    public void AddToQueue(QueueSetting toAdd, bool fromHead)
    {
        LogTime.LogStepTime($"CO:add---{toAdd.typeOrder}");
        CardsManipQueue.Add(toAdd, fromHead);
    }

    public void AddToEffectQueue(QueueSetting toAdd, bool fromHead) => CardsEffectQueue.Add(toAdd, fromHead);

    public bool Contains(ActionType action) => CardsManipQueue.Contains(action);

    public void ClearAll() => CardsManipQueue.Clear(_ => true);

    public void ClearType(ActionType typeOrder) => CardsManipQueue.Clear(entry => entry.typeOrder == typeOrder);

    public void EffectClearAll() => CardsEffectQueue.Clear(_ => true);

    public void PauseLogic() => CardsManipQueue.IsPaused = true;

    public void ResumeLogic() => CardsManipQueue.IsPaused = false;

    public void PauseEffect() => CardsEffectQueue.IsPaused = true;

    public void ResumeEffect() => CardsEffectQueue.IsPaused = false;

    public void PauseAll()
    {
        PauseLogic();
        PauseEffect();
    }

    public void ResumeAll()
    {
        ResumeLogic();
        ResumeEffect();
    }

    // For developers, Z holds the effects and X lets them go on.
    public void OnFrame()
    {
        var keys = DeveloperTools.Instance;
        if (keys.WentDown(Key.Z))
        {
            PauseEffect();
        }
        else if (keys.WentDown(Key.X))
        {
            ResumeEffect();
        }
    }
}
