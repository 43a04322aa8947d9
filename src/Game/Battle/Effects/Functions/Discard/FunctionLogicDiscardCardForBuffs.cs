namespace Dusmere.Game;

using System;

/// <summary>
/// Chosen hand cards are discarded, each for a layer of the buff that goes with its type. Parameters: how many can be chosen,
/// 0 any number; card types; their buffs.
/// </summary>
[BattleFunction("DiscardCardForBuffs", "int;CardType-...;Buff-...")]
public sealed class FunctionLogicDiscardCardForBuffs : FunctionVKRBattleBase<ParameterText>
{
    protected override bool Accepts(ParameterText value, Action<string> report)
    {
        if (value.IntList(2).Count != value.IntList(3).Count)
        {
            report("DiscardCardForBuffs needs one buff for each card type");
            return false;
        }

        return true;
    }

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDiscardCardForBuffs(
        isPlayer, isTargetSelf, value.Int(1) > 0 ? value.Int(1) : int.MaxValue, value.IntList(2), value.IntList(3)));
}
