namespace Dusmere.Game;

/// <summary>What a notice window tells the player about the account.</summary>
public enum AccountNotice
{
    CompensateForLoading,
    ResetTalent,
    CompensateForDepreciate,
}
