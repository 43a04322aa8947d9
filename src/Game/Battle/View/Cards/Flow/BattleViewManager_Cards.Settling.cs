namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

// Whenever everything has been shown, the table is compared with the rules. A move that nobody reported, or a step that
// failed, so costs a moment's confusion and never the battle.
public sealed partial class BattleViewManager_Cards
{
    private bool isUnsettled;
    private bool isReplayAwaited;

    /// <summary>How many cards had to be put right. In a sound battle, none.</summary>
    public int Corrections { get; private set; }

    private bool IsAllShown => battle is not null && viewAnimQueue.IsIdle && !IsInStopLogic;

    /// <summary>What the table shows differently from the rules, in words.</summary>
    public List<string> Differences() =>
    [
        .. Misplaced().Select(wrong => $"{wrong.Card.LogName()} belongs in {wrong.Zone.Object.FullPath}"),
        .. Table.PlayerZone._Hand.Cards.Concat(Table.EnemyZone._Hand.Cards)
            .Where(card => !card.CardView.IsUpToDate()).Select(card => $"{card.CardData.LogName()} shows old numbers"),
    ];

    private void SettleWhenShown()
    {
        if (isUnsettled && !isReplayAwaited && IsAllShown)
        {
            isReplayAwaited = true;
            battle!.Stage.WhenReplayed(Settle);
        }
    }

    private void Settle()
    {
        isReplayAwaited = false;
        if (!IsAllShown)
        {
            return;
        }

        isUnsettled = false;
        IsHasCardAnimToWait = false;
        foreach ((var card, var zone) in Misplaced())
        {
            Corrections++;
            LogBattle.LogStep($"#Zone#{card.LogName()} -> {zone.Location}");
            MoveCardsFromTo([card], zone);
        }
    }

    private List<(BattleData_Card Card, BattleView_BasicZone Zone)> Misplaced()
    {
        List<(BattleData_Card, BattleView_BasicZone)> wrong = [];
        if (battle is null || isMonsterGone || battle.BattleInfo.state == BattleState.BattleEnd)
        {
            return wrong;
        }

        var cards = Table.Creator.Cards.Select(view => view.CardData)
            .Union(battle.BattleDataPlayer.GetAllCard()).Union(battle.BattleDataMonster.GetAllCard());
        foreach (var card in cards)
        {
            (var role, var place) = battle.Locate(card);
            var zone = Table.GetTargetRoleZones(role.isPlayer)[place];
            if (Table.Creator.GetCard(card)?.BasicZone != zone)
            {
                wrong.Add((card, zone));
            }
        }

        return wrong;
    }
}
