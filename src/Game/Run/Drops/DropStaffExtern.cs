namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The small rewards of a run: what a row of <c>DropStaff</c> says, whether it can be taken, and what it does.</summary>
public static class DropStaffExtern
{
    private const float Percent = 100;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    public static bool IsRune(this DropStaff config) => config.type == (int)StaffType.Rune;

    public static bool IsSkill(this DropStaff config) => (StaffType)config.type is StaffType.Skill or StaffType.Medicine;

    public static bool IsIn(this DropStaff config, StaffPool pool) => config.dropWhere == (int)pool;

    public static bool IsFor(this DropStaff config, int job) => config.@class.ToIntList('|').Contains(job);

    public static bool IsForLevel(this DropStaff config, int level) =>
        config.heroLevel == "-1" || (config.heroLevel.ToIntList('|') is [var from, var to] && level >= from && level <= to);

    /// <summary>False for a skill or medicine for which the hero has no room.</summary>
    public static bool IsCanGet(this DropStaff config) =>
        !config.IsSkill()
        || (Tables.GetSkill(config.num) is { } skill && PlayerData.Instance.heroData is { } hero && HeroExtern.HasRoomFor(hero, skill));

    /// <summary>
    /// The key of the tip that tells why taking it would do nothing for the hero, by default as he is now; none when it does something.
    /// </summary>
    public static string? WhyUseless(this DropStaff config, HeroData? hero = null) => WhyUseless((StaffType)config.type, hero);

    /// <summary>The same for any reward of that kind.</summary>
    public static string? WhyUseless(StaffType type, HeroData? hero = null)
    {
        hero ??= PlayerData.Instance.Hero;
        return type switch
        {
            StaffType.exp when hero.level >= Tables.GetMaxPlayerLevel() => "UIReachMaxLevel",
            StaffType.hp or StaffType.hpPerCent when hero.hp >= hero.maxhp => "FullBlood",
            _ => null,
        };
    }

    public static string GetName(this DropStaff config) =>
        config.IsSkill() ? Tables.GetSkill(config.num).GetName()
        : config.IsRune() ? Tables.GetRune(config.num).GetName()
        : LocalizationManager.Instance.GetString(config.name);

    public static string GetDesc(this DropStaff config) =>
        PlayerData.Instance.heroData is null ? ""
        : config.IsSkill() ? Tables.GetSkill(config.num).GetDocWithCost()
        : config.IsRune() ? Tables.GetRune(config.num).GetDoc()
        : Describe(config.description, (StaffType)config.type, config.num);

    public static void Apply(this DropStaff config, Action? after) => Apply((StaffType)config.type, config.num, after);

    /// <summary>Gives the hero a reward of this kind; <paramref name="after"/> runs when he has it, and has seen it.</summary>
    public static void Apply(StaffType type, int num, Action? after)
    {
        var run = PlayerData.Instance;
        var cards = CardManager.Instance;
        switch (type)
        {
            case StaffType.exp:
                run.AddExp(num, isCheckLvlUp: true, after);
                break;
            case StaffType.Skill or StaffType.Medicine:
                HeroExtern.AddSkill(run.Hero, SkillDataExtern.CreateSkillData(num), after, isNeedPop: true, isPicked: true);
                break;
            case StaffType.UpgradeCard:
                cards.UpGradeCard(num, after);
                break;
            case StaffType.DeleteCard:
                cards.SellCardByNum(num, Tables.defaultConfig.RecycleCardGoldCoe, after);
                break;
            case StaffType.CopyCard:
                cards.CopyCard(num, after, copyNum: 1);
                break;
            case StaffType.Rune:
                JobDataRune.EnSockPicked(run.Job, num, after);
                break;
            default:
                ApplyAtOnce(run, type, num);
                after?.Invoke();
                break;
        }
    }

    /// <summary>A text with the amount in its place {0}; a share of the hero's life is told in points.</summary>
    internal static string Describe(string? key, StaffType type, int num) => TextForm.Fill(
        LocalizationManager.Instance.GetString(key),
        [type is StaffType.hpPerCent or StaffType.maxhpPercent ? ShareOfLife(num) : num]);

    private static int ShareOfLife(int percent) => (int)((PlayerData.Instance.heroData?.maxhp ?? 0) * percent / Percent);

    private static void ApplyAtOnce(PlayerData run, StaffType type, int num)
    {
        switch (type)
        {
            case StaffType.gold:
                run.AddCoin(num);
                break;
            case StaffType.hp or StaffType.hpPerCent:
                run.AddHP(type == StaffType.hp ? num : ShareOfLife(num), needCheck: true);
                HeroTouchedEvent.Tell(HeroTouch.Heal);
                break;
            case StaffType.mana:
                run.AddMana(num);
                HeroTouchedEvent.Tell(HeroTouch.Strength);
                break;
            case StaffType.action:
                run.AddAction(num);
                HeroTouchedEvent.Tell(HeroTouch.Strength);
                break;
            case StaffType.handCount:
                run.AddDrawcard(num);
                HeroTouchedEvent.Tell(HeroTouch.Strength);
                break;
            case StaffType.maxhp or StaffType.maxhpPercent:
                int points = type == StaffType.maxhp ? num : ShareOfLife(num);
                run.AddMaxHp(points);
                run.AddHP(points, needCheck: false);
                HeroTouchedEvent.Tell(HeroTouch.Heal);
                break;
        }
    }
}
