namespace Dusmere.Game;

/// <summary>Covers everything until the opening film is over.</summary>
[TemplatePath("PopWindow/UIMask")]
public sealed class UIMask : UIPopupTipsWindow
{
    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<UIEventCloseMask>(CloseThisWindow);
    }

    private void CloseThisWindow(UIEventCloseMask e) => Close();
}
