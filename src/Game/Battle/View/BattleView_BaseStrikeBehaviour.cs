namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// A part of the battle's screen with a set-up and a tear-down. Its relatives below hear one, two or three kinds of command.
/// </summary>
public abstract class BattleView_BaseStrikeBehaviour : Component
{
    /// <summary>What it listens to, also while it is hidden; all of it ends with the object.</summary>
    protected EventSubscriptions Listening { get; } = new(EventCenter.instance);

    /// <summary>Runs once the command handlers are registered.</summary>
    protected virtual void Awake_Battle()
    {
    }

    /// <summary>Runs once all handlers are removed.</summary>
    protected virtual void Destroy_Battle()
    {
    }

    protected override void OnCreated() => Awake_Battle();

    protected override void OnDestroyed()
    {
        Listening.RemoveAll();
        Destroy_Battle();
    }
}

/// <summary>Hears every command of exactly this class, of both sides, when the replay reaches it.</summary>
public abstract class BattleView_BaseStrikeBehaviour<T> : BattleView_BaseStrikeBehaviour where T : BaseBattleStrikeCommand
{
    protected abstract void StrikeEventHandler(T evt);

    protected override void OnCreated()
    {
        Listening.Add<T>(StrikeEventHandler);
        base.OnCreated();
    }
}

public abstract class BattleView_BaseStrikeBehaviour<T, T1> : BattleView_BaseStrikeBehaviour<T>
    where T : BaseBattleStrikeCommand where T1 : BaseBattleStrikeCommand
{
    protected abstract void StrikeEventHandler2(T1 evt);

    protected override void OnCreated()
    {
        Listening.Add<T1>(StrikeEventHandler2);
        base.OnCreated();
    }
}

public abstract class BattleView_BaseStrikeBehaviour<T, T1, T2> : BattleView_BaseStrikeBehaviour<T, T1>
    where T : BaseBattleStrikeCommand where T1 : BaseBattleStrikeCommand where T2 : BaseBattleStrikeCommand
{
    protected abstract void StrikeEventHandler3(T2 evt);

    protected override void OnCreated()
    {
        Listening.Add<T2>(StrikeEventHandler3);
        base.OnCreated();
    }
}
