namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;

public sealed partial class MapDataManager
{
    private const int SamuraiFloor = 2;

    /// <summary>
    /// Gives what the floor holds for a newcomer, once a map: all of it is saved together with the mark that it was given.
    /// </summary>
    public void GetLevelReward(Action then)
    {
        WakeSamurai();
        if (mapData is not { LevelRunes: 0 } map)
        {
            then();
            return;
        }

        RunSave.AsOne(
            done =>
            {
                RandManager.Instance.RefreshSeedWithGift(null);

                // Before the mark: the floor's curse only comes to a map that has given nothing yet.
                DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnMapDataInitFinish);
                map.LevelRunes = 1;
                if (Run.Floor.level != 1)
                {
                    HeroExtern.PasslayerHpRegain(Run.Hero);
                    HeroExtern.PassLayerGoldReward();
                }

                GiveJobResource(() => ExecuteLevelExp(done));
            },
            then);
    }

    private static void GiveJobResource(Action then)
    {
        if (JobDataExtern.isNecromancer(Run.Job))
        {
            Run.AddPsionoc(Run.Floor.rewardPsionicNum);
            new PsionicGainNotice(Run.Floor.rewardPsionicNum).Ask(then);
        }
        else if (JobDataExtern.isElementsMage(Run.Job) && ConfigureManager.Instance.GetExploreSecene(Run.Floor.secene) is { } scene)
        {
            var elements = ElementsExtern.SumElements(
                HeroExtern.RandomElements(Run.Hero, scene.RandomElementsNum),
                scene.ElementsFixDrop.ToElementsInfo('|'));
            HeroExtern.AddElements(Run.Hero, elements);
            new ElementsGainNotice(elements).Ask(then);
        }
        else
        {
            then();
        }
    }

    private static void ExecuteLevelExp(Action then)
    {
        if (Run.Floor.level == 1)
        {
            HeroExtern.AddStartExp(() => StartRuneOffer.CheckInitialRune(then));
        }
        else
        {
            HeroExtern.AddPassDungeonExp(then);
        }
    }

    /// <summary>Whoever reaches the second floor of the sweet tale may play the samurai.</summary>
    private static void WakeSamurai()
    {
        var account = AccountDataManager.Instance;
        if (Run.Floor.level == SamuraiFloor && DataCenter.Instance.IsNorMalMode() && Run.Hero.difficulty == 0
            && account.GetJob((int)Job_Type.Samurai) is { } samurai && !JobDataExtern.IsUnLock(samurai)
            && ConfigureManager.Instance.GetJob(Job_Type.Samurai) is { } row)
        {
            ShopItemManager.Instance.AddShopItem(row.RmbItemID, isNeedPopwindow: false, 1);
            account.AccountData.NeedPopUnlockSamuraiAni = 1;
            account.SaveAccountData();
        }
    }
}
