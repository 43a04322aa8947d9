/*
 * Asks the captured Intention what it contains; without an Intention each answer is false.
 */
namespace Dusmere.Game;

public sealed partial class CapturedBattleData
{
    public bool IsHasAction() => Intention is { IsHasAction: true };

    public bool IsHasSelfEffect() => Intention is { IsHasSelfEffect: true };

    public bool IsHasEnemyEffect() => Intention is { IsHasEnemyEffect: true };
}
