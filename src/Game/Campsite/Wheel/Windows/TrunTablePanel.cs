/*
 * Plays out a spin that Turntable has already decided. Spin stores the prize and a WheelMotion to
 * its sector, OnFrame moves the pointer along that way, Stop lights the sector, and two seconds
 * later ShowResult presents the item and brings the button back. The field motion is set while the
 * pointer moves, prize until the result is shown or the window closes; a prize without motion is
 * the pause in between. While there is a prize, neither a new spin nor an explanation is given.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Item;

/// <summary>The wheel of fortune. A prize is in the account before the pointer moves; the window only shows the way to it.</summary>
[TemplatePath("StarShop/TurnTablePanel")]
public sealed class TrunTablePanel : PopupWindow, IFrameHook
{
    private const float PrizeRadius = 172;
    private const float BulbRadius = 249;
    private const int BulbCount = 24;
    private const float ResultDelay = 2;

    private readonly List<SceneObject> sectors = [];
    private readonly List<Image> bulbs = [];
    private WheelMotion? motion;
    private float spinTime;

    /// <summary>Won, but not yet shown.</summary>
    private WheelPrize? prize;

    public TrunTablePanel() => isOpaque = false;

    public SceneObject SectorTemplate { get; set; } = null!;

    public SceneObject BulbTemplate { get; set; } = null!;

    public SceneObject Pointer { get; set; } = null!;

    public Button BtnWatch { get; set; } = null!;

    public LocalizedText TextBtnWatch { get; set; } = null!;

    /// <summary>Where the pointer points, in degrees clockwise from the top.</summary>
    public float Angle { get; private set; }

    /// <summary>Runs after each prize that went into the account.</summary>
    [NotAuthored]
    public Action? OnGetAward { get; set; }

    public void Spin()
    {
        // The pending prize is tested first, because Turntable.Spin books a prize as soon as it is
        // called.
        if (prize is not null || Turntable.Spin() is not { } won)
        {
            return;
        }

        StartPlayAni(won);
        OnGetAward?.Invoke();
    }

    public void OnFrame()
    {
        if (motion is null || prize is null)
        {
            return;
        }

        spinTime += Time.Delta;
        // The motion counts on over several turns; the remainder keeps Angle below 360, and the
        // next spin starts from there.
        Point(motion.AngleAt(spinTime) % 360);
        if (spinTime >= motion.Duration)
        {
            // Cleared before Stop, so that the bulbs are painted at full strength there. The prize
            // stays, as ShowResult still needs it.
            motion = null;
            Stop(sectors[prize.Sector]);
        }
    }

    /// <summary>Whoever leaves during a spin keeps the prize, and is told what it was.</summary>
    public override void OnClosed()
    {
        if (prize is not null)
        {
            EventCenter.instance.Raise(new UIEventShowTip("UIWheelPrizeKept", ItemExtern.NameCH(prize.Item)));
            prize = null;
        }
    }

    protected override void OnStarted()
    {
        for (int i = 0; i < Turntable.SectorCount; i++)
        {
            // The loop has one i for all its rounds, so a handler using it would see 9 at each
            // tap; this copy keeps the sector's own number.
            int index = i;
            // Middles is read by sector number, so it needs at least SectorCount entries; both are
            // nine.
            sectors.Add(Place(SectorTemplate, $"Sector{i}", WheelMotion.Middles[i], PrizeRadius));
            sectors[i].Need<Button>("Prize").Click.Add(() => Explain(index));
        }

        for (int i = 0; i < BulbCount; i++)
        {
            bulbs.Add(Place(BulbTemplate, $"Bulb{i}", i * 360f / BulbCount, BulbRadius).Get<Image>()!);
        }

        Point(0);
        FreshReward();
    }

    /// <summary>
    /// Angles run clockwise from the top, hence the sine for x and the cosine for y: 90 degrees at
    /// radius 172 gives (172, 0), straight to the right.
    /// </summary>
    private static SceneObject Place(SceneObject template, string name, float degrees, float radius)
    {
        var copy = template.Copy(template.Parent);
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        copy.Name = name;
        copy.LocalPosition = new Vector3(sin, cos, 0) * radius;
        copy.SetActive(true);
        return copy;
    }

    /// <summary>
    /// Runs at the start and after each result, but not when a spin begins: the prize is owned by
    /// then, and a sector with a list could already show its next item while the pointer is still
    /// on its way.
    /// </summary>
    private void FreshReward()
    {
        for (int i = 0; i < sectors.Count; i++)
        {
            var item = Turntable.GetPrize(i);
            sectors[i].SetActive(item is not null);
            if (item is not null)
            {
                sectors[i].Need<Image>("Prize").Sprite = ItemExtern.GetMiddleSprite(item);
                sectors[i].Need<Label>("Name").Text = ItemExtern.NameCH(item);
            }
        }

        TextBtnWatch.SetTextByKey("UILotteryAd", Turntable.SpinsLeft);
    }

    private void StartPlayAni(WheelPrize won)
    {
        prize = won;
        // The way begins at the pointer's present angle, so it doesn't jump when a new spin
        // starts.
        motion = new WheelMotion(Angle, won.Sector);
        spinTime = 0;
        BtnWatch.Object.SetActive(false);
        sectors.ForEach(static sector => sector.Need<Image>("GridLight").Object.SetActive(false));
    }

    /// <summary>The bulbs glow behind the pointer like the tail of a spark.</summary>
    private void Point(float degrees)
    {
        // Ticks when the pointer enters another quarter: from 89 to 91 the quotient goes from 0 to
        // 1, from 359 to 2 it goes from 3 to 0. Angle must still hold the old value here.
        if (motion is not null && (int)(degrees / 90) != (int)(Angle / 90))
        {
            AudioManager.Shot("WheelTick");
        }

        Angle = degrees;
        Pointer.LocalAngles = new Vector3(0, 0, -degrees);
        for (int i = 0; i < bulbs.Count; i++)
        {
            // How far the pointer is past bulb i, plus 7; the 360 within 367 keeps the sum
            // positive. At 90 degrees, bulb 6 stands at 90 and gets 7, so its alpha is 0.965. Bulb
            // 7 at 105 gets 352 and falls to the least alpha, 0.15.
            float behind = (degrees + 367 - (i * 360f / BulbCount)) % 360;
            bulbs[i].Color = Color.White with { A = motion is null ? 1 : Math.Max(0.15f, 1 - (behind / 200)) };
        }
    }

    private void Stop(SceneObject sector)
    {
        // The angle stays the same; this call only repaints the bulbs, now that motion is null.
        Point(Angle);
        AudioManager.Shot("Notice");
        Pointer.RestartAnimations("Stop", below: true);
        sector.Need<Image>("GridLight").Object.SetActive(true);
        sector.RestartAnimations("Blink", below: true);
        TimerManager.Instance.addDelayTimerf(ResultDelay, _ => ShowResult(), this);
    }

    private void ShowResult()
    {
        // When the window was closed during the delay, OnClosed has already told the prize and
        // cleared it.
        if (prize is { } won)
        {
            prize = null;
            BtnWatch.Object.SetActive(true);
            FreshReward();
            NewBuyShopItemPanle.ShowAll([won.Item], [], end: null);
        }
    }

    private void Explain(int sector)
    {
        if (prize is null && Turntable.GetPrize(sector) is { } item)
        {
            PopupWindowManager.Instance.showPopupWindow<ShowIconDesc>()?.SetType(
                ItemExtern.GetMiddleSprite(item), ItemExtern.NameCH(item), ItemPicture.Describe(item), "", sectors[sector].Position);
        }
    }
}
