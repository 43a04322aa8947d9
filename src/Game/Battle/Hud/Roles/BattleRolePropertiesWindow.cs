/*
 * Fills a popup with the hero's chances, draw count and gold, and lets its rune view list his
 * runes and talents. When the window starts it reads the live battle's player once; nothing here
 * listens for later changes, so the numbers are those of the moment of opening.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>What the hero has besides cards: his chances, his runes and his talents.</summary>
[TemplatePath("PopWindow/BattleRoleProperties")]
public sealed class BattleRolePropertiesWindow : PopupWindow
{
    public BattleRolePropertiesWindow() => isOpaque = false;

    public Image Face { get; set; } = null!;

    public LocalizedText TextCirtRate { get; set; } = null!;

    public LocalizedText TextCritNum { get; set; } = null!;

    public LocalizedText TextMissRate { get; set; } = null!;

    public LocalizedText TextDrawNum { get; set; } = null!;

    public LocalizedText TextCoin { get; set; } = null!;

    public BattleViewRuneNew Runes { get; set; } = null!;

    public void RefreshInfo(BattleData_Role role)
    {
        var hero = role.heroData;
        // The alchemist's criticals come from separate values, so rate, factor and both text keys
        // must switch together.
        bool hasBombs = hero.job == (int)Job_Type.Alchemist;
        Face.Sprite = HeroPortrait.SealOf(hero);
        float critRate = hasBombs ? hero.StandardIndependentCritalRate : hero.StandardCritalRate;
        float critFactor = hasBombs ? hero.IndependentCriticalDamage : hero.criticalDamage;
        TextCirtRate.SetTextByKey(hasBombs ? "UIBombCrit" : "UICrit", Percent(critRate));
        TextCritNum.SetTextByKey(hasBombs ? "UIBombCritMultiple" : "UICritMultiple", Percent(critFactor));
        // At or above the cap the cap itself is shown in red, not the hero's higher rate.
        TextMissRate.SetTextByKey("UIDodge", hero.fleeRate >= CritUtils.MaxFleeRate
            ? Percent(CritUtils.MaxFleeRate).ToRed()
            : Percent(hero.fleeRate));
        TextDrawNum.SetTextByKey("UICardDraw", hero.cardNum);
        TextCoin.SetTextByKey("UIGold", hero.coin);
    }

    protected override void OnStarted()
    {
        var player = BattleDataCenter.Instance.BattleDataPlayer;
        RefreshInfo(player);
        Runes.ShowRunes(player);
    }

    /// <summary>
    /// Rounds before the cast, which alone would cut the fraction off: 0.126 gives 12.6 and so 13%,
    /// not 12%.
    /// </summary>
    private static string Percent(float part) => $"{(int)MathF.Round(part * 100)}%";
}
