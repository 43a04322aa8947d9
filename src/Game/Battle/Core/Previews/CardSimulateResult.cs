namespace Dusmere.Game;

/// <summary>What a preview of a card measured. The target is the side opposite to the card's owner.</summary>
public sealed class CardSimulateResult
{
    /// <summary>Layers of the target's shield after the play.</summary>
    public int shield { get; set; }

    /// <summary>Layers of the target's shield that the hits use up.</summary>
    public int ShieldTaken { get; set; }

    public int poison { get; set; }

    public int specialBuffLayerBefore { get; set; }

    public int specialBuffLayerAfter { get; set; }

    public int hp { get; set; }

    public int maxHp { get; set; }

    public int damage { get; set; }

    /// <summary>HP that the play takes from the target.</summary>
    public int CardDamagePoint { get; set; }

    /// <summary>Shield that the play gives the owner.</summary>
    public int cardShieldPoint { get; set; }

    public int actionCost { get; set; }

    public int mpCost { get; set; }

    public int dizziness { get; set; }

    /// <summary>
    /// Its owner will not get to play it this turn. Only the preview of a whole turn finds that out; others leave it as it was.
    /// </summary>
    public bool IsLeftOver { get; set; }

    public bool isPlayerCard { get; set; }

    public string cardName { get; set; } = "";

    /// <summary>A preview filled this result.</summary>
    public bool IsInit { get; private set; }

    public int deltaSpecialBuff => specialBuffLayerAfter - specialBuffLayerBefore;

    /// <summary>Counts in what another card does after this one.</summary>
    public void Add(CardSimulateResult later)
    {
        damage += later.damage;
        CardDamagePoint += later.CardDamagePoint;
        ShieldTaken += later.ShieldTaken;
        cardShieldPoint += later.cardShieldPoint;
        dizziness += later.dizziness;
        (hp, maxHp, shield, poison, specialBuffLayerAfter) =
            (later.hp, later.maxHp, later.shield, later.poison, later.specialBuffLayerAfter);
    }

    /// <summary>The card has changed hands or come back since: it is to be previewed anew.</summary>
    public void Forget() => IsInit = false;

    public void InitValue(bool isPlayerCard)
    {
        this.isPlayerCard = isPlayerCard;
        IsInit = true;
        damage = 0;
        CardDamagePoint = 0;
        ShieldTaken = 0;
        cardShieldPoint = 0;
        actionCost = 0;
        mpCost = 0;
        dizziness = 0;
    }
}
