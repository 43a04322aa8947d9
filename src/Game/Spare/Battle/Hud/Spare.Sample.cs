/*
 * Gives three windows enough made-up state to be shown. Prepare writes into the shared account or
 * hero data, while Fill works on the window itself. For the victory window the order matters, as
 * ExcutePop reads the battle result that Prepare has stored.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

internal sealed class BattleRewardUISample : WindowSample<BattleRewardUI>
{
    protected override void Fill(BattleRewardUI window) => window.SetInfo(1101);
}

internal sealed class UIBattleLoseSample : WindowSample<UIBattleLose>
{
    public override SampleStage Stage => SampleStage.Battle;

    public override string? WayOut => null;

    protected override void Prepare() => AccountDataManager.Instance.AccountData.resurgenceCoin = 2;
}

internal sealed class UIBattleClearSample : WindowSample<UIBattleClear>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => PlayerData.Instance.Hero.battleResult = new BattleResult
    {
        rewardMonId = 1101,
        rewardGoldNum = 128,
        rewardExpNum = 50,
        isDropMeteor = 1,
        isHaveGoldToGet = 1,
        isHaveCardToGet = 1,
        isHaveDeleteToGet = 1,
        isHaveElementToGet = 1,
        isHaveMedicineToGet = 1,
        calculateStep = BattleCalculateStep.CalculateEnd,
    };

    protected override void Fill(UIBattleClear window)
    {
        window.OnGetGold += static gold => PlayerData.Instance.AddCoin(gold);
        // Gold is already struck off when its experience arrives, so this closes the window if
        // gold was the last reward.
        window.OnGetExp += _ => window.SpecialClose();
        window.OnGetAward += window.SpecialClose;
        window.OnGetDeleteAward += () => StrikeOff(window.BtnDeleteCard);
        window.OnGetElement += () => StrikeOff(window.BtnGetElement);
        window.OnGetMedicine += () => StrikeOff(window.BtnGetMedicine);
        window.ExcutePop();

        // Needed for rewards whose flag the window leaves standing; the card clears its own before
        // OnGetAward.
        void StrikeOff(RewardButton reward)
        {
            reward.IsWaiting = false;
            window.SpecialClose();
        }
    }
}
