namespace Dusmere.Game;

/// <summary>The words by which tables name a number of a role.</summary>
public static class ConstRoleProperty
{
    public const string hp = "hp";
    public const string mp = "mp";
    public const string action = "action";
    public const string coin = "coin";
    public const string mpAll = "mpAll";
}
