/*
 * Leads the victory through the steps of ClearAniStep. Show fills in the texts and starts ExpAni,
 * which moves the bar along the entries of Prompt.Data.ExpAni; PlayMeteorAni follows on a click if
 * there is a meteor. Each animation has an End method that both its own routine and an impatient
 * click call, so the window reaches the same state either way. AniState decides what the next
 * click means, and the last one confirms the prompt.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>What a victory has brought: gold and experience, a bar that fills level by level, and then perhaps a meteor.</summary>
[TemplatePath("PopWindow/BattleClearNew")]
public sealed class UIBattleclearNew : PromptWindow<BattleClearNotice>
{
    private const float timeOfExpAniDelay = 0.1f;
    private const float SecondsBeforeBar = 0.6f;
    /// <summary>
    /// For a bar from empty to full, whatever its maximum; a fifth of it takes 0.32 seconds.
    /// </summary>
    private const float SecondsOfWholeBar = 1.6f;
    private const float timeOfMeteorEffectAni = 0.4f;

    /// <summary>The page's music comes in while the fanfare dies away, and not after a silence.</summary>
    private const float FanfareEcho = 0.8f;

    /// <summary>The meteor's part.</summary>
    public SceneObject AppearPart1 { get; set; } = null!;

    /// <summary>The gains and the bar.</summary>
    public SceneObject AppearPart2 { get; set; } = null!;

    /// <summary>Among the gains only when there is one.</summary>
    public SceneObject MeteorGain { get; set; } = null!;

    public Image MeteorGainIcon { get; set; } = null!;

    public Image meteorIcon { get; set; } = null!;

    public ParticleSystem MeteorEffect { get; set; } = null!;

    public ParticleSystem LevelEffect { get; set; } = null!;

    public Label textGoldNum { get; set; } = null!;

    public Label textAddExpNum { get; set; } = null!;

    public Label textMeteorNum { get; set; } = null!;

    public Label textExpInfo { get; set; } = null!;

    public Slider expSlider { get; set; } = null!;

    /// <summary>
    /// Starts as StartPlay, for which AniPassListener has no case, so clicks before the gains
    /// appear do nothing.
    /// </summary>
    public ClearAniStep AniState { get; private set; }

    /// <summary>A click anywhere: it ends what is moving, or else goes on.</summary>
    public void AniPassListener()
    {
        switch (AniState)
        {
            case ClearAniStep.PlayingExpAni:
                EndExpAni();
                break;
            // Has to stand before the case without a condition further down, or the click would
            // confirm the prompt and skip the meteor.
            case ClearAniStep.PlayingExpAniOver when Prompt.IsNeedMeteorAni:
                StartRoutine(PlayMeteorAni());
                break;
            case ClearAniStep.PlayingMeteorAni:
                EndMeteorAni();
                break;
            case ClearAniStep.PlayingExpAniOver or ClearAniStep.AllAniIsOver:
                Prompt.Confirm();
                break;
        }
    }

    protected override void Show()
    {
        var data = Prompt.Data;
        AudioManager.StopBgm();
        float fanfare = AudioManager.ShotReturnLength("Victory") / 1000f;
        // The length comes in milliseconds and is turned into seconds: a fanfare of 5000 gives 5,
        // less the echo 4.2.
        BattleView_FightScene.Instance?.PlayPageIn(fanfare - FanfareEcho);
        meteorIcon.Sprite = MeteorGainIcon.Sprite = PlayerData.Instance.JobData?.GetJobMeteorIcon();
        textGoldNum.Text = $"+{data.AddGold}";
        textAddExpNum.Text = $"+{data.AddExpTotalNum}";
        textMeteorNum.Text = $"+{data.AddMeteor}";
        MeteorGain.SetActive(Prompt.IsNeedMeteorAni);
        expSlider.Object.SetActive(data.ExpAni.Count > 0);
        // The first entry is where the bar stands before the gain. ExpAni therefore skips it and
        // moves towards the others.
        if (data.ExpAni is [var first, ..])
        {
            ShowBar(first.ExpValue, first.ExpMax);
        }

        StartRoutine(ExpAni());
    }

    /// <summary>
    /// Left empty so that going back doesn't close the window; AniPassListener is the way on.
    /// </summary>
    protected override void OnBack()
    {
    }

    private IEnumerator<Wait> ExpAni()
    {
        yield return Wait.Seconds(timeOfExpAniDelay);
        AniState = ClearAniStep.PlayingExpAni;
        AppearPart2.PopUp();
        yield return Wait.Seconds(SecondsBeforeBar);
        AudioManager.Shot("jingyantiao");
        foreach (var (goal, max) in Prompt.Data.ExpAni.Skip(1))
        {
            // Begins at the slider's present share of the new maximum. After a full bar of 100, an
            // entry of 0 out of 150 gives 150 as the start, so the loop doesn't run and the bar
            // drops to 0 at once; the next entry, 30, then rises from there.
            for (float value = expSlider.Value * max; value < goal; value += max * Time.Delta / SecondsOfWholeBar)
            {
                ShowBar(value, max);
                yield return Wait.Seconds(0);
            }

            // The loop stops short of the goal or steps past it, so the exact value is set here.
            // The next entry starts from it.
            ShowBar(goal, max);
            if (goal == max)
            {
                LevelEffect.Play();
                expSlider.Object.Jolt(0.08f);
                yield return Wait.Seconds(0.15f);
            }
        }

        EndExpAni();
    }

    private void EndExpAni()
    {
        // A click may come in the middle of the bar's movement. If the routine ran on, it would
        // overwrite the final value set below and later set the state back.
        StopRoutines();
        AniState = ClearAniStep.PlayingExpAniOver;
        // With no entries the bar is hidden and there is nothing to set, but the state still moves
        // on.
        if (Prompt.Data.ExpAni is [.., var last])
        {
            ShowBar(last.ExpValue, last.ExpMax);
        }
    }

    private IEnumerator<Wait> PlayMeteorAni()
    {
        AniState = ClearAniStep.PlayingMeteorAni;
        AppearPart2.SetActive(false);
        AppearPart1.SetActive(true);
        MeteorEffect.Play();
        AudioManager.Shot("huodeliuxing");
        yield return Wait.Seconds(timeOfMeteorEffectAni);
        EndMeteorAni();
    }

    private void EndMeteorAni()
    {
        // After a click the routine may still be waiting; left running, it would come here again
        // and make the icon pop up twice.
        StopRoutines();
        AniState = ClearAniStep.AllAniIsOver;
        meteorIcon.Object.PopUp();
    }

    private void ShowBar(float value, int max)
    {
        // A maximum of zero gives an empty bar instead of a division by zero. The text rounds up
        // while the bar moves, so 20.3 reads as 21, but not beyond the maximum.
        expSlider.Value = max > 0 ? float.Min(1, value / max) : 0;
        textExpInfo.Text = $"{int.Min((int)MathF.Ceiling(value), max)}/{max}";
    }
}
