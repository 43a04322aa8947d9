namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// The opening film: pages that follow each other, each with the movements of its template. The first tap hurries it to its
/// last page, the next one closes it.
/// </summary>
[TemplatePath("PopWindow/UIStartGameMovie")]
public class UIStartGameMovie : PopupWindow
{
    private const float FilmRatio = 16 / 9f;

    /// <summary>A page stays until the next one has covered it.</summary>
    private const float TurnTime = 0.7f;

    private Routine? playing;

    /// <summary>The stage, made smaller on screens of another shape.</summary>
    public SceneObject MainPanel { get; set; } = null!;

    /// <summary>Its children are the pages.</summary>
    public SceneObject Pages { get; set; } = null!;

    /// <summary>Says what a tap would do.</summary>
    public LocalizedText Hint { get; set; } = null!;

    /// <summary>
    /// Leaves the opening film out at every later start; who sees it for the first time isn't asked. The endings have none.
    /// </summary>
    public Toggle? ToggleJumpForever { get; set; }

    public float PageTime { get; set; } = 4.6f;

    /// <summary>The player may hurry and skip it.</summary>
    public bool CanJump { get; set; }

    /// <summary>Takes the place of closing the window.</summary>
    public Action? OnReplaceClose { get; set; }

    /// <summary>The film has come to its end.</summary>
    public bool isOver { get; private set; }

    /// <summary>Play time does not count yet, which stops the key elsewhere.</summary>
    public override bool HearsBackKey => true;

    public override void Close()
    {
        if (OnReplaceClose is { } replace)
        {
            replace();
        }
        else
        {
            base.Close();
        }
    }

    /// <summary>From now on a tap closes the film.</summary>
    public void CloseThisWindow()
    {
        isOver = true;
        Hint.SetTextByKey("UIFilmGoOn");
    }

    public override bool OnBackKey()
    {
        if (CanJump || isOver)
        {
            Close();
        }

        return true;
    }

    protected override void OnStarted()
    {
        float ratio = Screen.Current.Ratio;
        float scale = MathF.Sqrt(MathF.Min(ratio, FilmRatio) / MathF.Max(ratio, FilmRatio));
        MainPanel.LocalScale = new Vector3(scale, scale, 1);
        if (CanJump)
        {
            Hint.SetTextByKey("UIFilmSkip");
        }

        if (ToggleJumpForever is { } forever)
        {
            forever.SetSilently(false);
            forever.Changed.Add(static isOn => LevelManager.IsJumpStartMovieForever = isOn);
            forever.Object.SetActive(LevelManager.IsShowJumpStartMovieCheckBox);
            LevelManager.IsShowJumpStartMovieCheckBox = true;
        }

        Object.Listener().onClick += (_, _) => OnTap();
        playing = StartRoutine(Play(Pages.Children));
    }

    private IEnumerator<Wait> Play(IReadOnlyList<SceneObject> pages)
    {
        foreach (var page in pages)
        {
            bool isReady = false;
            UIExtern.WhenUnpacked(page, () => isReady = true);
            yield return Wait.Until(() => isReady);
            page.SetActive(true);
            yield return Wait.Seconds(TurnTime);
            ShowOnly(page);
            yield return Wait.Seconds(PageTime - TurnTime);
        }

        CloseThisWindow();
    }

    private void ShowOnly(SceneObject page)
    {
        foreach (var other in page.Parent!.Children)
        {
            other.SetActive(other == page);
        }
    }

    private void OnTap()
    {
        if (isOver)
        {
            Close();
        }
        else if (CanJump)
        {
            playing?.Stop();
            if (Pages.Children is [.., var last])
            {
                ShowOnly(last);
            }

            CloseThisWindow();
        }
    }
}

/// <summary>The film of a tale put right.</summary>
[TemplatePath("PopWindow/UIEndGameMovie")]
public sealed class UIEndGameMovie : UIStartGameMovie
{
    /// <summary>Who has put it right; the template shows the warrior.</summary>
    public Image Hero { get; set; } = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        if (AccountDataManager.Instance.CurrentJob?.GetHeroPicture() is { } winner)
        {
            Hero.Sprite = winner;
        }
    }
}

/// <summary>The film of a tale that stays broken.</summary>
[TemplatePath("PopWindow/UIEndGameMovieBad")]
public sealed class UIBadEndGameMovie : UIStartGameMovie;
