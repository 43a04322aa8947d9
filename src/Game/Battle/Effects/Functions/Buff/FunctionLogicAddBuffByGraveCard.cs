namespace Dusmere.Game;

/// <summary>A buff by the acting role's grave. The card that acts lies in the grave already, but doesn't count.</summary>
[BattleFunction("AddBuffByGraveCard", "Buff;number")]
public sealed class FunctionLogicAddBuffByGraveCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => int.Max(0, role.GraveNum - (intention.IsCardIntention ? 1 : 0));
}
