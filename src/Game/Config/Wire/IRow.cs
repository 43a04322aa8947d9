namespace Dusmere.Game;

/// <summary>One row of a configuration table.</summary>
public interface IRow : IMessage;

/// <summary>A row that is found by its key.</summary>
public interface IRow<out TKey> : IRow
{
    TKey proro_key_1 { get; }
}

/// <summary>A row that is found by two keys, the outer one first.</summary>
public interface ITwoKeyRow : IRow<int>
{
    int proro_key_2 { get; }
}
