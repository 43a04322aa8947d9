namespace Dusmere.Game;

public sealed partial class MonsterAI
{
    /// <summary>Draws as <see cref="AIRule"/> says; a negative number stands for a round's cards.</summary>
    public void DrawCard(bool isShuffleDeck, int drawCardNum)
    {
        if (!isStop)
        {
            DrawByRule(AIRule.Instance.eMonsterShuffleType, drawCardNum < 0 ? RoleData.heroData.cardNum : drawCardNum, isShuffleDeck);
        }
    }
}
