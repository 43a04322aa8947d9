/*
 * Lets the player take one of a level's awards or pass them up for gold. Show fills the shared
 * page and binds each slip to Prompt.Take, while Pass asks first and then calls Prompt.Pass.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A level's awards: one of them, or gold.</summary>
public abstract class LevelAwardWindow<T> : PromptWindow<T> where T : LevelAwardPrompt
{
    public LevelUpPage Page { get; set; } = null!;

    public Label GiveUpAward { get; set; } = null!;

    public void Pass() => RunAsking.BeforeGivingUp(Prompt.Pass);

    protected override void OnStarted()
    {
        base.OnStarted();

        // The tutorial goes on to teach what is chosen here.
        GiveUpAward.Object.Parent!.SetActive(!Guide.GuideManager.Instance.IsGuiding);
        // Raised after the way to give up has been shown or hidden, so guide listeners meet the
        // window in that state.
        EventCenter.instance.Raise(new Guide.GuideEventLevelUp());
    }

    protected override void Show()
    {
        Page.Show(Prompt);
        GiveUpAward.Text = $"{RunAsking.Text("GiveUpAwardAndGetCoin")}{AttributeIconType.Gold.GetIcon()}+{Prompt.Gold}";
        Page.Offers.Fresh(Prompt.Awards, (item, award, place) =>
        {
            var slip = item.Get<UpdateAwardItem>()!;
            // The closure keeps this slip's own award, so a click takes what the slip shows.
            slip.Offer("Offer" + place, () => Prompt.Take(award));
            slip.ShowItem(award);
        });
    }
}
