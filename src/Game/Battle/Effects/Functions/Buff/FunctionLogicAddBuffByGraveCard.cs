namespace Dusmere.Game;

using System.Linq;

/// <summary>A buff by the acting role's grave. A card that acts lies there already, unless it burns; it doesn't count.</summary>
[BattleFunction("AddBuffByGraveCard", "Buff;number")]
public sealed class FunctionLogicAddBuffByGraveCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.cardGraves.Count(card => card != CardBelongTo);
}
