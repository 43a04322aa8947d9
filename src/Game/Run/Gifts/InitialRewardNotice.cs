namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The gift for the start of the run; it is given once it has been seen.</summary>
public sealed class InitialRewardNotice(InitialReward reward) : Notice
{
    public InitialReward Reward { get; } = reward;
}
