namespace Dusmere.Game;

public sealed partial class StopwatchManager
{
    /// <summary>Whether the watches tell their times.</summary>
    internal ref bool IsLogged => ref isLogged;

    public void Init(string tag) => InitAndStart(tag);
}
