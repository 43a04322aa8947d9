/*
 * Tells whom an intention aims at and whether it has effects, finds one by its id, and adds type
 * words to a single intention.
 */
namespace Dusmere.Game;

public sealed partial class BattleData_Intention
{
    /// <summary>
    /// True when the player acts on himself, or the other side acts on its opponent.
    /// </summary>
    public bool IsTargetPlayer => IsActionPlayer == isTargetSelf;

    public bool IsHasSelfEffect => IsEffect(getConfig.selfEffect);

    public bool IsHasEnemyEffect => IsEffect(getConfig.enemyEffect);

    public static BattleData_Intention? getIntentionById(ulong id)
    {
        // An unknown id is logged, except 0, which passes quietly.
        if (BattleDataCenter.Instance.allIntentions.TryGet(id, out var intention) || id == 0)
        {
            return intention;
        }

        Debug.LogErrorFormat("no intention in allIntentions {0}", id);
        return null;
    }

    /// <summary>
    /// The first word copies the row's list, so the table's own stays unchanged.
    /// </summary>
    public void AddIntentionType(string word) => (changedTypes ??= [.. Definition.Row.intentionType]).Add(word);

    private static bool IsEffect(string? name) => name.IsHasContent() && name != "0";
}
