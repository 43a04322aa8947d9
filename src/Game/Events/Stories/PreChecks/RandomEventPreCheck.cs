namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A NEED command: its button can only be pressed while the hero has at least so much of something.</summary>
public abstract class RandomEventPreCheck : StoryCommand
{
    private int needed;

    protected abstract int Held { get; }

    public static RandomEventPreCheck? ParsePreCheck(List<string> cmdParams)
    {
        var kinds = RandomEventEffectManager.Instance.PreChecks;
        string kind = cmdParams.Word(1).ToUpperInvariant();
        if (kinds.TryGetValue(kind + ":" + cmdParams.Word(2).ToUpperInvariant(), out var check) || kinds.TryGetValue(kind, out check))
        {
            return (RandomEventPreCheck)check.With(cmdParams);
        }

        Debug.LogError("Unknown Need Type:" + cmdParams.Word(1));
        return null;
    }

    /// <summary>In every form the amount is the last word.</summary>
    public override void Init(List<string> cmdParams) => needed = cmdParams.Int(cmdParams.Count - 1);

    public bool preCheck() => Held >= needed;
}
