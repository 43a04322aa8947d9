namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What stands around the cards of a choice: the request, the count, and buttons to confirm and to look at the battle first.</summary>
public sealed class UISelectPanel : Component, IInterfaceElement
{
    private bool isLooking;

    /// <summary>A choice is open, but put aside for a look at the battle.</summary>
    public static bool isLookBattle => BattleViewManager_Cards.Instance?.Choice.Panel.isLooking == true;

    /// <summary>The shade and all on it but the cards.</summary>
    public SceneObject Sheet { get; set; } = null!;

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

    internal void Show(KeyedText request, int needSelectCount)
    {
        // A request that names no number of its own means that of the choice.
        object number = request.Argument is int own ? own : needSelectCount;
        Arrange(isShown: true, isLookingNow: false);
        TextTitle.SetTextByKey(request.Key, number is int.MaxValue ? LocalizationManager.Instance.GetString("UISelectAny") : number);
        ShowProgress(0, needSelectCount, isValid: false);
    }

    internal void ShowProgress(int chosen, int needSelectCount, bool isValid)
    {
        TextProgress.SetTextByKey(needSelectCount == int.MaxValue ? "UISelectProgressAny" : "UISelectProgress", chosen, needSelectCount);
        BtnEnsure.Interactable = isValid;
    }

    internal void Hide() => Arrange(isShown: false, isLookingNow: false);

    private void Arrange(bool isShown, bool isLookingNow)
    {
        isLooking = isLookingNow;
        Sheet.SetActive(isShown);
        Cards.SetActive(!isLookingNow);
        btnWatchCard.SetActive(isLookingNow);
    }
}
