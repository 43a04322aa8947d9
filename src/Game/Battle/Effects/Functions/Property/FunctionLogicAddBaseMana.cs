namespace Dusmere.Game;

/// <summary>Changes what the hero brings into battles.</summary>
[BattleFunction("AddBaseMana", "int")]
public sealed class FunctionLogicAddBaseMana : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeBaseMana(isPlayer, isTargetSelf, change));
}
