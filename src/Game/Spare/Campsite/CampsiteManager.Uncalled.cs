namespace Dusmere.Game;

public sealed partial class CampsiteManager
{
    public CampsiteNode? FindNode(int lane, int place) => Nodes.Find(node => node.SignY == place && node.SignX.Contains(lane));

    /// <summary>Notes that a building's unlocking has been shown.</summary>
    public void SaveCampsiteBuildAniState(CampsiteBuildType type)
    {
        RecordOf(type)?.hasPlayUnlockAni = 1;
        Accounts.SaveAccountData();
    }
}
