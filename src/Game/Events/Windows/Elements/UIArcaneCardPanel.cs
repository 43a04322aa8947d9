/*
 * Trades two elements for a third. The Choose and Empty methods change the dishes, and each change
 * passes through RefreshElement, which keeps the three elements, their pictures and the trade
 * button in step. Exchange asks the prompt for the trade and, if it goes through, plays an
 * animation with the group unusable; a timer then calls EndExchange, which announces the new
 * element and empties the dishes. Show must come before Exchange, as it brings the prompt.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Two elements go into the dishes on the left, and a third comes out on the right.</summary>
public sealed class UIArcaneCardPanel : Component, IInterfaceElement
{
    /// <summary>
    /// Length of the whole animation; the fades and the punch take half of it, and the dishes are
    /// emptied at its end.
    /// </summary>
    private const float Anitime = 1.35f;
    /// <summary>
    /// Alpha of the wanted element before the trade; Exchange fades it up to 1.
    /// </summary>
    private const float Unborn = 0.4f;

    private ElementPrompt prompt = null!;
    /// <summary>
    /// True from a successful trade until EndExchange, and bars another one in between.
    /// </summary>
    private bool isPlayingAni;

    public Image ImgElementFrom1 { get; set; } = null!;

    public Image ImgElementFrom2 { get; set; } = null!;

    public Image ImgElementTo { get; set; } = null!;

    public ActionButton BtnReplace { get; set; } = null!;

    public AlphaGroup Group { get; set; } = null!;

    public ParticleSystem AniParticle { get; set; } = null!;

    public ElementType ElementFrom1 { get; private set; }

    public ElementType ElementFrom2 { get; private set; }

    public ElementType ElementTo { get; private set; }

    public void Show(ElementPrompt shown)
    {
        prompt = shown;
        // The choice stays the same; the call redraws it and lets the button follow what can be
        // paid now.
        RefreshElement(ElementFrom1, ElementFrom2, ElementTo);
    }

    /// <summary>Into an empty dish; when both are full it pushes the second one out.</summary>
    public void ChooseSource(ElementType element)
    {
        // An empty first dish is filled before the second. With fire and ice in place, choosing
        // dark gives dark and fire.
        var (first, second) = (ElementFrom1, ElementFrom2) switch
        {
            (ElementType.None, _) => (element, ElementFrom2),
            (_, ElementType.None) => (ElementFrom1, element),
            _ => (element, ElementFrom1),
        };
        // The target is cleared because it might equal the new source, a pairing that ChooseTarget
        // does not accept.
        RefreshElement(first, second, ElementType.None);
    }

    public void ChooseTarget(ElementType element)
    {
        // None passes, so that the target can be cleared; an element that lies in a source dish is
        // ignored.
        if (element == ElementType.None || (element != ElementFrom1 && element != ElementFrom2))
        {
            RefreshElement(ElementFrom1, ElementFrom2, element);
        }
    }

    public void EmptyFirst() => RefreshElement(ElementType.None, ElementFrom2, ElementTo);

    public void EmptySecond() => RefreshElement(ElementFrom1, ElementType.None, ElementTo);

    public void Exchange()
    {
        // The flag is tested first, so that during the animation the prompt is not asked for a
        // second trade.
        if (isPlayingAni || !prompt.Exchange(ElementFrom1, ElementFrom2, ElementTo))
        {
            return;
        }

        isPlayingAni = true;
        Group.IsUsable = false;
        AniParticle.Play();
        AudioManager.Shot("yaoshui_beiyong");
        ImgElementFrom1.FadeTo(0, Anitime / 2);
        ImgElementFrom2.FadeTo(0, Anitime / 2);
        ImgElementTo.FadeTo(1, Anitime / 2);
        ImgElementTo.Object.PunchScale(0.35f, Anitime / 2, vibrato: 4);
        TimerManager.Instance.addDelayTimerf(Anitime, _ => EndExchange(), this);
    }

    private static void ShowElement(Image dish, ElementType element, float alpha) =>
        (dish.Sprite, dish.Alpha) = element == ElementType.None ? (null, 0) : (element.GetIcon(), alpha);

    private void EndExchange()
    {
        isPlayingAni = false;
        Group.IsUsable = true;
        // Must come before the refresh, which sets ElementTo to None.
        new ElementChangedNotice(ElementTo).Ask();
        RefreshElement(ElementType.None, ElementType.None, ElementType.None);
    }

    private void RefreshElement(ElementType first, ElementType second, ElementType target)
    {
        (ElementFrom1, ElementFrom2, ElementTo) = (first, second, target);
        ShowElement(ImgElementFrom1, first, 1);
        ShowElement(ImgElementFrom2, second, 1);
        ShowElement(ImgElementTo, target, Unborn);
        // CanPay is asked only once all three dishes are filled; until then the button is pale.
        bool isComplete = first != ElementType.None && second != ElementType.None && target != ElementType.None;
        BtnReplace.Show(LocalizationManager.Instance.GetString("house_trade"), isComplete && ElementPrompt.CanPay(first, second));
    }
}
