namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>What a victory has brought.</summary>
/// <param name="AddGold">The gold.</param>
/// <param name="AddMeteor">The meteors that the monster has, whether or not they dropped.</param>
/// <param name="AddExpTotalNum">The experience; none at the top level.</param>
/// <param name="ExpAni">The states that the bar passes: as it was, full and empty for each level gained, and as it is.</param>
public sealed record BattleClearInfoForUi(int AddGold, int AddMeteor, int AddExpTotalNum, IReadOnlyList<ExpInfo> ExpAni);
