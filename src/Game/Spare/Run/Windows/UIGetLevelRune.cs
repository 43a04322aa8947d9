/*
 * Fills a TilePicker once, when the window starts, from the runes of the current job. Ids of zero
 * or less and ids without a rune are dropped first, so the last filter, which reads the rune
 * itself, meets no null.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The bag of the run's runes, without those of the skill tree.</summary>
[TemplatePath("PopWindow/UpFloorRune")]
public sealed class UIGetLevelRune : PopupWindow
{
    public UIGetLevelRune() => isOpaque = false;

    public TilePicker Picker { get; set; } = null!;

    protected override void OnStarted() => Picker.Show(
    [
        .. JobDataRune.GetAllRunes(PlayerData.Instance.Job)
            .Where(static id => id > 0)
            .Select(ConfigureManager.Instance.GetRune).OfType<Rune>()
            .Where(static rune => !rune.IsInSkillTree() && rune.resources != StringExtend.EmptyCell),
    ]);
}
