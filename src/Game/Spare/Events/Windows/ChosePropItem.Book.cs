namespace Dusmere.Game;

public sealed partial class ChosePropItem
{
    /// <summary>A rune as a book shows it: one that is not unlocked is grey, and keeps what it does to itself.</summary>
    public void ShowRuneBookItem(int id, bool isUnlock)
    {
        if (ConfigureManager.Instance.GetRune(id) is { } rune)
        {
            Show(rune.GetSprite(), rune.GetName(), isUnlock ? rune.GetDoc() : Texts.GetString("UILock"));
            Icon.Material = isUnlock ? null : MatExtern.GetLockMat();
        }
    }
}
