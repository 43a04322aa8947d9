namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>A gift for the start, told on the page of a new skill.</summary>
public sealed class StartGiftNotice(InitialReward reward) : AbilityGainNotice
{
    public InitialReward Reward { get; } = reward;
}
