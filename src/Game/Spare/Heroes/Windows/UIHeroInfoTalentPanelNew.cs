namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The held runes of the skill tree as a flat list.</summary>
public sealed class UIHeroInfoTalentPanelNew : Component, IInterfaceElement
{
    /// <summary>Each item is a <see cref="ChosePropItem"/>.</summary>
    public UIContainer Container { get; set; } = null!;

    protected override void OnStarted() => Container.Fresh(
        JobDataRune.GetAllRunes(PlayerData.Instance.Job).Select(ConfigureManager.Instance.GetRune).OfType<Rune>()
            .Where(static rune => rune.IsInSkillTree()),
        static (item, rune, _) => item.Get<ChosePropItem>()!.ShowRun(rune));
}
