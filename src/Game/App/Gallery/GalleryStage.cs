namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>What the controls and cards of the gallery do on its stage.</summary>
public sealed class GalleryStage : Component
{
    private float moonBase;
    private Animator? chosen;

    public Animator Hero { get; set; } = null!;

    public Animator Guest { get; set; } = null!;

    public SceneObject Moon { get; set; } = null!;

    public SceneObject Heading { get; set; } = null!;

    /// <summary>Copied for every movement that the chosen figure knows.</summary>
    public SceneObject StateButton { get; set; } = null!;

    public void SetTitle(string title) => Heading.Need<Label>("Text").Text = title.Length == 0 ? "纸上戏台" : title;

    public void LiftMoon(float height) => Moon.LocalPosition = Moon.LocalPosition with { Y = moonBase + (height * 8) };

    public void SetNight(bool isNight)
    {
        Color light = isNight ? Color.White : Color.Parse("#FFE0C0");
        foreach (Picture picture in GameLoop.Current.Scenes.FindAll<Picture>())
        {
            picture.Color = light;
        }
    }

    public void ChooseHero(bool isHero)
    {
        chosen = isHero ? Hero : Guest;
        ListStates();
    }

    /// <summary>Plays a card that was dropped on the stage.</summary>
    public void Play(string card)
    {
        switch (card)
        {
            case "借月":
                Moon.CompleteTweens();
                Moon.LocalMoveTo(Moon.LocalPosition + new Vector3(0, 1.5f, 0), 0.25f).SetLoops(2, backAndForth: true);
                break;
            default:
                Hero.Play("Attack");
                break;
        }
    }

    protected override void OnStarted()
    {
        moonBase = Moon.LocalPosition.Y - 3.2f;
        ChooseHero(isHero: true);
    }

    private void ListStates()
    {
        SceneObject rows = StateButton.Parent!;
        for (int i = rows.ChildCount - 1; i > 0; i--)
        {
            rows.Child(i).Destroy();
        }

        foreach (FigureClip clip in chosen?.Clips ?? [])
        {
            SceneObject row = StateButton.Copy(rows);
            string state = clip.Name;
            row.Name = state;
            row.Need<Label>("Text").Text = state;
            row.Get<Button>()!.Click.Add(() => chosen?.Play(state));
            row.SetActive(true);
        }
    }
}
