namespace Dusmere.Game;

/// <summary>What a spin has won, and the sector that shows it.</summary>
public sealed record WheelPrize(int Sector, ProtoConfig.Item Item);
