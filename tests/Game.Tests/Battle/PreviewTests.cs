namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Xunit;

public sealed class PreviewTests
{
    // What a preview is for, what it is made with, and what only ever grows with the tables.
    private static readonly Type[] Ignored =
    [
        typeof(BattlePreview), typeof(CardSimulateResult), typeof(BattleTables), typeof(EventCenter), typeof(InstantStage),
        typeof(CardDefinition), typeof(BuffDefinition), typeof(IntentionDefinition),
    ];

    private static readonly string[] IgnoredFields =
    [
        "aside", "measured", "stateBeforePreview", "valuesBeforePreview", "previewOfBackup", "waitingBeforePreview", "raisesBeforePreview",
        "isChangedInPreview", "scratch", "<IsInSpecial>k__BackingField", "shufflePectRoundStart",
    ];

    /// <summary>Every function there is, with parameters that let it do something.</summary>
    public static TheoryData<string> AllFunctions => [.. SampleEffects.All];

    [Theory]
    [MemberData(nameof(AllFunctions))]
    public void A_preview_leaves_nothing_behind(string effect)
    {
        using var game = SampleEffects.NewGame();
        game.Card(50, effect);
        var card = game.Give(game.Player, 50);
        string before = Describe(game);

        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: false);

        string after = Describe(game);
        if (before != after)
        {
            var lines = before.Split('\n').ToHashSet();
            Assert.Fail(string.Join('\n', after.Split('\n').Where(line => !lines.Contains(line)).Take(12)));
        }
    }

    private static string Describe(BattleFixture game)
    {
        object[] all = [game.Center, RandManager.Instance.SysRandom.State, GlobalRandom.Current, Dusmere.Engine.GameContext.Current.Get<UtilID>()];
        return new ObjectGraph(IsIgnored).Describe(all);
    }

    // The verdict of the preview stays on the card.
    private static bool IsIgnored(FieldInfo field) =>
        (field.DeclaringType == typeof(BattleData_Card) && field.Name == "<Result>k__BackingField") ||
        Ignored.Contains(field.FieldType) || IgnoredFields.Contains(field.Name);
}
