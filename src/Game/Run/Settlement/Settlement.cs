/*
 * Pays the hero's last victory as a chain of steps, with calculateStep in the BattleResult as the
 * bookmark. CheckNeedBattleRewardPop takes the pending result, CheckBattleCalculate picks the
 * handler for its step, and the handler's callback leads to NextCalculateStep, which moves the
 * bookmark, saves and comes round again until CalculateEnd. The isHave flags, set when the battle
 * ended, tell the handlers whether a reward is still due. A handler must call done exactly once,
 * or the chain stops or runs on twice.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Hands out what a won battle has left, step by step. Each reward is struck off in the save that grants it, and each step
/// is saved when it is reached, so a game that is closed in between goes on where it was.
/// </summary>
public sealed partial class Settlement
{
    /// <summary>
    /// The hero's own battleResult object, not a copy, so a flag or step changed here goes into the
    /// next save of the run.
    /// </summary>
    private readonly BattleResult result;
    /// <summary>
    /// Null when the monster's id has no row; cards, job extras and removal are then passed over,
    /// and the meteors count as zero.
    /// </summary>
    private readonly MonsterConfig? monster;

    private Settlement(BattleResult result)
    {
        this.result = result;
        monster = ConfigureManager.Instance.GetMonster(result.rewardMonId);
    }

    /// <summary>The hero's last victory, if its settlement has not come to its end.</summary>
    public static BattleResult? Pending =>
        Run.heroData?.battleResult is { isEscape: 0, calculateStep: not BattleCalculateStep.CalculateEnd } result ? result : null;

    private static PlayerData Run => PlayerData.Instance;

    private static HeroData Hero => Run.Hero;

    /// <summary>Runs the pending settlement, if there is one, from the step that it has reached.</summary>
    public static void CheckNeedBattleRewardPop(Action after)
    {
        if (Pending is { } result)
        {
            new Settlement(result).CheckBattleCalculate(after);
        }
        else
        {
            after();
        }
    }

    private void CheckBattleCalculate(Action after)
    {
        (var step, var next) = result.calculateStep switch
        {
            BattleCalculateStep.CalculateBasicData => (GiveBasics, BattleCalculateStep.CalculateSelectCard),
            BattleCalculateStep.CalculateSelectCard => (OfferCards, BattleCalculateStep.CalculateJobExtra),
            BattleCalculateStep.CalculateJobExtra => (GiveJobExtra, BattleCalculateStep.CalculateDeleteCard),
            BattleCalculateStep.CalculateDeleteCard => (OfferRemoval, BattleCalculateStep.CalculateGetKeyCard),
            BattleCalculateStep.CalculateGetKeyCard => (OfferKeyCard, BattleCalculateStep.CalculateEnd),
            _ => ((Action<Action>?)null, BattleCalculateStep.CalculateEnd),
        };
        // Reached at CalculateEnd: the result stays on the hero, but Pending no longer returns it,
        // so a later check goes straight to its callback.
        if (step is null)
        {
            Hero.LastBattleMonPos = null;
            Run.SaveData();
            after();
            return;
        }

        step(() => NextCalculateStep(next, after));
    }

    private void NextCalculateStep(BattleCalculateStep step, Action after)
    {
        // Saved before the next handler starts, so a restart opens at this step and not at the one
        // just finished.
        result.calculateStep = step;
        Run.SaveData();
        CheckBattleCalculate(after);
    }

    private void GiveBasics(Action done)
    {
        // Taken before anything is granted: the bar starts from the old level and experience, and
        // the meteor flag is cleared before the notice needs it.
        var (level, exp, dropsMeteors) = (Hero.level, Hero.exp, result.isDropMeteor == 1);
        if (result.isHaveGoldToGet == 1)
        {
            Run.AddCoin(result.rewardGoldNum);
        }

        if (dropsMeteors)
        {
            HeroExtern.AddMeteor(Hero, monster?.MeteorProNum ?? 0);
        }

        if (result.isHaveExpToGet == 1)
        {
            Run.AddExp(result.rewardExpNum, isCheckLvlUp: false, null);
        }

        if (result.isHaveAddKillNum == 1)
        {
            DungeonExtern.AddDungeonMonsterKillNum(Run.Floor, 1);
            // GiveElements compares these counts in a later step, so this kill already counts
            // towards its own drop.
            Hero.killDropIncrement.ForEach(static drop => drop.count++);
        }

        result.isHaveGoldToGet = result.isDropMeteor = result.isHaveExpToGet = result.isHaveAddKillNum = 0;
        // The step moves on in the same save as the grants, so a game closed during the notice
        // comes back at the cards. AfterBattle calls CheckLvupData ahead of the settlement, so the
        // level check is not skipped that way.
        result.calculateStep = BattleCalculateStep.CalculateSelectCard;
        Hero.AutoTriggerMonster = 0;
        Run.SaveData();
        new BattleClearNotice(GetBattleClearUiInfo(result, level, exp), dropsMeteors).Ask(() => OfferLevels(done));
    }

    // The tutorial explains a new level on the map, where the offer waits for it.
    private static void OfferLevels(Action done)
    {
        if (Guide.GuideManager.Instance.IsGuiding)
        {
            done();
        }
        else
        {
            Run.CheckLvupData(done);
        }
    }

    private void OfferCards(Action done)
    {
        if (monster is null || result.isHaveCardToGet == 0)
        {
            done();
        }
        else if (MonsterConfigExtern.IsMimic(monster))
        {
            // A mimic pays with its chest instead of a card choice; when no chest was stored, the
            // empty grid has nothing to show and the flag is just struck off.
            OpenChest(result.rewardChest ?? new GridData(), () => result.isHaveCardToGet = 0, done);
        }
        else
        {
            new CardChoicePrompt(result.rewardCards, result) { Settled = () => result.isHaveCardToGet = 0 }.Ask(done);
        }
    }

    private void GiveJobExtra(Action done)
    {
        if (monster is not null && result.isHaveSoulCardToGet == 1 && JobDataExtern.isNecromancer(Run.Job)
            && ConfigureManager.Instance.GetNewCard(monster.psionicCardId) is { } soul)
        {
            new SoulCardPrompt(soul, () => result.isHaveSoulCardToGet = 0).Ask(done);
        }
        else if (monster is not null && result.isHaveElementToGet == 1 && JobDataExtern.isElementsMage(Run.Job))
        {
            GiveElements(MonsterConfigExtern.GetKillDropElements(monster), done);
        }
        else
        {
            result.isHaveSoulCardToGet = 0;
            done();
        }
    }

    private void GiveElements(Elements elements, Action done)
    {
        // A drop with target 3 and count 4 pays once and keeps 1 towards the next; one below its
        // target is left to grow.
        foreach (var drop in Hero.killDropIncrement.Where(static drop => drop.count >= drop.targetNum))
        {
            drop.count -= drop.targetNum;
            elements = ElementsExtern.SumElements(elements, drop.elementDrop ?? new Elements());
        }

        HeroExtern.AddElements(Hero, elements);
        // Struck off and saved before the notice, so a restart during it finds no elements due and
        // goes on to the next step.
        result.isHaveElementToGet = 0;
        Run.SaveData();
        new ElementsGainNotice(elements).Ask(done);
    }

    private void OfferRemoval(Action done)
    {
        if (monster is null || result.isHaveDeleteToGet == 0 || !DataCenter.Instance.IsFlipMode())
        {
            done();
            return;
        }

        // This offer is not saved; its own seed brings the same three cards after a restart.
        RandManager.Instance.RefreshSeedWithBattleReward();
        new CardRemovalPrompt(Run.GetRandomCardFromPlayer(CardManager.MaxShowCardNum))
        {
            TitleKey = "UIHeadSwitchCardDelete",
            Settled = () => result.isHaveDeleteToGet = 0,
        }.Ask(done);
    }

    private void OfferKeyCard(Action done)
    {
        if (result.isHaveKeyCardToGet == 1 && HeroExtern.IsBrokenHeartState(Hero))
        {
            var gift = new GridData.ChestContent { type = (int)ChestContentType.Card, id = Hero.keyCardId };
            var chest = new GridData { chest = new GridData.Chest { contents = { gift } } };
            OpenChest(chest, () => result.isHaveKeyCardToGet = 0, ClearCell);
        }
        else
        {
            // Without a key card the cell must still be cleared; a restart after the card was
            // taken also ends up here.
            ClearCell();
        }

        void ClearCell()
        {
            // The beaten monster's cell is dealt with last, just before done saves the step as
            // CalculateEnd.
            MapFights.KillMonster(result.rewardMonId, RunRoads.FoughtCell);
            done();
        }
    }

    private static void OpenChest(GridData chest, Action strikeOff, Action then) => RunSave.AsOne(
        done =>
        {
            // The flag is cleared inside the same RunSave.AsOne as the opening, ahead of the
            // prompt, to keep reward and flag together.
            strikeOff();
            Flow.AskIf(chest.chest?.contents.Count > 0, () => new ChestPrompt(chest, isTrueGrid: false), done);
        },
        then);
}
