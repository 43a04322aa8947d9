namespace Dusmere.Game;

/// <summary>A card that has come into the deck; confirming sends it there.</summary>
[TemplatePath("PopWindow/UIGetNewCard")]
public sealed class UIGetNewCard : PromptWindow<CardGainNotice>
{
    /// <summary>In fast fights a picked card goes into the deck by itself.</summary>
    private const float SecondsOfPicked = 1.2f;

    public CardItem Card { get; set; } = null!;

    public void ClickAnywhere()
    {
        if (Prompt.IsPicked)
        {
            PutInDeck();
        }
    }

    public void PutInDeck()
    {
        if (Prompt.IsOpen)
        {
            Card.GetCardInBag();
            Prompt.Confirm();
        }
    }

    protected override void Show()
    {
        AudioManager.Shot("kabao");
        Card.ShowCard(Prompt.Card);
        Card.ExtraDescSetActive(true);
        Card.Get<OpenCardEffects>()?.openEffects(Prompt.Card);
        if (Prompt.IsPicked && BattleAnimData.IsFastChosen && !Guide.GuideManager.Instance.IsGuiding)
        {
            TimerManager.Instance.addDelayTimerf(SecondsOfPicked, _ => PutInDeck(), this);
        }
    }

    protected override void OnBack() => PutInDeck();
}
