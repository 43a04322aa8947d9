namespace Dusmere.Game;

// What no command of a story asks for.
public sealed partial class RandomEventEffectDelegates
{
    public int GetCardValue(int id) => ConfigureManager.Instance.GetNewCard(id)?.cost ?? 0;

    public void LossCard(int cardId) => Deck.DeleteCard(cardId, isNotify: true, checkAch: true);

    public void RandomUpgradeCard() => Deck.RandomUpgradeCardLevel();
}
