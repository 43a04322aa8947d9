namespace Dusmere.Game;

using System.Collections.Generic;

public enum ERound
{
    NULL = 0,
    PlayerRound = 1,
    PlayerRoundEnd = 2,
    MonsterRound = 3,
    MonsterRoundEnd = 4,
}

/// <summary>A turn of the player and the monster's turn after it, with the cards played in them.</summary>
public sealed class BattleStepData_Round(int roundNum)
{
    public int RoundNum { get; } = roundNum;

    /// <summary>Remembered by each intention made in this round.</summary>
    public int nCard { get; set; }

    public ERound ERound { get; set; }

    public List<BattleStepData_CardAttack> playerAttackData { get; } = [];

    public List<BattleStepData_CardAttack> enermyAttackData { get; } = [];

    /// <summary>The last card of either side.</summary>
    public BattleStepData_CardAttack? CurrentAttsackData { get; private set; }

    internal BattleStepData_Round Copy()
    {
        var copy = new BattleStepData_Round(RoundNum) { nCard = nCard, ERound = ERound, CurrentAttsackData = CurrentAttsackData };
        copy.playerAttackData.AddRange(playerAttackData);
        copy.enermyAttackData.AddRange(enermyAttackData);
        return copy;
    }

    internal BattleStepData_CardAttack Record(BattleData_Card card, bool isPlayer)
    {
        CurrentAttsackData = new BattleStepData_CardAttack(card.config.id, isPlayer);
        (isPlayer ? playerAttackData : enermyAttackData).Add(CurrentAttsackData);
        return CurrentAttsackData;
    }
}

public sealed class BattleStepData_CardAttack(int cardID, bool isPlayer)
{
    public int cardID { get; } = cardID;

    public bool isPlayer { get; } = isPlayer;
}
