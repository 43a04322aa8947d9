namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A labelled line of a developer panel: a switch, or a button when it springs back.</summary>
public sealed class SwitchRow : Toggle
{
    public Label Caption { get; set; } = null!;

    /// <summary>The picture of the switch, beside the caption.</summary>
    public SceneObject Lever { get; set; } = null!;

    /// <summary>The slip of card behind a button.</summary>
    public SceneObject Slip { get; set; } = null!;

    /// <summary>A shown copy of this row. It is named after its caption, so that scripts can tap it.</summary>
    public SwitchRow CopyTo(SceneObject parent, string caption)
    {
        var row = Object.Copy(parent).Get<SwitchRow>()!;
        row.Object.Name = row.Caption.Text = caption;
        row.Object.SetActive(true);
        return row;
    }

    /// <summary>Call it after the listeners are added: they hear of the tap before the row goes off again.</summary>
    public void SpringBack()
    {
        DropLever();
        Slip.SetActive(true);
        Caption.Align = TextAlignment.Center;
        Changed.Add(_ => Value = false);
    }

    /// <summary>Makes the row a line of text that takes no taps.</summary>
    public void BecomeHeading()
    {
        DropLever();
        Enabled = false;
        Caption.Align = TextAlignment.Center;
        Caption.Color = Styles.Current.Colour("red-dark");
    }

    private void DropLever()
    {
        Lever.SetActive(false);
        Caption.Object.GetOrAddRect().Fill(4);
    }
}
