namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Takes a name and an identification number, and has them verified.</summary>
[TemplatePath("PopWindow/UICertificatePanel")]
public sealed class UICertificatePanel : PopupWindow
{
    public UICertificatePanel() => isOpaque = false;

    public SceneObject CertificatePart { get; set; } = null!;

    public SceneObject TipSuccess { get; set; } = null!;

    public TextInput InputName { get; set; } = null!;

    public TextInput InputIdCard { get; set; } = null!;

    public void Commit() => CertificationManager.Instance.Query(InputName.Text, InputIdCard.Text, () =>
    {
        AntiAddictionManager.Instance.RefreshAntiLevel();

        // The window may have been closed while the service was thinking.
        CertificatePart.OrNone()?.SetActive(false);
        TipSuccess.OrNone()?.SetActive(true);
    });
}
