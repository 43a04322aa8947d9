namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>Forbids the acting side all cards but attacks, and the hero his skills, or allows them again.</summary>
public sealed class StrikeCommandChangeCardAndSkillState(bool isPlayer, bool isTargetSelf, bool isForbid)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool IsForbid { get; } = isForbid;

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        dataCenter.Skills.IsForbidden = IsForbid;
        var role = ActionRole(dataCenter);
        for (var type = CardType.Magic; type <= CardType.Action; type++)
        {
            if (IsForbid)
            {
                role.AddForbidCardTypes((int)type);
            }
            else
            {
                role.DelForbidCardTypes((int)type);
            }
        }
    }
}
