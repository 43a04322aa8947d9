namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// The hero's skills and potions during a battle: which may be used, and what using one costs. A potion is gone afterwards,
/// also from the run; a skill can be used as often as it is paid for.
/// </summary>
public sealed class BattleSkills(BattleDataCenter dataCenter)
{
    private readonly List<BattleData_Skill> slots = [];

    /// <summary>What the hero still has, in the order of the run's list.</summary>
    public IReadOnlyList<BattleData_Skill> Slots => slots;

    /// <summary>An effect of either side has locked them all.</summary>
    public bool IsForbidden
    {
        get => dataCenter.Now.AreSkillsForbidden;
        internal set => dataCenter.Now.AreSkillsForbidden = value;
    }

    /// <summary>The hero may do something: the turn is his, and nothing holds the battle.</summary>
    public bool IsHerosMove =>
        dataCenter is { isPlayerRound: true, IsRoleDead: false, Stage.IsInStopLogic: false, BattleInfo.state: BattleState.Fighting }
        && dataCenter.BattleInfo.IsPlayerRound();

    private BattleData_Role Player => dataCenter.BattleDataPlayer;

    public bool IsAffordable(BattleData_Skill skill) =>
        !IsForbidden && Player.Action >= skill.Config.actionCost && Player.MpAll >= skill.Config.manaCost;

    public SkillCheck Check(BattleData_Skill skill) =>
        !IsHerosMove || !slots.Contains(skill) ? SkillCheck.NotNow
        : !IsAffordable(skill) ? SkillCheck.Unaffordable
        : !skill.IsFit() || !SkillTrial.ChangesAnything(dataCenter, skill) ? SkillCheck.Unfit
        : SkillCheck.Usable;

    /// <summary>Pays for the skill and lets it act. One that is not usable costs nothing.</summary>
    public SkillCheck ExcuteSkillRelease(BattleData_Skill skill)
    {
        if (Check(skill) is not SkillCheck.Usable and var refusal)
        {
            return refusal;
        }

        Player.Action -= skill.Config.actionCost;
        Player.ReduceMpAll(int.Max(0, skill.Config.manaCost));
        if (HeroExtern.ExcuteSkillDelete(Player.heroData, skill.Config))
        {
            slots.Remove(skill);
        }

        Player.deleteSkill(skill.id);
        dataCenter.Events.Raise(new BattleEventUIFresh());
        ArchivingManager.Instance.isExecuteAction = true;
        dataCenter.Events.Raise(new BattleEventReleaseASkill(skill));
        skill.UseCount++;
        ArchivingManager.Instance.archiving(owner: null, callback: null);
        return SkillCheck.Usable;
    }

    // A skill for the map has nothing to do here.
    internal void Load() => slots.AddRange(Player.ActiveSkills.FindAll(static skill => skill.Intentions.Count > 0));

    internal void StartTurn()
    {
        foreach (var skill in slots)
        {
            skill.UseCount = 0;
        }
    }
}
