/*
 * Starts a second generator from the State this one has reached.
 */
namespace Dusmere.Game;

public sealed partial class SeededRandom
{
    public SeededRandom Copy() => new() { State = State };
}
