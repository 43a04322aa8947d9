namespace Dusmere.Game;

using Dusmere.QellData;

// A level's rewards, given without a prompt.
public sealed partial class PlayerData
{
    /// <summary>Gives one of the offer's cards; the offer is done with that.</summary>
    public void ReceiveLvupAwardCard(Lvlup lvup, int cardID)
    {
        if (lvup.cards.Contains(cardID))
        {
            Hero.cards.Add(cardID);
            Job._lvlups.Remove(lvup);
        }
        else
        {
            Debug.LogErrorFormat("not found the card[{0}] in lvup Data", cardID);
        }
    }

    /// <summary>Gives an award; the offer goes on waiting.</summary>
    public void ReceiveLvupAwardStuff(int stuffID) => Tables.GetDropStaffConfig(stuffID)?.Apply(null);
}
