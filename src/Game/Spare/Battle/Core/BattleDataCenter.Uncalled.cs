namespace Dusmere.Game;

public sealed partial class BattleDataCenter
{
    /// <summary>The preference key kept free for the battle archive, which is switched off.</summary>
    public const string KEY2SAVE = "ARCHIVE_BattleDataCenter";

    public BattleStepData_Round? CurrentRound => battleInfo?.CurrentRound;

    public void ProcessBattleResultData(bool isWin) => new Spoils(this).FillResult(isWin);

    public void ProcessPlayerData(bool isWin) => new Spoils(this).GiveHeroBack(isWin);

    public BattleData_Buff? GetBuffById(ulong id)
    {
        if (!allBuffs.TryGet(id, out var buff))
        {
            Debug.LogErrorFormat("no buff instance id : {0}", id);
        }

        return buff;
    }
}
