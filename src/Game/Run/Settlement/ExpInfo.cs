namespace Dusmere.Game;

/// <summary>One state of the bar of experience.</summary>
public readonly record struct ExpInfo(int ExpValue, int ExpMax);
