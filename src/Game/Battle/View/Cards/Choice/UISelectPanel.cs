namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// What stands around the cards of a choice: the request, the count, and buttons to confirm and to look at the battle first.
/// </summary>
public sealed class UISelectPanel : RefSingleton<UISelectPanel>, IInterfaceElement
{
    private int needSelectCount;
    private bool isLooking;

    /// <summary>A choice is open, but put aside for a look at the battle.</summary>
    public static bool isLookBattle => Instance?.isLooking == true;

    /// <summary>
    /// The shade and all on it but the cards. Its hole leaves the hero's board, on which his choice may rest, in the light and
    /// within the pointer's reach.
    /// </summary>
    public Stencil Sheet { get; set; } = null!;

    public SceneObject Cards { get; set; } = null!;

    public LocalizedText TextTitle { get; set; } = null!;

    public LocalizedText TextProgress { get; set; } = null!;

    public Button BtnEnsure { get; set; } = null!;

    /// <summary>Leads back from the look at the battle.</summary>
    public SceneObject btnWatchCard { get; set; } = null!;

    public void SetWatchBattleScene(bool watch)
    {
        Arrange(isShown: !watch, isLookingNow: watch);
        EventCenter.instance.Raise(new BattleEventMaskUI(isMask: !watch));
    }

    protected override void OnCreated()
    {
        this.Listen<BattleEventSetSelectPanel>(OnSetSelectPanel);
        this.Listen<BattleEventSetSelectPanelBtn>(OnSetSelectPanelBtn);
    }

    private void OnSetSelectPanel(BattleEventSetSelectPanel choice)
    {
        Arrange(choice.isShow, isLookingNow: false);
        if (choice.isShow)
        {
            Sheet.HoleSize = BattleUINew.Instance is { HasJobFeature: true } ? Sheet.HoleSize : Vector2.Zero;

            // A request that names no number of its own means that of the choice.
            needSelectCount = choice.needSelectCount;
            object number = choice.info.Argument is int own ? own : needSelectCount;
            TextTitle.SetTextByKey(
                choice.info.Key, number is int.MaxValue ? LocalizationManager.Instance.GetString("UISelectAny") : number);
            if (choice.IsForMonster)
            {
                TextTitle.SetTextByKey("UISelectForEnemy", TextTitle.Text);
            }
        }
    }

    private void OnSetSelectPanelBtn(BattleEventSetSelectPanelBtn choice)
    {
        TextProgress.SetTextByKey(
            needSelectCount == int.MaxValue ? "UISelectProgressAny" : "UISelectProgress", choice.Chosen, needSelectCount);
        BtnEnsure.Interactable = choice.isEnable;
    }

    private void Arrange(bool isShown, bool isLookingNow)
    {
        isLooking = isLookingNow;
        Sheet.Object.SetActive(isShown);
        Cards.SetActive(!isLookingNow);
        btnWatchCard.SetActive(isLookingNow);
    }
}
