namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The whole content of a table file: its rows in file order.</summary>
public partial class RowList<TRow> : IMessage
    where TRow : class, IRow, new()
{
    public List<TRow> list { get; } = [];

    /// <summary>Fields that a table file doesn't have; written back after the rows.</summary>
    public List<byte>? UnknownFields { get; set; }

    public void Read(WireReader reader)
    {
        while (reader.NextField())
        {
            if (reader.Field == 1)
            {
                list.Add(reader.ReadMessage(new TRow()));
            }
            else
            {
                reader.KeepField(UnknownFields ??= []);
            }
        }
    }

    public void Write(WireWriter writer)
    {
        foreach (var row in list)
        {
            writer.WriteMessage(1, row);
        }

        if (UnknownFields != null)
        {
            writer.WriteRaw(UnknownFields);
        }
    }
}
