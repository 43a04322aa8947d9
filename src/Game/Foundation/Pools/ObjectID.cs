namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Marks a copy with the number of the pool that made it.</summary>
public sealed class ObjectID : Component
{
    public int ID { get; set; } = -1;

    public void SetID(int id) => ID = id;

    public int GetID() => ID;
}
