namespace Dusmere.Game;

[BattleFunction("LoseAllTemporaryMana")]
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
