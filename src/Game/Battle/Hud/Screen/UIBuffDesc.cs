namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The slip of paper on which buffs, runes and meters explain themselves, one at a time.</summary>
public sealed class UIBuffDesc : Component, IInterfaceElement
{
    private Component? speaker;

    public Label TextTitle { get; set; } = null!;

    public Label TextDesc { get; set; } = null!;

    public Image IconImageBig { get; set; } = null!;

    public void Show(string title, string text, Component about, Sprite? picture = null)
    {
        speaker = about;
        Object.SetActive(true);
        TextTitle.Object.SetActive(title.Length > 0);
        TextTitle.Text = title;
        TextDesc.Text = text;
        IconImageBig.Object.SetActive(picture is not null);
        IconImageBig.Sprite = picture;
        Object.PlaceBeside(about.Object);
    }

    /// <summary>For a list to choose from: the slip lies at a place where it hides no other choice.</summary>
    public void ShowAt(SceneObject place, string title, string text, Component about)
    {
        Show(title, text, about);
        Object.Position = place.Position;
    }

    /// <summary>Goes away, unless it tells of something else by now.</summary>
    public void Hide(Component about)
    {
        if (speaker == about)
        {
            Object.SetActive(false);
        }
    }
}
