/*
 * Offers the ways on after a defeat: revival by coin or by video, a return to the floor or to the
 * moment before the battle, and giving up. Coin, video and floor close the window only on success,
 * so a refusal leaves the other choices open; the last two close it at once. OlderDefeat holds the
 * counts and does the work, and RefreshInfo copies its numbers into the labels.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>
/// The older window of a defeat, under two falling drapes. What its ways cost and do is told in <see cref="OlderDefeat"/>.
/// </summary>
[TemplatePath("PopWindow/BattleLoseUI")]
public sealed class UIBattleLose : PopupWindow
{
    private const float SecondsOfOpening = 0.4f;
    private const float SecondsOfDrop = 1.25f;

    public UIBattleLose() => (isOpaque, isHideSecene, isHideMainUI, CanCloseByBackKey) = (false, false, false, false);

    /// <summary>Two halves of a banner and two ribbons.</summary>
    public List<Slider> Drapes { get; set; } = [];

    public SceneObject ComponentParent { get; set; } = null!;

    public LocalizedText _starsIhave { get; set; } = null!;

    public LocalizedText _resurgenceBtnText { get; set; } = null!;

    public Label _resurgenceCoinText { get; set; } = null!;

    public float _resurgenceHpPercent { get; set; } = 1;

    public void Resurgence()
    {
        // The count is checked first, so with no revivals left the coin way is never tried and
        // only the notice appears.
        if (HasRevival() && OlderDefeat.ReviveForCoin(_resurgenceHpPercent))
        {
            Close();
        }
    }

    public void ResurgenceByAd()
    {
        var partner = Travik.TravikManager.Instance;
        if (HasRevival() && partner.PlayAD())
        {
            // No video comes on a desktop, so it is over at once.
            partner.OnPlayVideoOver = OnVideoOver;
            // The callback has to be in place before success is signalled, as it is what revives
            // the hero.
            partner.OnAdShowSuccess();
        }
    }

    public void ReadFloor()
    {
        if (OlderDefeat.ReadFloor())
        {
            Close();
        }
        else
        {
            RunStage.Tip("UINoChanceBackThisFloor");
        }
    }

    public void ReadBeforeBattle()
    {
        Close();
        OlderDefeat.ReadBeforeBattle();
    }

    public void Abandon()
    {
        Close();
        BattleUI.ShowBill(isWin: false);
    }

    public override void OnResume()
    {
        // Coins and revivals are read anew, since they live outside this window and may have
        // changed meanwhile.
        base.OnResume();
        RefreshInfo();
    }

    protected override void OnStarted()
    {
        EventCenter.instance.Raise(new GuideEventPlayerDie());
        ComponentParent.LocalScale = new(0.01f);
        ComponentParent.ScaleTo(1, SecondsOfOpening);
        Drapes.ForEach(DropRibbon);
        _starsIhave.SetTextByKey("starDustFmt", AccountDataManager.Instance.GetStarDust());
        RefreshInfo();
    }

    private static void DropRibbon(Slider drape)
    {
        drape.Value = 0;
        // The delay lets the window finish growing first, so the drapes come to rest after 0.4 +
        // 1.25 = 1.65 seconds.
        drape.SlideTo(1, SecondsOfDrop).SetDelay(SecondsOfOpening).SetEase(Ease.OutBounce);
    }

    private static bool HasRevival()
    {
        if (OlderDefeat.RevivalsLeft == 0)
        {
            LogBattle.LogStep("复活币不足UI");
            PopupWindowManager.Instance.ShowOneButtonTipPro(LocalizationManager.Instance.GetString("NoResurgenRemains"));
        }

        return OlderDefeat.RevivalsLeft > 0;
    }

    private void OnVideoOver()
    {
        // Unhooked first, so that a later video cannot call back into this window.
        Travik.TravikManager.Instance.OnPlayVideoOver = null;
        // A window that has been left by another way must not revive the hero as well.
        if (PopupWindowManager.Instance.IsOpen(this))
        {
            Close();
            OlderDefeat.Revive(_resurgenceHpPercent);
        }
    }

    private void RefreshInfo()
    {
        _resurgenceBtnText.SetTextByKey("ResurgenceCost", OlderDefeat.RevivalsLeft);
        // The colour follows the coins, although the text beside it counts revivals: with 0 coins
        // it turns rose even if revivals remain.
        _resurgenceBtnText.Color = Styles.Current.Colour(OlderDefeat.Coins > 0 ? "white" : "rose");
        _resurgenceCoinText.Text = $"{OlderDefeat.Coins}";
    }
}
