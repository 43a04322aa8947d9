namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The runes of the run that are no part of the skill tree.</summary>
public sealed class UIHeroInfoRuneInfoPanel : Component, IInterfaceElement
{
    /// <summary>Each item is an <see cref="UpdateAwardItem"/>.</summary>
    public UIContainer Runes { get; set; } = null!;

    public SceneObject EmptyNote { get; set; } = null!;

    protected override void OnEnabled()
    {
        List<Rune> runes =
        [
            .. JobDataRune.GetAllRunes(PlayerData.Instance.Job).Select(ConfigureManager.Instance.GetRune).OfType<Rune>()
                .Where(static rune => rune.IsShowInBag() && !rune.IsInSkillTree()),
        ];
        EmptyNote.SetActive(runes.Count == 0);
        Runes.Fresh(runes, static (item, rune, _) => item.Get<UpdateAwardItem>()!.ShowItem(rune));
    }
}
