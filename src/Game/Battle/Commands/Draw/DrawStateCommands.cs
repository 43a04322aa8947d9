namespace Dusmere.Game;

// How a role will draw from now on.

/// <summary>Changes how many cards the target draws each turn.</summary>
public sealed class StrikeCommandAddCardDraw(bool isPlayer, bool isTargetSelf, int change) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_ChangeDrawCardNum { get; } = change;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.cardNum = int.Max(0, hero.cardNum + m_ChangeDrawCardNum);
    }
}

public sealed class StrikeCommandSetCardDraw(bool isPlayer, bool isTargetSelf, int number) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_DrawCardNum { get; } = number;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.cardNum = int.Max(0, m_DrawCardNum);
}

public sealed class StrikeCommandChangeRoleDrawCardState(bool isPlayer, bool isTargetSelf, bool canDrawCard) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).CanDrawCard = canDrawCard;
}

/// <summary>The next card that the target draws brings copies along.</summary>
public sealed class StrikeCommandSetNextDrawCardExtra(bool isPlayer, bool isTargetSelf, int extraDrawNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (!dataCenter.IsSimulating)
        {
            dataCenter.Controllers.GetRoleAI(IsTargetPlayer).ExtraCards += extraDrawNum;
        }
    }
}

/// <summary>The share of the player's grave that returns to the deck each turn.</summary>
public sealed class StrikeCommandSetShufflePect(bool isPlayer, bool isTargetSelf, float pect) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (IsTargetPlayer)
        {
            dataCenter.BattleDataPlayer.ShufflePectRoundStart = pect;
        }
    }
}
