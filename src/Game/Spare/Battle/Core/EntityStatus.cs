namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>What somebody is in the middle of; <see cref="ActionPassCheck"/> tells what that keeps him from doing.</summary>
public sealed class EntityStatus
{
    private readonly SortedSet<Type> statuses = [];

    public enum Type
    {
        Drawing = 0,
        Dead = 1,
    }

    public void setStatus(Type status) => statuses.Add(status);

    public void removeStatus(Type status) => statuses.Remove(status);

    public Type[] get() => [.. statuses];
}
