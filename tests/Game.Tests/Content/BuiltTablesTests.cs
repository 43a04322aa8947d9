/*
 * Checks the built configuration tables as the game loads them. Each test enters a GameContext of
 * its own, which the static managers and resources then work in. The tests cover sharing between
 * parallel games, the levels at which a blow shakes the screen, and a byte-exact trip of each
 * table file through the serialiser.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using System.Threading.Tasks;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class BuiltTablesTests
{
    private const int HighestLevel = 15;

    [Fact]
    public void Games_side_by_side_share_the_built_tables()
    {
        // One place for each parallel game, so the threads never write to the same element.
        var cards = new NewCard?[8];
        Parallel.For(0, cards.Length, i =>
        {
            using var game = new GameContext();
            using var scope = game.Enter();
            ConfigureManager.ShareTables();
            cards[i] = ConfigureManager.Instance.GetNewCard(101);
        });
        // Needed before the next check: eight missing cards would also be one distinct value.
        Assert.NotNull(cards[0]);
        Assert.Single(cards.Distinct());
    }

    [Fact]
    public void A_blow_that_leaves_a_hero_unshaken_does_not_shake_him_at_a_higher_level()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        ConfigureManager.ShareTables();

        // For each level, the smallest blow from 1 to 99 that shakes the screen, passed as a text
        // such as "-5". First throws if no blow in that range does.
        var leastBlows = Enumerable.Range(1, HighestLevel).Select(static level =>
            Enumerable.Range(1, 99).First(blow => ScreenShakes.For(level, $"-{blow}").Any())).ToList();

        // The limits may stay equal or rise with the level but never fall: 4, 4, 5 passes and 5, 4
        // doesn't.
        Assert.Equal(leastBlows.Order(), leastBlows);
    }

    [Fact]
    public void Every_table_reads_back_byte_for_byte()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var serializer = new ConfigSerializer();
        // Finds the tables by their direct base class RowList<>, so a new one is included without
        // being named here.
        var lists = typeof(NewCard).Assembly.GetTypes()
            .Where(type => type.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(RowList<>))
            .ToList();
        // Catches a search that finds too few and so would test nothing; it has to change when a
        // table is added or removed.
        Assert.Equal(41, lists.Count);
        foreach (var list in lists)
        {
            // The file is named like the type without its last four letters, so a table type's
            // name must end in "List".
            byte[] file = Resources.Current.Bytes("ProtoBufConfigure/" + list.Name[..^"List".Length])!;
            var writer = new WireWriter();
            ((IMessage)serializer.Deserialize(serializer.GetKeyImpl(list), null, new WireReader(file))!).Write(writer);
            // Equal bytes show that reading lost nothing and that the writer keeps the order and
            // form of the file.
            Assert.True(writer.Written.SequenceEqual(file), list.Name);
        }
    }
}
