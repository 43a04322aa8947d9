namespace Dusmere.Game;

/// <summary>Gives the target a share of the acting role's maximum HP, also when it is dead. Parameter: the share.</summary>
[BattleFunction("Rebirth", "number")]
public sealed class FunctionLogicRebirth : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share) =>
        Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, (int)(role.heroData.maxhp * share)));
}
