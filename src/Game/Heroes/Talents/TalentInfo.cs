namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>A talent and its place in its job's tree. On path 0 each stands alone; on the others one follows the other.</summary>
public sealed record TalentInfo(int TalentId, int Path, int SortIndex, TalentConfig Config);
