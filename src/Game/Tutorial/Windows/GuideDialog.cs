namespace Dusmere.Guide.UI;

using System;
using Dusmere.Engine;

/// <summary>One thing said. A click folds it away, and then the step hears of it.</summary>
public abstract class GuideDialog : GuideWindow
{
    private Button? clicked;

    /// <summary>Named where buttons lie in its light: a click on one of them reads on and presses it too.</summary>
    public GuideSpot? Speech { get; set; }

    public Label txtContent { get; set; } = null!;

    /// <summary>None where the player is to do something instead.</summary>
    public Button? btn_Back { get; set; }

    /// <summary>Folds the words away.</summary>
    public TweenAnimation animation { get; set; } = null!;

    [NotAuthored]
    public Action? onNext { get; set; }

    protected override Button? Next => btn_Back;

    public void Showtip(string str) => txtContent.Text = str;

    public void Qwer()
    {
        onNext?.Invoke();
        clicked.OrNone()?.Click.Invoke();
    }

    protected override void OnStarted()
    {
        animation.Completed.Add(Qwer);
        btn_Back?.Click.Add(() =>
        {
            Btn_BackDisable();
            clicked = Input.Current.Pointer.WentUp ? Speech?.ButtonUnderPointer() : null;
            animation.Play();
        });
    }
}
