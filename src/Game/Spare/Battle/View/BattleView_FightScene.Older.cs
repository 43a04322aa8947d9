/*
 * Swaps in the older replay while the new animation system is switched off; otherwise the replay
 * passed in stays as it is.
 */
namespace Dusmere.Game;

public sealed partial class BattleView_FightScene
{
    static partial void ChooseReplay(ref IReplay replay)
    {
        if (!BattleConfig.Instance.isUsingNewBattleAnimSys)
        {
            replay = new LogicFrameDataManager();
        }
    }
}
