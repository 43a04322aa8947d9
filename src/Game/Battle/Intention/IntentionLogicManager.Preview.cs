namespace Dusmere.Game;

using System;

/// <summary>How a card is only tried out: played for real on the battle, measured, and undone.</summary>
public sealed partial class IntentionLogicManager
{
    private Resolution aside = new(dataCenter);
    private CardSimulateResult? measured;
    private bool isFilteredPreview;
    private bool isMonsterPreview;

    /// <summary>
    /// Fills the card's preview result. With the filter, intentions marked so and repeated effects are left out. False
    /// while a choice of cards is open: then nothing can be previewed.
    /// </summary>
    public bool Simulate(BattleData_Card card, bool isFilterSpecialWhenSimulator)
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
        result.specialBuffLayerBefore = role.getBuffLayer(BuffLogicManager.ReportedByPreview);
        measured = result;
        isFilteredPreview = isFilterSpecialWhenSimulator;
        isMonsterPreview = !role.isPlayer;
        (current, aside) = (aside, current);
        dataCenter.BattleInfo.PreviewingRole = role;
        dataCenter.Preview.Start();
        try
        {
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
            isMonsterPreview = false;
        }

        watches.Stop(isPreview: true);
        dataCenter.Events.Raise(new BattleEventCardSimulationOver(result));
        return true;
    }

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
