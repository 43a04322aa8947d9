/*
 * Turns the game's broadcasts into amounts for the achievement rules. Subscribe ties each notice
 * to a handler, which picks a kind, a value and sometimes a condition, and hands them to
 * ProcessArchive, where the row decides what the value means. Chests and difficulties are decided
 * here instead and moved directly. Two flags on the hero carry card removals and upgrades from
 * their handlers to the end of a floor. A new run brings failed entries back before progress is
 * reset.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What happens in the game, told to the achievements that count it.</summary>
public sealed partial class AchievementManager
{
    /// <summary>
    /// Both numbers are matched against the clear column of the achievement table, so they can't
    /// change without it.
    /// </summary>
    private const int EachRun = 1;
    private const int EachBattle = 2;

    private static HeroData? Hero => PlayerData.Instance.heroData;

    /// <summary>
    /// Whether a chest holds something that he could have taken. From the boss who may end the tale nobody walks back: there it must have
    /// been of use to him before that fight, too.
    /// </summary>
    private static bool IsChestLeft(int level)
    {
        // Before the last floors nothing is read, and null goes to the second Refusal.
        var before = level < ChapterDataExtern.LastPage - 1 ? null : JobDataIO.ReadJobDataBeforeBattle((Job_Type)(Hero?.job ?? 0))?._hero;
        // Without a map no chest counts as left, so the floor passes as cleared.
        return PlayerData.Instance.CurrentMap?.allGrids.Exists(column => column.datas.Exists(IsLeft)) == true;

        bool IsLeft(GridData cell) => cell.gridType == GridType.Chest && cell.chest?.contents.Exists(
            content => ChestPrompt.Refusal(content) is null && ChestPrompt.Refusal(content, before) is null) == true;
    }

    /// <summary>
    /// Init calls this after CheckRepeat, so the lists fit the table before the first notice comes.
    /// </summary>
    private void Subscribe()
    {
        var notices = DataChangeBroadcast.Instance;
        notices.Subscribe(DataChangeType.OnGetShield, (_, args) => CountAmount("英雄获得防御，成就检查！ ", ArchieveType.shieldTotal, args));
        notices.Subscribe(DataChangeType.OnHealSelf, (_, args) => CountAmount("英雄回血，成就检查！ ", ArchieveType.healTotal, args));
        notices.Subscribe(DataChangeType.OnConsumeCoin, (_, args) => CountAmount("消费金币，成就检查！ ", ArchieveType.goldCostTotal, args));
        notices.Subscribe(DataChangeType.Herodamaged, (_, args) => CountAmount("玩家承受伤害，成就检查：", ArchieveType.Damaged, args));
        notices.Subscribe(DataChangeType.OnGetCard, OnGetCard);
        notices.Subscribe(DataChangeType.OnHeroLevelUp, OnHeroUpLevel);
        notices.Subscribe(DataChangeType.OnKillMonstger, OnKillMonster);
        notices.Subscribe(DataChangeType.DeleteCard, OnDeleteCard);
        notices.Subscribe(DataChangeType.PassLayer, OnPassLayer);
        notices.Subscribe(DataChangeType.OnPassBrokenState, OnPassBrokenState);
        notices.Subscribe(DataChangeType.UpgradeCard, OnUpgradeCard);
        // Battle progress is reset on entering, not at the end, so OnBattleEnd still finds what
        // the fight has gathered.
        notices.Subscribe(DataChangeType.OnEnterBattle, (_, _) => ClearArchiveData(EachBattle));
        notices.Subscribe(DataChangeType.BattleEnd, OnBattleEnd);
        notices.Subscribe(DataChangeType.NewRound, OnNewRound);
        notices.Subscribe(DataChangeType.PassChapter, OnCompleteChar);
        EventCenter.instance.AddListener<CompleteDifficulty>(OnCompleteDifficulty);
    }

    /// <summary>
    /// The first argument must be a boxed int, or the cast throws. Whether the amount is added or
    /// replaces the old one is up to the row's threshold.
    /// </summary>
    private void CountAmount(string text, ArchieveType type, object[] args)
    {
        int amount = (int)args[0];
        Debug.LogFormat("{0}{1}", text, amount);
        ProcessArchive(type, amount);
    }

    private void OnGetCard(DataChangeType type, object[] args)
    {
        Debug.Log("获得卡牌，成就检查！");
        // The deck's size and the unlocked cards are passed as whole counts, the card just gained
        // as a step of 1.
        ProcessArchive(ArchieveType.CardNum, Hero?.cards.Count ?? 0);
        ProcessArchive(ArchieveType.addCardTotal, 1);
        ProcessArchive(ArchieveType.CardBook, Account.GetUnLockCardNum());
    }

    private void OnHeroUpLevel(DataChangeType type, object[] args)
    {
        if (Hero is { } hero)
        {
            Debug.LogFormat("玩家升级，职业：{0} 等级{1}", (Job_Type)hero.job, hero.level);
            // The job is the condition here, so only rows for this hero's job are judged by his
            // level.
            ProcessArchive(ArchieveType.JobUpgrade, hero.level, hero.job);
        }
    }

    private void OnKillMonster(DataChangeType type, object[] args)
    {
        if (ConfigureManager.Instance.GetMonster((int)args[0]) is not { } monster)
        {
            return;
        }

        if (MonsterConfigExtern.IsBoss(monster))
        {
            Debug.Log("杀死Boss，成就检查");
            // Bosses are what remains of the unlocked total without the count for 0: 30 in all and
            // 25 for 0 give 5.
            ProcessArchive(ArchieveType.BossBook, Account.GetUnLockMonsterNum() - Account.GetUnLockMonsterNum(0));
        }
        else
        {
            Debug.Log("杀死怪物，成就检查");
            ProcessArchive(ArchieveType.KillMonster, 1);
        }

        Debug.Log("获得新的怪物图鉴，进行相关成就检查");
        ProcessArchive(ArchieveType.MonsterBook, Account.GetUnLockMonsterNum());
    }

    private void OnDeleteCard(DataChangeType type, object[] args)
    {
        Debug.Log("删除卡牌，成就检查");
        ProcessArchive(ArchieveType.DiscardCard, 1);
        if (Hero is { } hero)
        {
            // Set even when ProcessArchive returned early. OnPassLayer reads it, so one removal
            // also bars the later floors of this hero.
            hero.isCardRemoved = 1;
        }
    }

    private void OnUpgradeCard(DataChangeType type, object[] args)
    {
        // The argument is only logged, so an empty array does no harm here.
        Debug.LogFormat("卡牌升级，成就检查：{0}", args.FirstOrDefault());
        ProcessArchive(ArchieveType.UpgradeCard, 1);
        if (Hero is { } hero)
        {
            hero.isCardUpgraded = 1;
        }
    }

    private void OnPassLayer(DataChangeType type, object[] args)
    {
        int level = (int)args[0];
        Debug.LogFormat("关卡通关，成就检查：{0}", level);
        if (Hero is { isCardRemoved: 0 })
        {
            ProcessArchive(ArchieveType.NoDiscardPassLayer, 0, level);
        }

        if (Hero is { isCardUpgraded: 0 })
        {
            ProcessArchive(ArchieveType.NoUpgradePasslayer, 0, level);
        }

        // The floor is the condition here and the deck's size the value; in the next call the
        // floor is the value and the job the condition.
        ProcessArchive(ArchieveType.LimitCardPassLayer, Hero?.cards.Count ?? 0, level);
        ProcessArchive(ArchieveType.JobPassLayer, level, Hero?.job ?? 0);
        if (IsChestLeft(level))
        {
            // Judge is passed over, as IsChestLeft has already decided. A failure is recorded in
            // every mode, a completion only in normal mode, and entries no longer in progress are
            // left alone.
            PushArchiveFail(ArchieveType.ClearChestPassLayer, level);
        }
        else
        {
            PushArchiveComplete(ArchieveType.ClearChestPassLayer, level);
        }
    }

    private void OnBattleEnd(DataChangeType type, object[] args)
    {
        // Arguments of another shape are ignored instead of throwing; further ones after the life
        // are allowed.
        if (args is not [bool isWin, int hp, ..])
        {
            return;
        }

        Debug.Log("战斗结束，检查相关成就！");
        // A lost battle leaves these entries untouched, neither completed nor failed.
        if (isWin)
        {
            ProcessArchive(ArchieveType.limitLifeBattle, hp);
        }
    }

    private void OnNewRound(DataChangeType type, object[] args)
    {
        Debug.Log("开始了新的一局，失败的成就重新归位");
        foreach (var entry in Lists.FailArchivelist)
        {
            // An entry already in progress under the same id is not added twice; its failed twin
            // is dropped by the Clear below.
            if (!Lists.archiveHand.Exists(held => held.id == entry.id))
            {
                Lists.archiveHand.Add(entry);
            }
        }

        Lists.FailArchivelist.Clear();
        // Must follow the return of the failed entries, since ClearArchiveData looks only at those
        // in progress: one that failed at 12 would otherwise start the new run at 12.
        ClearArchiveData(EachRun);
    }

    private void OnCompleteChar(DataChangeType type, object[] args)
    {
        Debug.Log("玩家通关了一个章节");
        if (PlayerData.Instance.JobData is { } job)
        {
            ProcessArchive(ArchieveType.WinGame, job._currentChapter);
        }
    }

    private void OnPassBrokenState(DataChangeType type, object[] args)
    {
        // Only the last floor counts, and only for a hero in the broken heart state; the
        // difficulty is then the value.
        if (Hero is { } hero && HeroExtern.IsBrokenHeartState(hero) && PlayerData.Instance.currentDung?.level == ChapterDataExtern.LastPage)
        {
            Debug.LogFormat("玩家完成了难度{0}的碎心模式", hero.difficulty);
            ProcessArchive(ArchieveType.JobPassBrokenState, hero.difficulty);
        }
    }

    private void OnCompleteDifficulty(CompleteDifficulty e)
    {
        // The difficulty must match exactly, so finishing 5 doesn't complete a row for 3.
        var rows = GetTypeArchive(ArchieveType.JobPassDiff, Hero?.job ?? 0).Where(row => row.value == (int)e.defaultInt);
        // Rows with nothing in progress are dropped, as CompleteArchive would save the account
        // even for them. ToList settles the choice before entries leave the list.
        foreach (var row in rows.Where(row => GetArchiveData(row).Any()).ToList())
        {
            CompleteArchive(row);
        }
    }
}
