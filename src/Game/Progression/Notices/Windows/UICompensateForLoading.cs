namespace Dusmere.Game;

/// <summary>Tells of the amends that the account has just received for a tale that would not open.</summary>
[TemplatePath("PopWindow/UICompensateForLoading")]
public sealed class UICompensateForLoading : CompensationWindow
{
    protected override string Reason => LocalizationManager.Instance.GetString("UICompensateForLoading");
}
