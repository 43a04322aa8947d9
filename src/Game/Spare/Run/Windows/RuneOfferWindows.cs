namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Up to three runes on slips; a click takes one.</summary>
public abstract class RuneOfferWindow<T> : PromptWindow<T> where T : RuneOfferPrompt
{
    /// <summary>Each item is an <see cref="UpdateAwardItem"/>.</summary>
    public UIContainer Offers { get; set; } = null!;

    public virtual void Leave() => Prompt.Skip();

    protected override void Show() => Offers.Fresh(Prompt.Runes, (item, rune, place) =>
    {
        var slip = item.Get<UpdateAwardItem>()!;
        slip.Offer("Offer" + place, () => Prompt.Take(rune));
        slip.ShowItem(rune);
    });

    protected override void OnBack() => Leave();
}

[TemplatePath("PopWindow/UIChooseRune")]
public sealed class UIRuneThree : RuneOfferWindow<RuneOfThreePrompt>;

/// <summary>With the hero beside the offers; leaving asks first.</summary>
[TemplatePath("PopWindow/UISlectRune")]
public sealed class UISlectRune : RuneOfferWindow<RunePoolPrompt>
{
    public Image img_Hero { get; set; } = null!;

    public override void Leave() => RunAsking.BeforeGivingUp(Prompt.Skip);

    protected override void Show()
    {
        img_Hero.Sprite = PlayerData.Instance.Job.GetHeroPicture();
        base.Show();
    }
}
