/*
 * Shows one chapter and passes a press on to the callback it was given. FreshChapter must run
 * first: it stores the choice, the chapter and the callback that the other methods rely on, then
 * sets the open or locked look. If the choice reports a fresh unlock, the Unlock routine then acts
 * the opening out. FreshChapter and OpenBox both leave the look of the box to FreshBox.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// A chapter as a tile: its picture behind a curtain that is drawn aside once it is open, and the box that passing it earns.
/// </summary>
public sealed class ChapterPlay : Component, IInterfaceElement
{
    private const float UnlockDelay = 1.8f;
    private const float FadeTime = 1;
    private const float MotionTime = 1.2f;
    private const float LockedAlpha = 0.3f;

    private ChapterChoice choice = null!;
    private Action<Chapter> onClick = null!;

    public Image imgChaper { get; set; } = null!;

    /// <summary>The curtain; it gathers at its left edge.</summary>
    public SceneObject motion { get; set; } = null!;

    /// <summary>How wide the gathered curtain is, as a share.</summary>
    public float Gathered { get; set; }

    public LocalizedText txtName { get; set; } = null!;

    public Label txtNum { get; set; } = null!;

    public SceneObject Lock { get; set; } = null!;

    public SceneObject imgFocus { get; set; } = null!;

    public SceneObject imgLastChapter { get; set; } = null!;

    public ParticleSystem unlockEffect { get; set; } = null!;

    public AlphaGroup uiGroup { get; set; } = null!;

    public Image validIcon { get; set; } = null!;

    public SceneObject validEffect { get; set; } = null!;

    public Chapter chapter { get; private set; } = null!;

    public void FreshChapter(ChapterChoice of, Chapter shown, Action<Chapter> pressed)
    {
        (choice, chapter, onClick) = (of, shown, pressed);
        bool isOpen = ChapterDataExtern.IsUnlock(chapter);
        txtName.SetTextByKey(ChapterDataExtern.GetConfig(chapter)?.chapterName);
        txtNum.Text = $"{chapter.id}";
        txtNum.Alpha = isOpen ? 1 : LockedAlpha;
        imgChaper.Enabled = isOpen;
        Lock.SetActive(!isOpen);
        // The X scale is the curtain's width: 1 covers the picture of a locked chapter, Gathered
        // leaves that of an open one in view.
        motion.LocalScale = new Vector3(isOpen ? Gathered : 1, 1, 1);
        FreshBox();
        // This follows the settings above because Unlock closes the curtain again; started
        // earlier, its first step could be overwritten by the open look.
        if (choice.TakeUnlocking(chapter))
        {
            StartRoutine(Unlock());
        }
    }

    public void SetFocus(bool isFocus)
    {
        imgFocus.SetActive(isFocus);
        imgLastChapter.SetActive(isFocus && ChapterDataExtern.IsHasData(chapter));
    }

    public void Press()
    {
        // The lock is read at the press and not remembered from FreshChapter; a press on a locked
        // tile does nothing.
        if (ChapterDataExtern.IsUnlock(chapter))
        {
            onClick(chapter);
        }
    }

    public void OpenBox()
    {
        choice.TakeReward(chapter);
        FreshBox();
    }

    private void FreshBox()
    {
        bool isDue = ChapterChoice.IsRewardDue(chapter);
        validEffect.SetActive(isDue);
        validIcon.Material = isDue ? null : MatExtern.GetLockMat();
    }

    /// <summary>
    /// The tile stays invisible for 1.8 seconds while the effect plays, fades in until 2.8, and the
    /// curtain then gathers for 1.2, about 4 seconds in all.
    /// </summary>
    private IEnumerator<Wait> Unlock()
    {
        uiGroup.Alpha = 0;
        motion.LocalScale = Vector3.One;
        unlockEffect.Play();
        yield return Wait.Seconds(UnlockDelay);
        uiGroup.FadeTo(1, FadeTime);
        yield return Wait.Seconds(FadeTime);
        motion.ScaleTo(new Vector3(Gathered, 1, 1), MotionTime).SetEase(Ease.InOutQuad);
    }
}
