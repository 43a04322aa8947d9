/*
 * Moves, fades and dissolves a card and plays effects on it. Upgrade and Delete are timed
 * sequences: each step is queued with After, counted in seconds from the moment it is queued, and
 * the caller's callback comes last. Both may begin with Lift, whose duration sets when the effect
 * starts. The dissolves drive a number on each image's material, while the texts fade separately
 * through their alpha.
 */
namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

public sealed partial class CardItem
{
    private const string DeleteEffectPath = "FXprefabs/EffectsDeleteCard";
    private const string UpgradeEffectPath = "FXprefabs/EffectsUpgradeCard";
    private const float LiftTime = 0.3f;
    private const float DissolveTime = 0.7f;

    public void FadeCard(float time)
    {
        if (Get<AlphaGroup>() is { } group)
        {
            // Hidden at once, so that the card doesn't show at full strength while the fade waits
            // for WhenUnpacked. ShowCard runs this each time it shows a card.
            group.Alpha = 0;
            UIExtern.WhenUnpacked(Object, () => group.FadeTo(1, time));
        }
    }

    public void ZoomIn(bool needAni)
    {
        if (needAni)
        {
            Object.ScaleTo(new Vector3(1.2f, 1.2f, 1), 0.4f);
        }
    }

    public void ZoomOut(bool needAni)
    {
        if (needAni)
        {
            Object.ScaleTo(Vector3.One, 0.4f);
        }
    }

    /// <summary>Lifts the card to a place, and turns it into its next form.</summary>
    public void Upgrade(int nextCardId, Vector2 vec, Action? afterAni)
    {
        Lift(vec);
        PopupWindowManager.Instance.ShowTipByKey("UIUpgradeCardSuccessful");
        TurnInto(nextCardId, afterAni);
    }

    /// <summary>The upgrade of a card that stays where it is.</summary>
    public void TurnInto(int nextCardId, Action? afterAni)
    {
        AudioManager.Shot("shengjikapai");
        HideCardDescription();
        // Waits as long as Lift takes, so after Upgrade the effect starts when the card has
        // arrived. TurnInto on its own waits just as long.
        After(LiftTime, () => PlayEffect(UpgradeEffectPath));
        After(1.6f, () =>
        {
            // ShowCard sets the scale back to one. Without keeping it, a card that Upgrade has
            // lifted to 1.5 would jump to its small size as its face changes.
            var size = Object.LocalScale;
            ShowCard(nextCardId);
            Object.LocalScale = size;
            Object.PunchScale(0.1f, 0.3f);
        });
        // Half a second after the new face appears at 1.6. If the card is gone by then, the
        // callback doesn't run.
        After(2.1f, () => afterAni?.Invoke());
    }

    /// <summary>Lets the card fall to scraps.</summary>
    public void Delete(Vector2 vec, bool needDomoveAndDoscale, Action? afterAni)
    {
        AudioManager.Shot("shanchukapai");
        if (needDomoveAndDoscale)
        {
            Lift(vec);
        }

        // With the lift, scraps begin at 0.3 seconds and the callback comes at 0.3 + 0.7 + 0.5 =
        // 1.5; without it, at about 1.2.
        After(needDomoveAndDoscale ? LiftTime : 0, () =>
        {
            StopGlitter();
            PlayEffect(DeleteEffectPath);
            foreach (var image in Object.GetAllBelow<Image>(includeHidden: true))
            {
                SetDissolve(image, 1, 0, DissolveTime);
            }

            // Starts 0.1 later and lasts 0.1 less, so texts and images vanish together at 0.7.
            After(0.1f, () => FadeTexts(0, DissolveTime - 0.1f));
            After(DissolveTime + 0.5f, () => afterAni?.Invoke());
        });
    }

    /// <summary>Lets the card come together out of scraps.</summary>
    public void ReverseDissolve(float time)
    {
        foreach (var image in Object.GetAllBelow<Image>(includeHidden: true))
        {
            SetDissolve(image, 0, 1, time);
        }

        // A time of zero hides the texts at once; they return 0.1 after the images begin and
        // finish with them. With a time of 0.1 or less they simply appear.
        FadeTexts(0, 0);
        After(0.1f, () => FadeTexts(1, time - 0.1f));
    }

    /// <summary>Empties the card and tells the map's screen, which flies a copy to the deck.</summary>
    public void GetCardInBag()
    {
        var place = GetCurrentPosition();
        StopGlitter();
        foreach (var visual in Object.GetAllBelow<InterfaceVisual>())
        {
            // Takes off any special material, such as the grey of a locked card, before the quick
            // fade.
            visual.Material = null;
            visual.FadeTo(0, 0.01f);
        }

        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnGetCardInBag, _thiscardID, place);
    }

    /// <summary>Plays an effect in front of the card.</summary>
    public SceneObject? PlayEffect(string path)
    {
        if (Templates.Current.Find(path) is not { } effect)
        {
            return null;
        }

        var made = UIExtern.AddPrefabChild(EffectContainer, effect, needRestScale: true);
        // Runs after the effect has been placed under EffectContainer.
        made.GetOrAdd<UIAnimator>().InitLayer();
        return made;
    }

    /// <summary>Where the card is on the screen.</summary>
    public Vector3 GetCurrentPosition() =>
        Object.GetAbove<Canvas>()?.DrawnBy is { } camera ? camera.WorldToScreen(Object.Position) : Object.Position;

    private static void SetDissolve(Image image, float from, float to, float time)
    {
        // Writes the starting value right away, so the image doesn't show its old state before the
        // tween's first step.
        var material = image.OwnMaterial.SetNumber(Material.DissolvePower, from);
        material.NumberTo(Material.DissolvePower, to, time).SetTarget(image);
    }

    private void StopGlitter() => Object.GetAllBelow<ParticleSystem>().ForEach(static glitter => glitter.Stop());

    private void Lift(Vector2 place)
    {
        // The place is in the coordinates of the card's parent, not of the screen.
        Object.LocalMoveTo(new Vector3(place, 0), LiftTime);
        Object.ScaleTo(1.5f, LiftTime);
    }

    private void FadeTexts(float alpha, float time)
    {
        foreach (var text in Object.GetAllBelow<Label>(includeHidden: true))
        {
            if (time <= 0)
            {
                text.Alpha = alpha;
            }
            else
            {
                text.FadeTo(alpha, time);
            }
        }
    }

    /// <summary>A later step of an animation; none when the card is gone by then.</summary>
    private void After(float seconds, Action step) => TimerManager.Instance.addDelayTimerf(seconds, _ => step(), this);
}
