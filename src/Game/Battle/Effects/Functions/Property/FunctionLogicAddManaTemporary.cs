namespace Dusmere.Game;

/// <summary>Gives temporary mana. Parameter: temporary mana for each mana of the acting role.</summary>
[BattleFunction("AddManaTemporary", "number")]
public sealed class FunctionLogicAddManaTemporary : FunctionVKRBattleBase<float>
{
    protected override void Execute(float ratio) =>
        Queue(new StrikeCommandManaPointTemporaryChange(isPlayer, isTargetSelf, (int)(role.MpAll * ratio)));
}
