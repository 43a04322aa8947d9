namespace Dusmere.Game;

/// <summary>An intention that waits or runs, with the role it runs for.</summary>
public readonly record struct TempIntentionParams(BattleData_Intention Intention, BattleData_Role BattleDataRole)
{
    public override string ToString() => Intention.keyName;
}
