namespace Dusmere.Game;

/// <summary>NEED:LOSTHP:n asks for so much life that is missing.</summary>
[RandomEventPreCheckAttr("LOSTHP", "int")]
public sealed class RandomEventPreCheckLostHP : RandomEventPreCheck
{
    public override string? Remark => preCheck() ? null : "FullBlood";

    protected override int Held => Delegates.GetMaxHP() - PlayerData.Instance.Hero.hp;
}
