namespace Dusmere.Game;

public sealed partial class BattleData_Buff
{
    /// <summary>The buff was given during the card play that is still going on.</summary>
    public bool IsBirthCardAction() =>
        fromIntention is not null && Role.dataCenter.RoundOrNull is { } round
        && fromIntention.nRound == round.RoundNum && fromIntention.nCard == round.nCard;

    /// <summary>Takes the buff off its role.</summary>
    public void Destroy() => Role.setBuffLayer(buffID, 0);
}
