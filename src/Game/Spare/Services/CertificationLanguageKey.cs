namespace Dusmere.Game;

/// <summary>The keys of what the identity check and the limits for minors say.</summary>
internal static class CertificationLanguageKey
{
    public const string TipNoInputIdCardOrName = "CFTipNoInputIdCardOrName";
    public const string TipIllegalIdCard = "CFTipIllegalIdCard";
    public const string TipNotMatch = "CFTipNotMatch";
    public const string TipCertificateSuccess = "CFTipCertificateSuccess";
    public const string TipCertificateFail = "CFTipCertificateFail";

    public const string TipTitleCertification = "CFTipTitleCertification";

    /// <summary>Asks who the player is.</summary>
    public const string TipDesc1 = "CFTipDesc1";
    public const string BtnGotoCertificate = "CFBtnGotoCertificate";
    public const string BtnOpenGuestMode = "CFBtnOpenGuestMode";

    public const string TipTitleNotice = "CFTipTitleNotice";

    /// <summary>A guest wants to buy.</summary>
    public const string TipDesc2 = "CFTipDesc2";

    /// <summary>A minor wants to buy.</summary>
    public const string TipDesc3 = "CFTipDesc3";

    /// <summary>A minor's time is up.</summary>
    public const string TipDesc4 = "CFTipDesc4";

    /// <summary>A guest's time is up.</summary>
    public const string TipDesc5 = "CFTipDesc5";

    /// <summary>The player goes on as a guest.</summary>
    public const string TipDesc6 = "CFTipDesc6";

    /// <summary>The player has turned out to be a minor.</summary>
    public const string TipDesc7 = "CFTipDesc7";

    /// <summary>What a minor has spent this month, and may spend.</summary>
    public const string TipDesc8 = "CFTipDesc8";
}
