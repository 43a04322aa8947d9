namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Changes what cards of the target cost, in its deck, hand and grave. Each is paid with action points or with mana.</summary>
public abstract class StrikeCommandChangeCosts(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>The cards whose cost is shown anew.</summary>
    public List<BattleData_Card> Sendto { get; private set; } = [];

    protected override bool IsSkippedInPreview => true;

    public sealed override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        Change(target);
        Sendto = target.GetAllCard().FindAll(IsMeant);
    }

    protected abstract void Change(BattleData_Role target);

    protected virtual bool IsMeant(BattleData_Card card) => true;
}
