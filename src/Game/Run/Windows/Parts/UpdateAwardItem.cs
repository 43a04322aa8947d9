namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A slip with a mounted picture, a name and a description: an award, a rune, a skill or a medicine.</summary>
public sealed partial class UpdateAwardItem : Component, IInterfaceElement, IPointerEnter, IPointerExit
{
    private string description = "";

    public Image Icon { get; set; } = null!;

    /// <summary>What the picture lies on; it tells a rune's rank.</summary>
    public Image Mount { get; set; } = null!;

    public Image Light { get; set; } = null!;

    public Label NameTxt { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    /// <summary>Explains the rule words while the pointer rests here.</summary>
    public UIBuffDesc? Note { get; set; }

    /// <summary>Where the explanation lies when it must hide no other choice; else it lies beside this.</summary>
    public SceneObject? NotePlace { get; set; }

    /// <summary>The whole slip; it takes no pointer until it is given something to do.</summary>
    public Button BtnChose { get; set; } = null!;

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (Note is null || CardText.Current.Explain(description) is not { Length: > 0 } meaning)
        {
            return;
        }

        if (NotePlace is null)
        {
            Note.Show("", meaning, this);
        }
        else
        {
            Note.ShowAt(NotePlace, "", meaning, this);
        }
    }

    public void OnPointerExit(PointerEvent pointer) => Note?.Hide(this);

    public void ShowItem(DropStaff award) =>
        Show(award.GetIcon(), award.GetName(), award.GetDesc(), award.IsRune() ? ConfigureManager.Instance.GetRune(award.num) : null);

    public void ShowItem(Rune rune) => Show(rune.GetSprite(), rune.GetName(), rune.GetDoc(), rune);

    public void ShowItem(Skill skill) => Show(skill.GetIcon(), skill.GetName(), skill.GetDocWithCost(), null);

    public void Offer(string name, Action take)
    {
        Object.Name = name;
        BtnChose.Enabled = true;
        BtnChose.Click.Add(take);
    }

    private void Show(Sprite? icon, string name, string text, Rune? rune)
    {
        Icon.Sprite = icon;
        Mount.ShowMount(rune);
        NameTxt.Text = name;
        description = text;
        DescText.Text = CardText.Current.Emphasize(text);
        rune.ShowRank(Light, NameTxt);
        if (rune is not null && BtnChose.Enabled)
        {
            RuneViewAssist.AddEffect(Icon.Object, rune.ID);
        }
    }
}
