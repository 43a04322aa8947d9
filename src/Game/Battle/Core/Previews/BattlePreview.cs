namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// Keeps the battle as it was before a card was only tried out, and puts it back: nothing that a preview changes, makes
/// or draws remains.
/// </summary>
/// <remarks>
/// Cards, and the lists of what waits for a moment, put their old state aside when they first change. Commands that change
/// something else must leave it alone while <see cref="BattleDataCenter.IsSimulating"/>.
/// </remarks>
public sealed class BattlePreview(BattleDataCenter dataCenter)
{
    private readonly BattleDataCenter.Backup before = new();
    private readonly List<BattleData_Card> changedCards = [];
    private EventCenter? gameEvents;
    private int previews;

    /// <summary>Tells previews apart; 0 outside one.</summary>
    public int Number { get; private set; }

    /// <summary>Whose whole turn is foreseen; none while a single card is tried out.</summary>
    internal BattleData_Role? ForeseenRole { get; set; }

    /// <summary>The battle's bus meanwhile. Only the rules listen to it: nobody else is to hear of what never happened.</summary>
    internal EventCenter Events { get; } = new();

    internal void Start()
    {
        Number = ++previews;
        (gameEvents, dataCenter.Events) = (dataCenter.Events, Events);
        dataCenter.Save(before);
        dataCenter.Timings.StartPreview();
        dataCenter.Random.StartPreview();
    }

    internal void End()
    {
        foreach (var card in changedCards)
        {
            card.EndPreview();
        }

        changedCards.Clear();
        dataCenter.Restore(before);
        dataCenter.Timings.EndPreview();
        dataCenter.Events = gameEvents!;
        ForeseenRole = null;
        Number = 0;
    }

    internal void Remember(BattleData_Card card) => changedCards.Add(card);
}
