/*
 * Shows the cards of one queued notice in a row, then hides by the timer of its base class.
 * OnCreated sets the timing, OnStarted builds a CardItem for each usable id, and Fade plays the
 * way out that fits the mode. The data must be set between creation and start, as
 * TipWindowManager.PushTip does. cardItems and current carry what was built and enlarged over to
 * Fade.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A queued notice of cards gained, lost or upgraded.</summary>
[TemplatePath("PopWindow/CardQueneWindow")]
public sealed class CardQueneWindow : QueneTipWindow
{
    /// <summary>
    /// Added to autoHideTime for upgrades: with 2 seconds there, the notice starts to hide after
    /// 3.6.
    /// </summary>
    private const float UpgradeTime = 1.6f;
    private const float Margin = 40;

    private readonly List<CardItem> cardItems = [];
    private Mode mode;
    private CardItem? current;

    public enum Mode
    {
        GET = 0,
        lOSS = 1,
        UPGRADE = 2,
    }

    public Label txt_title { get; set; } = null!;

    public SceneObject cardPrefab { get; set; } = null!;

    public SceneObject container_card { get; set; } = null!;

    protected override void OnCreated()
    {
        // Must precede base.OnCreated, which starts the hide timer with autoHideTime.
        autoHideTime = ConfigureManager.Instance.defaultConfig.cardTipTime;
        hideNeedTime = 0;
        base.OnCreated();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (data is null)
        {
            return;
        }

        txt_title.Text = (string)data.para[1];
        mode = (Mode)data.para[2];
        if (mode == Mode.GET)
        {
            AudioManager.Shot("kabao");
        }
        else if (mode == Mode.UPGRADE)
        {
            // It stays until the new forms could be read.
            HideIn(UpgradeTime + autoHideTime);
        }

        foreach (int id in (List<int>)data.para[0])
        {
            // An id without a card, or a copy without a CardItem, is left out of the row.
            if (ConfigureManager.Instance.GetNewCard(id) is { } card
                && UIExtern.AddPrefabChild(container_card, cardPrefab, needRestScale: true).Get<CardItem>() is { } item)
            {
                item.ShowCard(id);
                item.Get<OpenCardEffects>()?.openEffects(id);
                item._descBtn?.Click.RemoveAll();
                item._descBtn?.Click.Add(() => Enlarge(item));
                cardItems.Add(item);
                if (mode == Mode.UPGRADE)
                {
                    item.TurnInto(card.nextLvCard, null);
                }
            }
        }

        FitRow(container_card);
    }

    protected override void Fade(Action afterAni)
    {
        current.OrNone()?.HideCardDescription();
        foreach (var item in cardItems)
        {
            if (mode == Mode.lOSS)
            {
                item.Delete(Vector2.Zero, needDomoveAndDoscale: false, afterAni);
            }
            else if (mode == Mode.GET)
            {
                item.GetCardInBag();
            }
        }

        // Lost cards report the end themselves, and Hide acts on the first report only. With no
        // cards nobody would report, so it is done here.
        if (mode != Mode.lOSS || cardItems.Count == 0)
        {
            afterAni();
        }
    }

    /// <summary>Many cards are shown smaller.</summary>
    private void FitRow(SceneObject row)
    {
        InterfaceLayout.Current.Settle();
        // A width of 1000 and a row of 1840 give (1000 - 80) / 1840 = 0.5; a row of 500 stays at
        // 1. Settle runs first so that the new cards count in the width.
        float scale = MathF.Min(1, (Object.Rect!.Width - (2 * Margin)) / row.Rect!.Width);
        row.LocalScale = new Vector3(scale, scale, 1);
    }

    private void Enlarge(CardItem item)
    {
        current.OrNone()?.ZoomOut(needAni: true);
        current.OrNone()?.HideCardDescription();
        current = item;
        item.ZoomIn(needAni: true);
        item.HideCardDescription();
    }
}
