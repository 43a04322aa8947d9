namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// Skills are kept for the run; medicines are the skills that are gone after one use. Each kind has its own limit.
public static partial class HeroExtern
{
    /// <summary>Adds the skill if there is room, and shows a lasting one when asked to. The flow goes on either way.</summary>
    public static void AddSkill(HeroData hero, SkillData? skill, Action? afterClosePop, bool isNeedPop, bool isPicked = false)
    {
        if (skill is not null && ConfigureManager.Instance.GetSkill(skill.id) is { } row
            && HasRoomFor(hero, row) && !hero.skills.Contains(skill))
        {
            hero.skills.Add(skill);
            if (isNeedPop && !row.IsMedicine())
            {
                new SkillGainNotice(row) { IsPicked = isPicked }.Ask(afterClosePop);
                return;
            }

            if (isNeedPop)
            {
                HeroTouchedEvent.Tell(HeroTouch.Potion);
            }
        }

        afterClosePop?.Invoke();
    }

    /// <summary>As a reward: when there is no room a tip says so, and for a potion he may give an old one up.</summary>
    public static void GrantSkill(HeroData hero, int skillId, Action? after)
    {
        if (ConfigureManager.Instance.GetSkill(skillId) is { } row && !HasRoomFor(hero, row))
        {
            RunStage.Tip(row.GetLimitTip());
            if (row.IsMedicine())
            {
                new MedicineSwapPrompt(skillId).Ask(after);
                return;
            }
        }

        AddSkill(hero, SkillDataExtern.CreateSkillData(skillId), after, isNeedPop: true);
    }

    /// <summary>What a rune brings to each battle. Skills go back to the run with a victory, so a lasting one is given only once.</summary>
    public static void AddCombatSkill(HeroData hero, int skillId)
    {
        if (!GetPermanentSkills(hero).Contains(skillId))
        {
            AddSkill(hero, new SkillData { id = skillId }, null, isNeedPop: true);
        }
    }

    public static void RemoveSkill(HeroData hero, int removeId)
    {
        if (hero.skills.FindIndex(skill => skill.id == removeId) is >= 0 and var place)
        {
            hero.skills.RemoveAt(place);
        }
    }

    public static List<int> GetPermanentSkills(HeroData hero) => SkillsOfKind(hero, isOnce: 0);

    public static List<int> GetOnceSkills(HeroData hero) => SkillsOfKind(hero, isOnce: 1);

    public static int GetPermanentSkillCount(HeroData hero) => GetPermanentSkills(hero).Count;

    public static int GetOnceSkillCount(HeroData hero) => GetOnceSkills(hero).Count;

    public static bool IsPermanentSkillCountToLimit(HeroData hero) =>
        GetPermanentSkillCount(hero) >= ConfigureManager.Instance.defaultConfig.PermanentSkillCountLimit;

    public static bool IsOnceSkillCountToLimit(HeroData hero) =>
        GetOnceSkillCount(hero) >= ConfigureManager.Instance.defaultConfig.OnceSkillCountLimit;

    public static bool HasRoomFor(HeroData hero, Skill skill) => skill.isNeedDeleteAfterUse switch
    {
        0 => !IsPermanentSkillCountToLimit(hero),
        1 => !IsOnceSkillCountToLimit(hero),
        _ => true,
    };

    private static List<int> SkillsOfKind(HeroData hero, int isOnce) =>
        [.. hero.skills.Select(static skill => skill.id)
            .Where(id => ConfigureManager.Instance.GetSkill(id)?.isNeedDeleteAfterUse == isOnce)];
}
