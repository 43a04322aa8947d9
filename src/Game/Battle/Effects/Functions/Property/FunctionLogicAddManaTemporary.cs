namespace Dusmere.Game;

/// <summary>Parameter: temporary mana for each mana of the acting role.</summary>
[BattleFunction("AddManaTemporary")]
public sealed class FunctionLogicAddManaTemporary : FunctionVKRBattleBase<float>
{
    protected override void Execute(float ratio) =>
        Queue(new StrikeCommandManaPointTemporaryChange(isPlayer, isTargetSelf, (int)(role.MpAll * ratio)));
}
