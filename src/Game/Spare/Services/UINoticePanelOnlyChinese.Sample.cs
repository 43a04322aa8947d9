namespace Dusmere.Game;

internal sealed class UINoticePanelOnlyChineseSample : WindowSample<UINoticePanelOnlyChinese>
{
    public override string? WayOut => "BtnRight";

    protected override void Fill(UINoticePanelOnlyChinese window) => window.SetInfo(
        Text("CFTipTitleCertification"), Text("CFTipDesc1"), Text("CFBtnGotoCertificate"), Text("CFBtnOpenGuestMode"), false, null, null);
}
