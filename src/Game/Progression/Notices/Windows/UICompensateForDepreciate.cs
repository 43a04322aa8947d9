namespace Dusmere.Game;

/// <summary>Tells of the amends that the account has just received for wares that have become cheaper.</summary>
[TemplatePath("PopWindow/UICompensateForDepreciate")]
public sealed class UICompensateForDepreciate : CompensationWindow
{
    protected override string Reason => LocalizationManager.Instance.GetString("UICompensateForDepreciate");
}
