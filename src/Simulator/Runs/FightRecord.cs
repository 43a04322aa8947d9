namespace Dusmere.Simulator;

/// <summary>One fight of a run. The life lost is a share of the hero's maximum.</summary>
internal sealed record FightRecord(int Monster, double LifeLost, int Rounds, bool IsLost);
