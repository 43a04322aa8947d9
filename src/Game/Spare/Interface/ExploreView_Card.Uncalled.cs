namespace Dusmere.Game;

public sealed partial class ExploreView_Card
{
    /// <summary>Blackens the card: it is not known yet.</summary>
    public void MaskCard() => cardFace.SetMasked(true);

    public void UnMaskCard() => cardFace.SetMasked(false);
}
