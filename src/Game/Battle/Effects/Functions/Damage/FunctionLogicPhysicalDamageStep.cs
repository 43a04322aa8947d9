namespace Dusmere.Game;

/// <summary>Several hits, each with a roll of its own. Parameter: their damages.</summary>
[BattleFunction("PhysicalDamageStep", "int-...")]
public sealed class FunctionLogicPhysicalDamageStep : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        foreach (int damage in value.IntList(1))
        {
            QueueHit(damage);
        }
    }
}
