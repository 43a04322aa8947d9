namespace Dusmere.Game;

using System;

/// <summary>Marks around the loading of object sets, for a profiler to hook into; on their own they do nothing.</summary>
public sealed class EasyCounter : Singleton<EasyCounter>, IDisposable
{
    public EasyCounter()
    {
    }

    public EasyCounter(string text) => this.text = text;

    public string text { get; } = string.Empty;

    public void Start(string key)
    {
    }

    public void End(string key)
    {
    }

    public void Dispose()
    {
    }
}
