namespace Dusmere.Game;

/// <summary>The target loses as much temporary mana as the acting role has.</summary>
[BattleFunction("LoseAllTemporaryMana", "")]
public sealed class FunctionLogicLoseAllTemporaryMana : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        if (role.Mpt > 0)
        {
            Queue(new StrikeCommandManaPointTemporaryChange(isPlayer, isTargetSelf, -role.Mpt));
        }
    }
}
