namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>An intention that is acted out, with those after it that have nothing to show: their commands follow its own at once.</summary>
public sealed class AnimDataUnitGroup(AnimDataUnit? mainAnimDataUnit)
{
    private readonly List<AnimDataUnit> animDataUnitList = [];
    private int startedChildren;
    private bool isPastMain;

    public bool IsStarted { get; private set; }

    public bool IsFinished { get; private set; }

    public bool IsBlow => mainAnimDataUnit is { IsBlow: true };

    public bool HasEffect => mainAnimDataUnit is { Look.HasEffect: true };

    public bool ActsOut(BattleData_Card card) => mainAnimDataUnit?.ActsOut(card) == true;

    public string MainAnimName => mainAnimDataUnit?.KeyName ?? "Empty";

    public string AnimInfo => $"{MainAnimName}:{string.Concat(animDataUnitList.Select(child => " " + child.KeyName))}";

    public void EnqueueChild(AnimDataUnit child)
    {
        animDataUnitList.Add(child);

        // The group had ended, but is still the last in the queue: it takes up its work again.
        if (IsFinished)
        {
            IsFinished = IsStarted = false;
        }
    }

    /// <summary>Gives up the children from the last one on in which a shield holds something back, unless it has been shown.</summary>
    public List<AnimDataUnit> TakeParry()
    {
        int first = animDataUnitList.FindLastIndex(child => child.IsParry);
        var parry = first >= startedChildren ? animDataUnitList[first..] : [];
        animDataUnitList.RemoveRange(animDataUnitList.Count - parry.Count, parry.Count);
        return parry;
    }

    public void StartIntentionAnimationSteps()
    {
        IsStarted = true;
        if (mainAnimDataUnit is null || isPastMain)
        {
            StartChildren();
        }
        else
        {
            mainAnimDataUnit.StartIntentionAnimationSteps(StartChildren);
        }
    }

    /// <summary>The battle is left: nothing more of it is raised.</summary>
    public void Drop()
    {
        mainAnimDataUnit?.Drop();
        animDataUnitList.ForEach(child => child.Drop());
    }

    // Whoever hears a child's commands may make the rules resolve more, which joins this very list.
    private void StartChildren()
    {
        isPastMain = true;
        while (startedChildren < animDataUnitList.Count)
        {
            animDataUnitList[startedChildren++].StartIntentionAnimationSteps(null);
        }

        IsFinished = true;
    }
}
