namespace Dusmere.Game;

/// <summary>The monster was stunned, perhaps several times at once.</summary>
public sealed class StrikeCommandHadRemovedCard(bool isPlayer, bool isTargetSelf, int stunnedNum)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int StunnedNum { get; } = stunnedNum;
}
