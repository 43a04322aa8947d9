namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>The card of one level of difficulty: its picture on the face, its rules on the back.</summary>
public sealed class DifficultyItem : Component, IInterfaceElement
{
    /// <summary>Seconds after which a turning card stands on its edge.</summary>
    private const float EdgeTime = 0.2f;

    public Image ImgDiffBg { get; set; } = null!;

    public Image ImgDiffIcon { get; set; } = null!;

    public Image ImgDiffDescIcon { get; set; } = null!;

    public LocalizedText TextDiffName { get; set; } = null!;

    public LocalizedText TextMood { get; set; } = null!;

    public LocalizedText TextDiffDescName { get; set; } = null!;

    public LocalizedText TextDiffDesc { get; set; } = null!;

    /// <summary>The picture; turns the card.</summary>
    public Button BtnIcon { get; set; } = null!;

    public Button BtnStarGame { get; set; } = null!;

    public Button BtnRewardPreview { get; set; } = null!;

    /// <summary>Takes the place of the start button on a level that the job has not reached.</summary>
    public SceneObject Lock { get; set; } = null!;

    public LocalizedText TextLock { get; set; } = null!;

    public SceneObject Face { get; set; } = null!;

    public SceneObject Back { get; set; } = null!;

    public SceneObject TipTween { get; set; } = null!;

    public ParticleSystem EffectTip { get; set; } = null!;

    /// <summary>Shown on a level that the job has cleared.</summary>
    public List<SceneObject> EffectsUnlockState { get; set; } = [];

    public bool isTweening { get; private set; }

    /// <summary>The sweet voice is the one without a row.</summary>
    public static string NameKey(int diff) => ConfigureManager.Instance.GetGameDifficulty(diff)?.name ?? "difficultyLv0_name";

    public static string DescKey(int diff) => ConfigureManager.Instance.GetGameDifficulty(diff)?.desc ?? "difficultyLv0_desc";

    public void ShowItem(int diff, bool isUnlock, bool isPass)
    {
        var sprites = SpritesLoader.Instance;
        var lantern = sprites.GetSprite("Difficulty", $"nandu{diff + 1}{(isPass ? "l" : "")}");
        ImgDiffBg.Sprite = sprites.GetSprite("Difficulty", $"nandu{diff + 1}_Bg_{(isUnlock ? "Unlock" : "Lock")}");
        ImgDiffIcon.Sprite = lantern;
        ImgDiffDescIcon.Sprite = lantern;
        TextDiffName.SetTextByKey(NameKey(diff));
        TextDiffDescName.SetTextByKey(NameKey(diff));
        TextMood.SetTextByKey($"difficultyLv{diff}_mood");
        TextDiffDesc.SetTextByKey(DescKey(diff));
        BtnIcon.Enabled = isUnlock;
        BtnStarGame.Object.SetActive(isUnlock);
        Lock.SetActive(!isUnlock);
        if (!isUnlock)
        {
            TextLock.SetTextByKey("UIVoiceLocked", LocalizationManager.Instance.GetString(NameKey(diff - 1)));
        }

        EffectsUnlockState.ForEach(mark => mark.SetActive(isPass));
    }

    public void ToBack() => Turn(Face, "ToBack1", Back, "ToBack2", 0.35f, null);

    public void ReturnToFace(Action? onComplete) => Turn(Back, "ToFront1", Face, "ToFront2", 0.3f, onComplete);

    /// <summary>Draws the eye to the level that is to be won next.</summary>
    public void PlayTipEffectAni()
    {
        TipTween.PlayAnimations("AniTip");
        EffectTip.Object.SetActive(true);
    }

    public void StopTipEffectAni()
    {
        TipTween.StopAnimations("AniTip");
        TipTween.LocalScale = Vector3.One;
        EffectTip.Object.SetActive(false);
    }

    private void Turn(SceneObject? from, string away, SceneObject? to, string hither, float time, Action? onComplete)
    {
        StopTipEffectAni();
        if (!isTweening)
        {
            StartRoutine(Steps());
        }

        IEnumerator<Wait> Steps()
        {
            isTweening = true;
            from?.RestartAnimations(away);
            yield return Wait.Seconds(EdgeTime);
            from?.SetActive(false);
            to?.SetActive(true);
            to?.RestartAnimations(hither);
            yield return Wait.Seconds(time);
            isTweening = false;
            onComplete?.Invoke();
        }
    }
}
