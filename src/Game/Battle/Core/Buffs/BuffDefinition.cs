namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>A buff row with its cells read: shared by all buffs of that id, never changed.</summary>
public sealed class BuffDefinition
{
    internal BuffDefinition(Buff row, BattleTables tables)
    {
        Row = row;
        if (row.Intentions is null)
        {
            Debug.LogErrorFormat("buff {0} intentions is null", row.id);
        }

        var intentions = new List<IntentionDefinition>();
        foreach (string key in row.Intentions.ToParaList('|'))
        {
            if (key.Trim() is not ("0" or StringExtend.EmptyCell) and var name && tables.Intention(name) is { } intention)
            {
                intentions.Add(intention);
            }
        }

        if (row.selfCleaning.ToParaList('|') is [var timing, var target])
        {
            string function = $"AddBuff;{row.id};{-BuffLogicManager.MostLayers}";
            intentions.Add(new IntentionDefinition(SyntheticIntention.CreateCustomIntention("clearSelf", function, 900, timing, target)));
        }

        Intentions = intentions;
        Answers = intentions.Aggregate(EAnswer.None, (all, intention) => all | intention.Answers);
    }

    public Buff Row { get; }

    /// <summary>Layers add up; otherwise there is never more than one.</summary>
    public bool IsOverlay => Row.isOverlay != 0;

    public IReadOnlyList<IntentionDefinition> Intentions { get; }

    /// <summary>All the ways in which its intentions answer.</summary>
    public EAnswer Answers { get; }
}
