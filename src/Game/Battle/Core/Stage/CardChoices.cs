namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// The rules of a choice of cards, the same on every stage: when the battle stands still for it, who chooses, and how it goes on.
/// </summary>
public sealed class CardChoices(BattleDataCenter dataCenter)
{
    private int openChoices;

    /// <summary>A choice was announced and has not ended yet.</summary>
    public bool IsOpen => openChoices > 0;

    /// <summary>The cards on offer. Afterwards the command asks for no more of them than there are.</summary>
    public static IReadOnlyList<BattleData_Card> Prepare(StrikeCommandSelectCardBreakFlow command)
    {
        var offered = command.GetCardsToSelect();
        if (command.NeedSelectNum != int.MaxValue)
        {
            command.NeedSelectNum = int.Min(command.NeedSelectNum, offered.Count);
        }

        return offered;
    }

    /// <summary>
    /// Whether the player has to be asked: not in a battle that is over, nor when there is only one answer that he may not refuse. If not,
    /// <see cref="RandomSelecCard"/> settles the choice.
    /// </summary>
    public bool IsPlayerNeeded(StrikeCommandSelectCardBreakFlow command, IReadOnlyList<BattleData_Card> offered) =>
        dataCenter.BattleInfo.state != BattleState.BattleEnd && command.IsWaitPlayerSelectOpera() && IsAnythingToChoose(command, offered)
        && (command.IsRefusable || !MustTakeAll(command, offered));

    /// <summary>Counts a <see cref="BattleEventStopBattleLogic"/>.</summary>
    public void Stop() => openChoices++;

    /// <summary>Chance chooses. A player's choice with nothing to choose is passed over.</summary>
    public void RandomSelecCard(StrikeCommandSelectCardBreakFlow command, IReadOnlyList<BattleData_Card> offered)
    {
        if (!command.IsWaitPlayerSelectOpera() || IsAnythingToChoose(command, offered))
        {
            command.DealDataAfterOpera(offered, command.IsWaitPlayerSelectOpera() && MustTakeAll(command, offered)
                ? offered
                : dataCenter.Random.PopSome([.. offered], command.NeedSelectNum, isUseSeed: false));
        }
    }

    /// <summary>One choice is over, however it went; after the last one the battle goes on.</summary>
    public void End()
    {
        if (openChoices > 0 && --openChoices == 0)
        {
            dataCenter.Events.Raise(new BattleEventRecoverBattleLogic());
            dataCenter.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
            dataCenter.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        }
    }

    private static bool MustTakeAll(StrikeCommandSelectCardBreakFlow command, IReadOnlyList<BattleData_Card> offered) =>
        offered.Count == 1 || offered.Count == command.NeedSelectNum;

    private static bool IsAnythingToChoose(StrikeCommandSelectCardBreakFlow command, IReadOnlyList<BattleData_Card> offered) =>
        command.NeedSelectNum > 0 && offered.Count > 0 && !command.IsHasRoleDead();
}
