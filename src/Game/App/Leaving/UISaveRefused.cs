namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Tells who leaves that nothing could be written, and why. He tries again, stays, or leaves all the same.</summary>
[TemplatePath("PopWindow/UISaveRefused")]
public sealed class UISaveRefused : Dialog
{
    public Label Reason { get; set; } = null!;

    public void Tell(StoreProblem refusal) =>
        Reason.Text = TextForm.Fill(LocalizationManager.Instance.GetString(SaveNotices.TextKeyOf(refusal)), "", DataFolder.Current);

    public void TryAgain() => WayOut.Take();

    public void LeaveAnyway() => Host.Current?.Quit();

    public override bool OnBackKey()
    {
        Close();
        return true;
    }
}
