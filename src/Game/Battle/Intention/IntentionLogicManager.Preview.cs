namespace Dusmere.Game;

using System;

/// <summary>How a card is only tried out: played for real on the battle, measured, and undone.</summary>
public sealed partial class IntentionLogicManager
{
    private readonly CardSimulateResult unpaid = new();
    private Resolution aside = new(dataCenter);
    private CardSimulateResult? measured;
    private bool isFilteredPreview;

    private bool IsMonsterSimulator { get; set; }

    /// <summary>
    /// Fills the card's preview result. With the filter, intentions marked so and repeated effects are left out. False
    /// while a choice of cards is open: then nothing can be previewed. In its turn, the card finds what the hand's earlier
    /// cards have left.
    /// </summary>
    public bool Simulate(BattleData_Card card, bool isFilterSpecialWhenSimulator, bool isInItsTurn = false)
    {
        if (IsStopLogic)
        {
            Debug.LogError("停止逻辑时不许打牌");
            return false;
        }

        watches.Start(isPreview: true);
        dataCenter.Events.Raise(new BattleIntentionCardPlayedEvent());
        var role = card.Role;
        var result = card.simulaterResult;
        result.cardName = card.config.name;
        result.InitValue(role.isPlayer);
        isFilteredPreview = isFilterSpecialWhenSimulator;
        IsMonsterSimulator = !role.isPlayer;
        (current, aside) = (aside, current);
        dataCenter.BattleInfo.PreviewingRole = role;
        dataCenter.Preview.Start();
        try
        {
            if (isInItsTurn)
            {
                PlayEarlierCards(card, role);
                result.IsLeftOver = !CanPlayNext(card, role);
            }

            result.specialBuffLayerBefore = role.getBuffLayer(BuffLogicManager.ReportedByPreview);
            measured = result;
            ResolveCard(card, role, isFilterSpecialWhenSimulator);
        }
        catch (Exception failure)
        {
            Debug.LogErrorFormat("SimulateError: {0} {1}", card.config.id, failure);
        }
        finally
        {
            var target = role.oppositeRole;
            result.shield = target.GetShieldLayer();
            result.poison = target.getBuffLayer(BuffLogicManager.Poison);
            result.hp = target.heroData.hp;
            result.maxHp = target.heroData.maxhp;
            result.specialBuffLayerAfter = role.getBuffLayer(BuffLogicManager.ReportedByPreview);
            dataCenter.Preview.End();
            dataCenter.BattleInfo.PreviewingRole = null;
            current.Clear();
            (current, aside) = (aside, current);
            measured = null;
            isFilteredPreview = false;
            IsMonsterSimulator = false;
        }

        watches.Stop(isPreview: true);
        dataCenter.Events.Raise(new BattleEventCardSimulationOver(result));
        return true;
    }

    // The target keeps its HP: a blow that comes after a deadly one still tells its strength.
    private void PlayEarlierCards(BattleData_Card card, BattleData_Role role)
    {
        var target = role.oppositeRole;
        int hp = target.heroData.hp;
        if (role.isPlayer != dataCenter.isPlayerRound)
        {
            role.Action = role.heroData.action;
        }

        foreach (var earlier in role.GetHandCardCopy())
        {
            if (earlier == card)
            {
                break;
            }

            if (CanPlayNext(earlier, role))
            {
                ResolveCard(earlier, role, isFiltered: true);
                current.Clear();
                target.heroData.hp = hp;
            }
        }
    }

    // Costs in mana are left out: only trying the card tells them.
    private bool CanPlayNext(BattleData_Card card, BattleData_Role role) =>
        !card.IsShortOfAction && card.IsCanPlay(role, unpaid).IsCanPlay();

    private void AddPreviewSums()
    {
        if (measured is not { } result)
        {
            return;
        }

        foreach (var group in current.Flow.strikes)
        {
            foreach (var command in group.Commands)
            {
                command.MeasureIn(result);
            }
        }
    }
}
