namespace Dusmere.Game;

public sealed partial class PlayerData
{
    /// <summary>Worn, or on offer in a level-up that still waits.</summary>
    public bool IsHaveRune(int rid) => Hero.EquipRunes.Contains(rid) || Job._lvlups.Exists(offer => offer.runes.Contains(rid));

    public void CloseAutoTriggerMonster() => SetAutoTrigger(0);
}
