/*
 * Draws the window of a house with a single offer. A subclass supplies the description and the
 * button's text; Show reads both, and turns the button pale if the prompt has a refusal. Accept
 * goes to the prompt in either case.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A small house beside a sheet with its one offer.</summary>
public abstract class HouseOfferWindow<T> : HouseWindow<T> where T : HouseOffer
{
    public Label DescText { get; set; } = null!;

    public ActionButton BtnYes { get; set; } = null!;

    protected abstract string Description { get; }

    protected abstract string YesText { get; }

    public void Accept() => Prompt.Accept();

    protected override void Show()
    {
        DescText.Text = CardText.Current.Emphasize(Description);
        BtnYes.Show(YesText, Prompt.Refusal is null);
    }
}
