/*
 * Defines the funnel steps, each with the counts at which it is reported. When AnalyticsManager
 * receives one, Init adds to a stored count under the class name, and the step is sent only if the
 * new count is in its list. The class name is therefore both the stored key and the start of the
 * sent id, so renaming a class starts its count again.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public sealed class AnalyticsStepFirstStartLoading() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstFinishLoading() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstFinishStartMovie() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstWalkToCenter() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstEnterHandBook() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstEnterStarDustShop() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstEnterArchievement() : AnalyticsOrderParams(1);

public sealed class AnalyticsStepFirstEnterTalent() : AnalyticsOrderParams(1);

/// <summary>
/// The third raise goes out as "AnalyticsStepBandageAdStart3ths", with "New" in front on a new
/// account; the fourth only moves the count on.
/// </summary>
public sealed class AnalyticsStepBandageAdStart() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepBandageAdFinish() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepBuildRecoverHpAdStart() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepBuildRecoverHpAdFinish() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepClickButterflyAdStart() : AnalyticsOrderParams(1, 3, 10);

public sealed class AnalyticsStepClickButterflyAdFinish() : AnalyticsOrderParams(1, 3, 10);

public sealed class AnalyticsStepLookTurntableAdStart() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepLookTurntableAdFinish() : AnalyticsOrderParams(1, 3, 10);

public sealed class AnalyticsStepLookAdBackToFloorStart() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepLookAdBackToFloorFinish() : AnalyticsOrderParams(1, 3, 10);

public sealed class AnalyticsStepLookAdBackToBeforeBattleStart() : AnalyticsOrderParams(1, 3, 10, 50, 100);

public sealed class AnalyticsStepLookAdBackToBeforeBattleFinish() : AnalyticsOrderParams(1, 3, 10);

/// <summary>Reported once for each difficulty.</summary>
public sealed class AnalyticsStepEnterChapter(int difficulty) : AnalyticsOrderParams(1)
{
    /// <summary>
    /// The difficulty is part of the key, so each one has its own count; a second entry makes it 2,
    /// which is not in the list.
    /// </summary>
    public override void Init() => CheckEnableWithKeyOrder(GetType().Name + DifficultyName(difficulty));
}

/// <summary>Reported when a run of that job and difficulty first reaches its next kill of a kind.</summary>
public sealed class AnalyticsStepDefeat(Job_Type jobType, int difficulty, bool isBoss, int killNum)
    : AnalyticsOrderParams(isBoss ? [1, 2, 3, 4, 5, 6] : [1, 2, 3, 4, 5])
{
    /// <summary>
    /// The run's own kill number stands in for the next count. With 3 stored, a new run's first
    /// kill is neither sent nor stored, and its fourth is both.
    /// </summary>
    public override void Init() => CheckEnableWithKeyOrder(
        $"{GetType().Name}{jobType}{DifficultyName(difficulty)}{(isBoss ? "Boss" : "Monster")}",
        killNum);
}
