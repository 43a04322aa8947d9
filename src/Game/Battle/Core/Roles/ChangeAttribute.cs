namespace Dusmere.Game;

/// <summary>Tells the view what changed on a card, and holds the marks that the HP display relies on.</summary>
public sealed class ChangeAttribute
{
    /// <summary>No value: the card view ignores an action cost equal to it.</summary>
    public const int ChangeAttribute_Null = -999999999;

    /// <summary>The HP change of a heal that finds the role at full HP; the HUD shows it as 0.</summary>
    public const int HpNoChanged = 9999999;

    /// <summary>An HP change that only refreshes the bar.</summary>
    public const int ForFreshUi = 999999;

    public int CardID { get; set; }

    public int SelfDamage { get; set; }

    public int EnemyDamage { get; set; }

    public int AddShieldBuffLayer { get; set; }

    public int AddMana { get; set; }

    public int AddAction { get; set; }

    public int AddCoin { get; set; }

    public int ActionCost { get; set; }

    public int ManaCost { get; set; }

    public BattleData_Card? cardData { get; set; }
}
