namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.RandomEvents.Effect;

/// <summary>One button of a page: what it needs, and the outcomes of its cell.</summary>
public sealed class RandomEventStoryBoardChoiceGroup
{
    private readonly List<RandomEventPreCheck> preChecks = [];
    private readonly string line;

    /// <param name="pageId">For the log.</param>
    /// <param name="button">Key of the button's text.</param>
    /// <param name="line">Key of the line below it.</param>
    /// <param name="cell">Outcomes between bars, their commands between semicolons, the words of those between colons.</param>
    /// <param name="readsPreChecks">False skips the NEED commands.</param>
    public RandomEventStoryBoardChoiceGroup(int pageId, string? button, string? line, string? cell, bool readsPreChecks)
    {
        buttonString = button ?? "";
        this.line = line ?? "";
        foreach (string outcome in ConfigureManager.SolveString(cell) ?? [])
        {
            var choice = new RandomEventStoryBoardChoice();
            Choices.Add(choice);
            foreach (string command in ConfigureManager.SolveStuffAndCount(outcome) ?? [])
            {
                try
                {
                    Read(ConfigureManager.SolveColon(command) ?? [], choice, readsPreChecks);
                }
                catch (FormatException misfit)
                {
                    Debug.LogError($"StoryBoard {pageId}: [{command}] is dropped, {misfit.Message}");
                }
            }
        }
    }

    public string buttonString { get; }

    public string description => line + string.Concat(Effects.Select(static effect => effect.Wording));

    /// <summary>The key of the first thing that speaks against the choice now; empty for none.</summary>
    public string Remark =>
        preChecks.Concat<StoryCommand>(Effects).Select(static command => command.Remark).OfType<string>().FirstOrDefault("");

    public List<RandomEventStoryBoardChoice> Choices { get; } = [];

    /// <summary>The first card that an outcome gives by its name; 0 for none.</summary>
    public int GivenCard => Effects.OfType<GetCard>().FirstOrDefault()?.Value1 ?? 0;

    private IEnumerable<RandomEventEffect> Effects => Choices.SelectMany(static choice => choice.Effects);

    public bool allPreCheckPass() =>
        preChecks.TrueForAll(static check => check.preCheck()) && Effects.All(static effect => effect.IsPossible);

    /// <summary>Runs the first outcome whose conditions pass.</summary>
    public void RunContinueGroup(RandomEventMessage msg)
    {
        if (allPreCheckPass())
        {
            Choices.Find(choice => choice.Passes(msg))?.Run();
        }
    }

    private static void AddIfKnown<T>(List<T> commands, T? command) where T : StoryCommand
    {
        if (command is not null)
        {
            commands.Add(command);
        }
    }

    private void Read(List<string> words, RandomEventStoryBoardChoice choice, bool readsPreChecks)
    {
        if (words.Word(0).StartsWith("NEED", StringComparison.OrdinalIgnoreCase))
        {
            AddIfKnown(preChecks, readsPreChecks ? RandomEventPreCheck.ParsePreCheck(words) : null);
        }
        else if (words.Word(0).StartsWith("IF", StringComparison.OrdinalIgnoreCase))
        {
            AddIfKnown(choice.Conditions, RandomEventCondition.ParseCondition(words));
        }
        else
        {
            AddIfKnown(choice.Effects, RandomEventEffectManager.Instance.CreateEffect(words));
        }
    }
}
