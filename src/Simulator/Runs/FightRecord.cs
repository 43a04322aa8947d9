namespace Dusmere.Simulator;

/// <summary>One fight of a run. Life is a share of the hero's maximum.</summary>
internal sealed record FightRecord(int Monster, int Floor, double LifeBefore, double LifeLost, int Rounds, bool IsLost);
