namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The stage of this game's runs: an instant one, until the screens put theirs in.</summary>
public sealed class RunStage
{
    private IRunStage stage = new InstantRunStage();

    public static IRunStage Current
    {
        get => GameContext.Current.Get<RunStage>().stage;
        set => GameContext.Current.Get<RunStage>().stage = value;
    }

    /// <summary>Tells the player something in passing; nothing waits for it.</summary>
    public static void Tip(string key, params object[] arguments) => EventCenter.instance.Raise(new UIEventShowTip(key, arguments));
}
