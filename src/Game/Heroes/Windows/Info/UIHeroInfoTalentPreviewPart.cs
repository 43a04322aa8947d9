namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Runes of the skill tree with what they do, under a word on what they are.</summary>
public sealed class UIHeroInfoTalentPreviewPart : Component, IInterfaceElement
{
    public LocalizedText TitleText { get; set; } = null!;

    /// <summary>Each item is an <see cref="UpdateAwardItem"/>.</summary>
    public UIContainer Container { get; set; } = null!;

    public void ShowThisPreview(string titleKey, List<int> runes)
    {
        TitleText.SetTextByKey(titleKey);
        Container.Fresh(runes.Select(ConfigureManager.Instance.GetRune).OfType<Rune>(), static (item, rune, _) =>
            item.Get<UpdateAwardItem>()!.ShowItem(rune));
    }
}
