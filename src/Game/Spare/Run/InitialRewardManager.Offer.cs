namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;

public sealed partial class InitialRewardManager
{
    /// <summary>Offers one gift, unseen, on the first floor of a difficulty that has gifts; once a map.</summary>
    public void TriggerInitialPanelPop()
    {
        var run = PlayerData.Instance;
        if (run is not { currentDung.level: 1, CurrentMap: { LevelRunes: 0 } map })
        {
            return;
        }

        map.LevelRunes = 1;
        run.SaveData();
        if (DifficultyExtern.IsInitialRewardOpen(run.Rules)
            && ConfigureManager.Instance.GetAllInitialRewards().Values.ToList().RandMgrPop(popout: true, isUseSeed: true) is { } drawn)
        {
            new SealedGiftPrompt(drawn.ID).Ask();
        }
    }
}
