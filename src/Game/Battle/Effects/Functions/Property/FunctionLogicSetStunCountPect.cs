namespace Dusmere.Game;

/// <summary>With 0, hides the stun count from those who ask for it; 1 shows it again. Acts at once.</summary>
[BattleFunction("SetStunCountPect", "int")]
public sealed class FunctionLogicSetStunCountPect : FunctionVKRBattleBase<int>
{
    protected override void Execute(int share) => dataCenter.BattleRecordManager.CountStunPect = share;
}
