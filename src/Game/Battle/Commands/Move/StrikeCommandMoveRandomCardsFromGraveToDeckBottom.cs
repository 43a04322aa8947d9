namespace Dusmere.Game;

public sealed class StrikeCommandMoveRandomCardsFromGraveToDeckBottom(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num)
{
    protected override bool Move(BattleData_Role role, BattleData_Card card)
    {
        role.GraveToDeckBottom(card);
        return true;
    }
}
