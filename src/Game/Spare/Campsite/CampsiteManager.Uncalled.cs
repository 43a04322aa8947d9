namespace Dusmere.Game;

public sealed partial class CampsiteManager
{
    /// <summary>Notes that a building's unlocking has been shown.</summary>
    public void SaveCampsiteBuildAniState(CampsiteBuildType type)
    {
        RecordOf(type)?.hasPlayUnlockAni = 1;
        Accounts.SaveAccountData();
    }
}
