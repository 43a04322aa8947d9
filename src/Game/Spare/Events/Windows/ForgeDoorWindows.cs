/*
 * Gives a ForgeDoorPrompt its window: both choices pass straight to the prompt, and a subclass
 * writes the gift's caption. On its start the window also raises a guide event that carries Leave
 * and TakeGift as the actions to use.
 */
namespace Dusmere.Game;

using Dusmere.Guide;

/// <summary>The badger before he goes to his anvil.</summary>
public abstract class ForgeDoorWindow<T> : HouseWindow<T> where T : ForgeDoorPrompt
{
    public ActionButton BtnGift { get; set; } = null!;

    public void Forge() => Prompt.Forge();

    public void TakeGift() => Prompt.TakeGift();

    protected override void OnStarted()
    {
        base.OnStarted();
        EventCenter.instance.Raise(new GuideEventShowHealthPool(Leave, TakeGift));
    }
}

[TemplatePath("PopWindow/UISmithyPanel")]
public sealed class UISmithyPanel : ForgeDoorWindow<SmithyPrompt>
{
    protected override void Show() => BtnGift.Show($"{Text("house_sweep")} +{Prompt.Amount.ToCoinStr()}");
}

[TemplatePath("PopWindow/UIBlackSmithPanel")]
public sealed class UIBlackSmithPanel : ForgeDoorWindow<BlackSmithPrompt>
{
    protected override void Show()
    {
        BtnGift.Show($"{Text("house_warm")} {QellExternsion.GetIcon("Hp")}+{Prompt.Amount}");
        // Set only on a prompt made by Again, so the first visit is silent.
        if (Prompt.IsReturn)
        {
            AudioManager.Shot("xuyuanchi");
        }
    }
}
