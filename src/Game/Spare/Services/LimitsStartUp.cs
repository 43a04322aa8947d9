namespace Dusmere.Game;

/// <summary>How the limits for minors would begin in the home market. No start of the game calls it.</summary>
public static class LimitsStartUp
{
    public static void StartByCountry(this AntiAddictionManager limits) => CountryManager.Instance.ActionByCountry(
        InChina: () =>
        {
            Debug.Log("国内用户，需要实名认证及防沉迷系统");
            CertificationManager.Instance.Init();
            limits.RefreshHolidayState();
            limits.RefreshAntiLevel();
        },
        InForeign: static () => Debug.Log("国外用户，不需要实名认证系统"));
}
