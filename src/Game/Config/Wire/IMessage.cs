namespace Dusmere.Game;

/// <summary>A record in the Protocol Buffers wire form.</summary>
public interface IMessage
{
    /// <summary>Fills the record with the fields up to the reader's end; lists grow, sub-records are merged.</summary>
    void Read(WireReader reader);

    void Write(WireWriter writer);
}

/// <summary>A record that can be copied with everything below it.</summary>
public interface IMessage<out T> : IMessage
{
    T Clone();
}
