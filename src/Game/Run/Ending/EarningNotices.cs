namespace Dusmere.Game;

/// <summary>So much of a currency is earned by the run that has just been won.</summary>
public abstract class EarningNotice(int amount) : Notice
{
    public int Amount { get; } = amount;

    /// <summary>The two modes pay once a day.</summary>
    public string TitleKey { get; } = DataCenter.Instance.IsNorMalMode() ? "UICompleteReward" : "UICompleteRewardDays";
}

public sealed class MeteorsNotice(int amount) : EarningNotice(amount);

public sealed class DarkMeteorsNotice(int amount) : EarningNotice(amount);

public sealed class SkinStampsNotice(int amount) : EarningNotice(amount);
