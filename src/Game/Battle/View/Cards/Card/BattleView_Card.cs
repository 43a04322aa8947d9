namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// What is seen of a card in a battle. Whenever the replay has caught up it compares its numbers with the rules', and
/// writes what differs: no change of a cost can go unshown, whatever made it, and none is seen before its cause.
/// </summary>
public sealed class BattleView_Card : Component, IInterfaceElement, IFrameHook
{
    public const float BurnSeconds = 0.6f;

    private Numbers? shown;
    private CardLocation shownIn;
    private Light light;
    private Sprite? shadow;
    private Sprite? canPlayOutline;
    private Sprite? specialOutline;
    private bool isCanPlay;
    private bool isInSpecial;

    private enum Light
    {
        None,
        CanPlay,
        Special,
    }

    public BattleView_CardEvent Card { get; set; } = null!;

    public CardFace Face { get; set; } = null!;

    public CardPlan Plan { get; set; } = null!;

    public BlockedTag FaceBlocked { get; set; } = null!;

    /// <summary>The number that a row prints on both sides of its card, each on a tag that others don't have.</summary>
    public Label cardFaceNum { get; set; } = null!;

    public Label cardBackNum { get; set; } = null!;

    public Image CardBack { get; set; } = null!;

    /// <summary>The card's shadow, or the light in its place.</summary>
    public Image OutLine { get; set; } = null!;

    /// <summary>The light of a card whose bonus is due, and of one that letting go would play.</summary>
    public Color SpecialColor { get; set; } = Color.White;

    public Image Freeze { get; set; } = null!;

    /// <summary>A sheet of light over the whole card.</summary>
    public Image EffectsCardFlash { get; set; } = null!;

    /// <summary>The tick on a chosen card.</summary>
    public SceneObject Tick { get; set; } = null!;

    /// <summary>It is dragged so far that letting go plays it.</summary>
    public bool IsArmed { get; internal set; }

    private BattleData_Card Data => Card.CardData;

    /// <summary>Fills face and back from the card's row.</summary>
    public void Init()
    {
        var row = Data.config;
        Face.Show(row);
        Plan.Show(row, Face.Picture.Sprite);
        foreach (var number in (ReadOnlySpan<Label>)[cardFaceNum, cardBackNum])
        {
            number.Text = row.DamagePoint.IsHasContent() ? row.DamagePoint : "";
            number.Object.Parent!.SetActive(number.Text.Length > 0);
        }

        CardBack.Sprite = row.GetCardBack() ?? CardBack.Sprite;
        Freeze.Sprite = row.GetCardFreezeMaskSprite();
        shadow = OutLine.Sprite;
        specialOutline = row.GetOutlight();
        canPlayOutline = SpriteSets.Current.Get("CardBack", row.GetOutLightName() + "_green");
    }

    /// <summary>
    /// Takes over what the last preview said. This alone isn't looked up every frame: while the hand is previewed anew, card
    /// after card, all of it counts as unplayable, and the lights would flicker.
    /// </summary>
    public void RefreshSpecialLight()
    {
        (isCanPlay, isInSpecial) = (Data.Result.IsCanPlay(), Data.IsInSpecial && Data.Definition.SpecialBackColorconditions.Count > 0);
        LogBattle.LogSpecialColor(Data.config.NameCH(), isInSpecial);
    }

    /// <summary>Takes the card out of the table's order, to be drawn over whatever has a lower one.</summary>
    public void SetCardLayer(int order)
    {
        var own = Object.GetOrAdd<Canvas>();
        (own.Order, own.HasOwnOrder) = (order, true);
    }

    /// <summary>Puts it back among the others.</summary>
    public void SetLastCardLayer() => Get<Canvas>()?.Destroy();

    public void FlashCard()
    {
        var flash = EffectsCardFlash.Object;
        flash.StopTweens();
        flash.SetActive(true);
        EffectsCardFlash.Alpha = 0.85f;
        EffectsCardFlash.FadeTo(0, 0.45f).OnComplete(() => flash.SetActive(false));
    }

    /// <summary>Burns the card away. Only the sheet itself catches fire: that costs much to draw, and what is on it just fades.</summary>
    public void UseDissolveMat()
    {
        var sheet = Card.CardTransform.IsFaceUp ? Face.Frame : CardBack;
        Enabled = false;
        OutLine.Object.SetActive(false);
        foreach (var part in Object.GetAllBelow<InterfaceVisual>().FindAll(part => part != sheet))
        {
            part.FadeTo(0, BurnSeconds / 3);
        }

        sheet.OwnMaterial.SetNumber(Material.DissolvePower, 1).NumberTo(Material.DissolvePower, 0, BurnSeconds)
            .SetEase(Ease.Linear).SetTarget(Object);
    }

    /// <summary>Writes the numbers that have changed, unless the replay has yet to show why.</summary>
    public void RefreshDamagePoint()
    {
        if (WantedNumbers() is var now && now != shown)
        {
            Write(now);
        }
    }

    public void OnFrame()
    {
        RefreshDamagePoint();
        shownIn = Card.Location;
        Tick.SetActive(Card.Selected);
        ShowLight(WantedLight());
    }

