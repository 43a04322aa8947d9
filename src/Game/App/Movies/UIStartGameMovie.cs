namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The opening film: pictures whose movements stand in the template. The first tap hurries it to its end, the next one closes it.</summary>
[TemplatePath("PopWindow/UIStartGameMovie")]
public class UIStartGameMovie : PopupWindow
{
    private const float FilmRatio = 16 / 9f;

    private int pointNumCount;

    public SceneObject? MainPanel { get; set; }

    /// <summary>The player may hurry and skip it.</summary>
    public bool CanJump { get; set; }

    /// <summary>Takes the place of closing the window.</summary>
    public Action? OnReplaceClose { get; set; }

    /// <summary>The film has come to its end.</summary>
    public bool isOver { get; private set; }

    public override void Close()
    {
        if (OnReplaceClose is { } replace)
        {
            OnReplaceClose = null;
            replace();
        }
        else
        {
            base.Close();
        }
    }

    /// <summary>Called by the film's last movement.</summary>
    public void CloseThisWindow() => isOver = true;

    public override bool OnBackKey()
    {
        Hurry();
        return true;
    }

    /// <summary>The pictures of the films are the largest of the game.</summary>
    protected override void OnDestroyed() => SpriteSets.Current.Release("Story");

    protected override void OnStarted()
    {
        if (MainPanel is null)
        {
            return;
        }

        float ratio = Screen.Current.Ratio;
        float scale = MathF.Sqrt(MathF.Min(ratio, FilmRatio) / MathF.Max(ratio, FilmRatio));
        MainPanel.LocalScale = new System.Numerics.Vector3(scale, scale, 1);
        MainPanel.Listener().onClick += (_, _) => Hurry();
    }

    private void Hurry()
    {
        if (!CanJump)
        {
            if (isOver)
            {
                Close();
            }

            return;
        }

        if (pointNumCount++ == 0 && !isOver)
        {
            MainPanel?.CompleteAnimations(below: true);
        }
        else
        {
            Close();
        }
    }
}

/// <summary>The film of a tale put right.</summary>
[TemplatePath("PopWindow/UIEndGameMovie")]
public sealed class UIEndGameMovie : UIStartGameMovie
{
}

/// <summary>The film of a tale that stays broken.</summary>
[TemplatePath("PopWindow/UIEndGameMovieBad")]
public sealed class UIBadEndGameMovie : UIStartGameMovie
{
}
