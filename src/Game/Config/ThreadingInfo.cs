namespace Dusmere.Game;

/// <summary>One table on its way from file to memory. The record is also the table's lock.</summary>
internal sealed class ThreadingInfo(ConfigTable table)
{
    public ConfigTable Table { get; } = table;

    /// <summary>The table is parsed, or is being parsed by the look-up that claimed it.</summary>
    public bool Loaded { get; set; }

    /// <summary>A look-up took the table over; its worker has nothing left to do but count it.</summary>
    public bool Cancel { get; set; }
}
