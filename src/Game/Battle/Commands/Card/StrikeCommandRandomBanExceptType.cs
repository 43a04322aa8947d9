namespace Dusmere.Game;

/// <summary>Sets a counter, whatever it was, on random hand cards of all types but one. It counts down with the owner's turns.</summary>
public abstract class StrikeCommandRandomBanExceptType(bool isPlayer, bool isTargetSelf, int num, int round, int sparedType)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public sealed override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.Type != sparedType);
        dataCenter.Random.PopSome(cards, num).ForEach(card => Ban(card, round));
    }

    protected abstract void Ban(BattleData_Card card, int turns);
}
