namespace Dusmere.Game;

public sealed partial class BattleView_CardEvent
{
    /// <summary>Something lies over the battle, and keeps the player from his cards.</summary>
    public static bool IsHasUIOpera
    {
        get => BattleViewManager_Cards.Instance?.CardInput.IsCovered == true;
        set => BattleViewManager_Cards.Instance?.CardInput.IsCovered = value;
    }
}
