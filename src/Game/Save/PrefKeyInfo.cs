namespace Dusmere.Game;

public enum KeyValueType
{
    TypeInt = 0,
    TypeString = 1,
}

/// <summary>One preference key and its value, as a backup carries it.</summary>
public sealed record PrefKeyInfo(string KeyName, KeyValueType KeyType, string KeyValue, int KeyIntValue = 0);
