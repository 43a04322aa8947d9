/*
 * Connects the gallery's controls and cards with its two figures and the moon. OnCreated gives
 * camera and panel one common picture, which OnDestroyed disposes of. OnStarted notes the moon's
 * base, chooses the hero and makes a button for each movement. The buttons move the chosen figure,
 * while a played card moves the hero.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>What the controls and cards of the gallery do on its stage.</summary>
public sealed class GalleryStage : Component, IFrameHook
{
    /// <summary>When the axe lands.</summary>
    private const float BlowTime = 0.35f;

    /// <summary>
    /// Two below the moon's starting height. LiftMoon adds five per unit, so a height of 0.4 gives
    /// the starting place again.
    /// </summary>
    private float moonBase;
    private Animator chosen = null!;

    public Animator Hero { get; set; } = null!;

    public Animator Guest { get; set; } = null!;

    public SceneObject Moon { get; set; } = null!;

    public ParticleSystem Stars { get; set; } = null!;

    public SceneObject Heading { get; set; } = null!;

    /// <summary>Copied for every movement.</summary>
    public SceneObject MoveButton { get; set; } = null!;

    /// <summary>Looks at the hero for the picture on the panel.</summary>
    public Camera PortraitCamera { get; set; } = null!;

    public RawImage Portrait { get; set; } = null!;

    /// <summary>Runs full every ten seconds.</summary>
    public Image Hourglass { get; set; } = null!;

    public List<GalleryMove> Moves { get; set; } = [];

    public void SetTitle(string title) => Heading.Need<Label>("Text").Text = title.Length == 0 ? "纸上戏台" : title;

    public void LiftMoon(float height) => Moon.LocalPosition = Moon.LocalPosition with { Y = moonBase + (height * 5) };

    public void ChooseHero(bool isHero) => chosen = isHero ? Hero : Guest;

    /// <summary>
    /// The remainder keeps the part of the current ten seconds: at 23 seconds, 2.3 % 1 fills 0.3.
    /// </summary>
    public void OnFrame() => Hourglass.Fill = Time.Now / 10 % 1;

    /// <summary>Plays a card that was dropped on the stage.</summary>
    internal void Play(GalleryCard card)
    {
        Hero.Play(card.Move);
        Stars.Play();
        if (card.Hits)
        {
            Tweens.Delay(BlowTime, () => Guest.Play("Hit")).SetTarget(Guest);
        }

        // A hop still under way is completed first, because the next one starts from the moon's
        // present height and would otherwise begin in mid-air.
        Moon.CompleteTweens();
        Moon.LocalMoveTo(Moon.LocalPosition + new Vector3(0, 1.2f, 0), 0.2f).SetEase(Ease.OutQuad).SetLoops(2, backAndForth: true);
    }

    protected override void OnCreated() => Portrait.Picture = PortraitCamera.Target = new PictureTarget(160, 160);

    protected override void OnDestroyed() => Portrait.Picture?.Dispose();

    protected override void OnStarted()
    {
        moonBase = Moon.LocalPosition.Y - 2;
        chosen = Hero;
        foreach (var move in Moves)
        {
            var row = MoveButton.Copy(MoveButton.Parent);
            row.Name = move.State;
            row.Need<Label>("Text").Text = move.Caption;
            // Reads the chosen figure at the click, not now, so the same buttons serve whichever
            // figure ChooseHero picked last.
            row.Get<Button>()!.Click.Add(() => chosen.Play(move.State));
            row.SetActive(true);
        }
    }
}
