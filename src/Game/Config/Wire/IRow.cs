namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>One row of a configuration table.</summary>
public interface IRow : IMessage;

/// <summary>A row that is found by its key.</summary>
public interface IRow<out TKey> : IRow
{
    TKey proro_key_1 { get; }
}

/// <summary>The whole content of a table file.</summary>
public interface IRowList<TRow> : IMessage
    where TRow : IRow
{
    List<TRow> list { get; }
}

/// <summary>Does something with each table, given its row and list types.</summary>
public interface IConfigTableVisitor
{
    void Visit<TRow, TList>(string name)
        where TRow : class, IRow, IMessage<TRow>, new()
        where TList : class, IRowList<TRow>, new();
}
