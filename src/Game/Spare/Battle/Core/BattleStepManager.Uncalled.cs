namespace Dusmere.Game;

public sealed partial class BattleStepManager
{
    /// <summary>While a role is dead no card can be played.</summary>
    public bool IsDeathCantPlayCardOpera => dataCenter.IsRoleDead;
}
