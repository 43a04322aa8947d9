namespace Dusmere.Game;

public sealed partial class PlayerData
{
    /// <summary>Writes the hero's whole deck into the account's book of cards.</summary>
    public void CreateNewHeroData() => AccountDataManager.Instance.UnLockCard(Hero.cards);
}
