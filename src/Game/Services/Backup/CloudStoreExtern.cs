namespace Dusmere.Game;

/// <summary>A store of keys that the device itself keeps alike on all of its owner's devices.</summary>
public abstract class CloudStoreExtern
{
    public abstract void SaveByKey(string key, string text);

    public abstract void SaveByKey(string key, int number);

    /// <summary>Empty when there is nothing under the key.</summary>
    public abstract string ReadByKey(string key);

    public abstract void RemoveByKey(string key);

    public abstract void ClearAllKey();
}
