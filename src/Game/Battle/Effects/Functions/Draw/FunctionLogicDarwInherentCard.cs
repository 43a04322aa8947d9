namespace Dusmere.Game;

/// <summary>Inherent cards come first. Parameter: how many.</summary>
[BattleFunction("DarwInherentCard", "int")]
public sealed class FunctionLogicDarwInherentCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandDrawInherentCard(isPlayer, isTargetSelf, count));
}
