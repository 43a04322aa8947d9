namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Confirms a choice of cards on a table whose panel has no button for that. It shows itself while a choice is open.</summary>
public sealed class ConfirmButtonClick : Component, IInterfaceElement, IFrameHook
{
    private bool clickable;

    public SceneObject SelectButton { get; set; } = null!;

    public SceneObject textMeshEnable { get; set; } = null!;

    public SceneObject textMeshDisable { get; set; } = null!;

    private static BattleView_SelectZone? Choice => BattleViewManager_Cards.Instance?.Choice;

    public void SetClickable(bool isClickable)
    {
        clickable = isClickable;
        textMeshEnable.SetActive(isClickable);
        textMeshDisable.SetActive(!isClickable);
    }

    public void OnSubmit()
    {
        if (clickable)
        {
            Choice?.Close();
        }
        else
        {
            Debug.Log("Not yet clickable");
        }
    }

    public void OnFrame()
    {
        SelectButton.SetActive(Choice is { IsOpen: true } && !UISelectPanel.isLookBattle);
        SetClickable(Choice is { IsOpen: true, IsValid: true });
    }
}
