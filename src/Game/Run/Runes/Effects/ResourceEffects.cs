/*
 * Raises or lowers the hero's lasting values by the single number in a rune's entry. Each effect
 * either calls a PlayerData method or adds to a field of Run.Hero, which throws when no run is in
 * play. Some then call Show, after the change, so that the map can display the amount under a
 * label. InstantEffect reports the end once Gain returns.
 */
namespace Dusmere.RuneEffect;

using System.Collections.Generic;
using Dusmere.Game;

// What the hero has, raised or lowered by the one parameter.

/// <summary>A gain also heals; a loss doesn't hurt.</summary>
[RuneEffectAttr("maxHp", "int")]
internal sealed class RuneEffectAddMaxHp() : InstantEffect(1)
{
    /// <summary>
    /// The maximum moves before the life does, so the healing is applied under the new maximum.
    /// With 5, both calls get 5; with -5, the maximum gets -5 and AddHP gets 0. The label is
    /// LossMaxHp for zero too.
    /// </summary>
    protected override void Gain(List<string> given)
    {
        int points = given[0].ToInt();
        Run.AddMaxHp(points);
        Run.AddHP(int.Max(0, points), needCheck: false);
        Show(points, points > 0 ? "AddMaxHp" : "LossMaxHp");
    }
}

[RuneEffectAttr("maxMana", "int")]
internal sealed class RuneEffectmaxMana() : InstantEffect(1)
{
    /// <summary>
    /// Unlike maxHp, the label stays the same for a negative amount; only the number shown tells a
    /// loss.
    /// </summary>
    protected override void Gain(List<string> given)
    {
        Run.AddMana(given[0].ToInt());
        Show(given[0].ToInt(), "AddBaseMana");
    }
}

[RuneEffectAttr("maxAp", "int")]
internal sealed class RuneEffectmaxAp() : InstantEffect(1)
{
    protected override void Gain(List<string> given)
    {
        Run.AddAction(given[0].ToInt());
        Show(given[0].ToInt(), "AddBaseAction");
    }
}

[RuneEffectAttr("addGold", "int")]
internal sealed class RuneEffectaddGold() : InstantEffect(1)
{
    protected override void Gain(List<string> given)
    {
        Run.AddCoin(given[0].ToInt());
        Show(given[0].ToInt(), "AddGold");
    }
}

[RuneEffectAttr("equipSlot", "int")]
internal sealed class RuneEffectequipSlot() : InstantEffect(1)
{
    protected override void Gain(List<string> given)
    {
        Run.Hero.equipslot += given[0].ToInt();
        Show(given[0].ToInt(), "AddEquipSlot");
    }
}

/// <summary>
/// Strict, so AddStartCardNum;1; is refused: the trailing separator leaves an empty second piece.
/// </summary>
[RuneEffectAttr("AddStartCardNum", "int")]
internal sealed class AddStartCardNum() : InstantEffect(1, isStrict: true)
{
    protected override void Gain(List<string> given) => Run.Hero.StartHandNumber += given[0].ToInt();
}

[RuneEffectAttr("AddView", "int")]
internal sealed class AddView() : InstantEffect(1)
{
    protected override void Gain(List<string> given) => Run.AddView(given[0].ToInt());
}

[RuneEffectAttr("AddPsionic", "int")]
internal sealed class AddPsionic() : InstantEffect(1)
{
    protected override void Gain(List<string> given) => Run.AddPsionoc(given[0].ToInt());
}

[RuneEffectAttr("AddLvAwardPsionic", "int")]
internal sealed class AddLvAwardPsionic() : InstantEffect(1)
{
    protected override void Gain(List<string> given) => Run.AddPsionicLvUpIncrement(given[0].ToInt());
}

[RuneEffectAttr("DecreaseRefreshCost", "int")]
internal sealed class DecreaseRefreshCost() : InstantEffect(1)
{
    protected override void Gain(List<string> given) => Run.DescreaseRefreshCardCost(given[0].ToInt());
}
