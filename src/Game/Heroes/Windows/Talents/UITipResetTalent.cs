namespace Dusmere.Game;

/// <summary>Tells an older account, once, that its talents were taken back and paid back.</summary>
[TemplatePath("PopWindow/UITipResetTalent")]
public sealed class UITipResetTalent : Dialog
{
    public override bool OnBackKey()
    {
        Close();
        return true;
    }
}
