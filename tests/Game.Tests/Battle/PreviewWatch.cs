namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Dusmere.ProtoConfig;

/// <summary>Reads the whole battle, the run's hero and all sources of chance before and after every preview of a game.</summary>
internal sealed class PreviewWatch
{
    // What a preview is for, what it is made with, and what belongs to the tables.
    private static readonly Type[] IgnoredTypes =
    [
        typeof(CardSimulateResult), typeof(BattlePreview), typeof(EventCenter), typeof(EventSubscriptions), typeof(StopwatchManager),
        typeof(BattleTables), typeof(CardDefinition), typeof(BuffDefinition), typeof(IntentionDefinition), typeof(MonsterConfig),
    ];

    private static readonly string[] IgnoredFields =
    [
        "aside", "unusedLists", "scratch", "stateBeforePreview", "valuesBeforePreview", "previewOfBackup", "waitingBeforePreview",
        "raisesBeforePreview", "isChangedInPreview",
    ];

    // All of these are read through the battle and its registries; a field that is fixed to one tells nothing more.
    private static readonly Type[] ReadElsewhere =
    [
        typeof(BattleDataCenter), typeof(BattleData_Role), typeof(BattleData_Card), typeof(BattleData_Intention[]), typeof(IntentionFrom),
    ];

    private static readonly ObjectGraph Graph = new(IsIgnored);

    private readonly ObjectGraph.Reading before = new(Graph);
    private readonly ObjectGraph.Reading after = new(Graph);

    public PreviewWatch() => AllEvents.Listen(Hear);

    public int Previews { get; private set; }

    /// <summary>What previews have left behind, or told a view.</summary>
    public SortedSet<string> Traces { get; } = [];

    private static bool IsIgnored(FieldInfo field) =>
        IgnoredTypes.Contains(field.FieldType) || IgnoredFields.Contains(field.Name)
        || (field.IsInitOnly && ReadElsewhere.Contains(field.FieldType));

    private static void Read(ObjectGraph.Reading reading) =>
        reading.Take(BattleDataCenter.Instance, PlayerData.Instance.heroData, RandManager.Instance, GlobalRandom.Current);

    private void Hear(BaseEvent e)
    {
        switch (e)
        {
            case BattleIntentionCardPlayedEvent:
                Read(before);
                break;
            case BattleEventCardSimulationOver over:
                Previews++;
                Read(after);
                if (before.FindChange(after) is { } change)
                {
                    Traces.Add($"{over.CardSimulateResult.cardName}: {change}");
                }

                break;

            case var _ when BattleDataCenter.Instance.IsSimulating:
                Traces.Add($"{e.GetType().Name} was raised");
                break;
        }
    }

    /// <summary>Reads the same from its making to <see cref="Find"/>.</summary>
    public sealed class Change
    {
        private readonly ObjectGraph.Reading first = new(Graph);

        public Change() => Read(first);

        public string? Find()
        {
            var second = new ObjectGraph.Reading(Graph);
            Read(second);
            return first.FindChange(second);
        }
    }
}
