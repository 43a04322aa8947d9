namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>An active skill in battle.</summary>
public sealed class BattleData_Skill
{
    private BattleData_Skill(Skill config, BattleData_Role role)
    {
        Config = config;
        Role = role;
        id = role.dataCenter.Ids.NewID();
        if (config.SkillEffect is null)
        {
            Debug.LogFormat("skill {0} intentions is null", config.id);
        }

        var from = new IntentionFrom(EIntentionFrom.FromSkill, config.id, id, this);
        foreach (var intention in role.dataCenter.Tables.Intentions(config.SkillEffect ?? ""))
        {
            Intentions.Add(BattleData_Intention.CreateIntention(intention, from, role));
        }

        Conditions = ConditionList.Parse(config.Conditions, () =>
            Debug.LogErrorFormat("[Skill Conditions][key:{0}][conditions] format is error!", config.name));
        RowConditions.ReportFaults(config.id, Conditions);
    }

    public ulong id { get; }

    public Skill Config { get; }

    public List<BattleData_Intention> Intentions { get; } = [];

    public IReadOnlyList<IntentionDataConditionBase> Conditions { get; }

    public BattleData_Role Role { get; }

    /// <summary>How often it was released in this turn. No rule of the game reads it.</summary>
    public int UseCount { get; set; }

    /// <summary>It is gone after one use.</summary>
    public bool IsPotion => Config.isNeedDeleteAfterUse == 1;

    /// <summary>Whether its conditions let it be released now.</summary>
    public bool IsFit() => RowConditions.FindUnfit(Config.id, Conditions, new ConditionParams(Role)) is null;

    public static BattleData_Skill? Create(int skillId, BattleData_Role role) =>
        role.dataCenter.Tables.Skill(skillId) is { } row ? new BattleData_Skill(row, role) : null;
}
