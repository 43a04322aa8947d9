namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Hand cards leave the battle: of each id as many as the number in the same place.</summary>
public sealed class StrikeCommandRemoveByIdList(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> idArray, IReadOnlyList<int> numArray)
    : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        for (int i = 0; i < idArray.Count; i++)
        {
            var cards = Role.cardHands.FindAll(card => card.config.id == idArray[i]);
            Remove(dataCenter, cards.GetRange(0, int.Clamp(numArray[i], 0, cards.Count)));
        }
    }
}