    /// <summary>Whether the face tells the truth; for checks of the whole table.</summary>
    internal bool IsUpToDate() => shown == ReadNumbers() || Data.Role.IsDead;

    private Numbers WantedNumbers()
    {
        if (shown is not { } before)
        {
            return ReadNumbers();
        }

        // A played card keeps the numbers with which it was played, also while it burns, and those of the fallen are worked out no more.
        if (Card.Location is CardLocation.DisplayZone or CardLocation.ExileZone || Data.Role.IsDead)
        {
            return before;
        }

        // The player may be quicker than the replay: what he can't pay, and the card that he is about to play, never lag.
        var now = ReadNumbers();
        bool isEarly = BattleView_FightScene.Instance is { Stage.IsShowing: true } && shownIn == Card.Location && !Card.IsSelectedInDetail;
        return isEarly ? before with { IsTooDear = now.IsTooDear && now.Cost == before.Cost } : now;
    }

    private Numbers ReadNumbers()
    {
        var card = Data;

        // In a choice a card still says what it said in the hand, from which it comes.
        bool isForetold = Card.Location == CardLocation.Hand && card.simulaterResult.IsInit;
        bool isMana = card.config.costIconType == 1;
        int cost = isMana ? card.temp_ManaCost : card.TempActionCost;
        bool isTooDear = Card is { IsInPlayerHand: true, IsOffered: false }
            && card.config.costIconType != 0 && card.dataCenter.isPlayerRound
            && cost > (isMana ? card.Role.MpAll : card.Role.Action);
        int? points = !isForetold ? CardFace.AsPrinted(card.SavedValue.OnFace(card.config.CardfaceNum))
            : card.IsHasCardShieldPoint ? card.RealShieldPoint
            : card.RealDamagePoint;
        int usual = isForetold ? card.Definition.UsualPoints : card.config.CardfaceNum;
        int blocked = isForetold && !card.IsHasCardShieldPoint ? card.simulaterResult.ShieldTaken : 0;
        int specialBuff = card.config.CardAddDes != 0 && isForetold ? card.simulaterResult.deltaSpecialBuff : 0;
        bool isLeftOver = isForetold && card.simulaterResult.IsLeftOver;
        return new Numbers(cost, isTooDear, points, usual, blocked, card.IsFrozen, card.SavedValue.Values, specialBuff, isLeftOver);
    }

    private void Write(Numbers now)
    {
        var row = Data.config;
        if (shown is { } before && before.Cost != now.Cost && Card.IsInPlayerHand)
        {
            FlashAction();
        }

        if (shown?.Values != now.Values || shown?.SpecialBuff != now.SpecialBuff)
        {
            string addition = row.CardAddDes == 0 ? "" : $"\n({LocalizationManager.Instance.GetString("CardAddDes")}{now.SpecialBuff})";
            Face.Rules.Text = CardText.Current.Rules(row, Data.SavedValue) + addition;
        }

        Face.ShowCost(now.Cost, row.costIconType == 1 ? row.manaCost : row.actionCost, now.IsTooDear);
        CardFace.WritePoints(Face.Points, now.Points, now.Usual, isMonsters: !Data.Role.isPlayer);
        CardFace.WritePoints(Plan.Points, now.Points, now.Usual, isMonsters: true);
        FaceBlocked.Show(Data.IsHasCardDamagePoint ? now.Blocked : 0);
        Plan.ShowMark(isStriking: now.Points > 0 || now.Blocked > 0);
        Plan.Blocked.Show(now.Blocked);
        Plan.ShowLeftOver(now.IsLeftOver);
        Freeze.Object.SetActive(now.IsFrozen);
        shown = now;
    }

    private void FlashAction()
    {
        Face.Seal.Object.CompleteTweens();
        Face.Seal.Object.PunchScale(0.5f, 0.4f, vibrato: 5);
    }

    private Light WantedLight()
    {
        if (Card.IsOffered || Card.Location != CardLocation.Hand)
        {
            return Card.Selected ? Light.CanPlay : Light.None;
        }

        if (!Card.IsInPlayerHand)
        {
            return isInSpecial ? Light.Special : Light.None;
        }

        bool isLit = isCanPlay && shown is { IsTooDear: false } && Data.dataCenter.isPlayerRound && !Data.dataCenter.IsRoleDead;
        return !isLit ? Light.None
            : isInSpecial || IsArmed ? Light.Special
            : BattleConfig.Instance.isAutoShowCardCanPlay ? Light.CanPlay
            : Light.None;
    }

    private void ShowLight(Light wanted)
    {
        if (light != wanted)
        {
            light = wanted;
            if (wanted != Light.CanPlay)
            {
                LogBattle.LogLight(Card, wanted == Light.None ? "灭光" : "背光");
            }

            OutLine.Sprite = wanted == Light.Special ? specialOutline : wanted == Light.CanPlay ? canPlayOutline : shadow;
            OutLine.Color = wanted == Light.Special ? Data.Definition.BacklightColor ?? SpecialColor : Color.White;
        }
    }

    /// <summary>The values are compared as an array: the rules make a new one for every change.</summary>
    private readonly record struct Numbers(
        int Cost, bool IsTooDear, int? Points, int Usual, int Blocked, bool IsFrozen, float[] Values, int SpecialBuff, bool IsLeftOver);
}
