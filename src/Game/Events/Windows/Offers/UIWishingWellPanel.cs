/*
 * Words the wishing well's offer, and has Leave ask for confirmation first when the prompt calls
 * for it.
 */
namespace Dusmere.Game;

[TemplatePath("PopWindow/WishingWellPanel")]
public sealed class UIWishingWellPanel : HouseOfferWindow<WishingWellPrompt>
{
    protected override string Description => Text("WishingWell_desc");

    protected override string YesText => Text("WishingWell_confirm", Prompt.CostPrice);

    public override void Leave()
    {
        if (Prompt.AsksBeforeLeaving)
        {
            PopupWindowManager.Instance.PopBuildTwiceConfirm(Prompt.Leave);
        }
        else
        {
            Prompt.Leave();
        }
    }

    /// <summary>
    /// The back key goes straight to the prompt, without the question that Leave may ask.
    /// </summary>
    protected override void OnBack() => Prompt.Leave();
}
