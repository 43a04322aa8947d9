namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player upgrades so many cards for nothing, one after another; a turn that is passed up is gone.</summary>
[RandomEventEffectAttr("UPGRADECARD", "int")]
public sealed class UpgradeCard : RandomEventEffectInt
{
    public override void Start(Action onDone) =>
        Step(Value, onDone);

    // One at a time, so that a card which was just upgraded is offered again when it has a further level.
    private static void Step(int left, Action onDone)
    {
        if (left > 0 && Run.GetCanUpgradeCardNum() > 0)
        {
            CardManager.Instance.UpGradeCard(1, () => Step(left - 1, onDone));
        }
        else
        {
            onDone();
        }
    }
}
