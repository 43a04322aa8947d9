namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>The cells that a map skill can act on; none when it has been put away.</summary>
public sealed class SkillCellsMarkedEvent(IReadOnlyList<GridData> cells) : BaseEvent
{
    public IReadOnlyList<GridData> Cells { get; } = cells;
}
