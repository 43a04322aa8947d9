/*
 * Checks how configuration tables are read, looked up and kept usable when files are missing or
 * damaged. A dictionary takes the place of the disk: Put encodes rows under their type's name, and
 * GetProtoConfigContent hands the bytes to ConfigureManager. Rows therefore have to be put before
 * their table is first looked up or loaded. Tables can be loaded by LoadNow, by threads or by a
 * single look-up, and the tests demand the same result on these ways. Messages are collected in
 * log, so failures can be checked by name.
 */
namespace Dusmere.Game.Tests.Config;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class ConfigureManagerTests : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly Dictionary<string, byte[]> files = [];
    private readonly List<string> log = [];

    public ConfigureManagerTests()
    {
        // The context is entered before Tables is used, since ConfigureManager.Instance belongs to
        // the context that is current.
        scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, _) =>
        {
            // Tables may load on several threads, whose messages can arrive at the same time.
            lock (log)
            {
                log.Add(text);
            }
        };
        Tables.GetProtoConfigContent = name => files.GetValueOrDefault(name);
        // Key 7 appears twice and DefaultConfigure has two rows, so each test starts with
        // duplicates that the loader has to settle.
        Put(new NewCard { proro_key_1 = 7, name = "old" }, new NewCard { proro_key_1 = 3 }, new NewCard { proro_key_1 = 7, name = "new" });
        Put(new DefaultConfigure { MaxCard = 10 }, new DefaultConfigure { MaxCard = 99 });
    }

    private static ConfigureManager Tables => ConfigureManager.Instance;

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private void Put<TRow>(params TRow[] rows)
        where TRow : class, IRow, new()
    {
        var list = new RowList<TRow>();
        list.list.AddRange(rows);
        // Putting the same row type again replaces the whole file, it does not add to it.
        files[typeof(TRow).Name] = Wire.Encode(list);
    }

    /// <summary>
    /// Zones read as low, high and shake. For "-7" the amount 7 lies in both zones of curve 1, 12
    /// only in the second. The low end is excluded, so 5 finds the first zone alone. Level 9 has no
    /// curve and uses that of level 1. Positive numbers and words shake nothing.
    /// </summary>
    [Theory]
    [InlineData(1, "-7", "1 2")]
    [InlineData(9, "-12", "2")]
    [InlineData(1, "-5", "1")]
    [InlineData(1, "5", "")]
    [InlineData(1, "闪避", "")]
    [InlineData(2, "-7", "2")]
    public void Only_a_number_inside_a_well_formed_zone_shakes_the_screen(int level, string text, string shakes)
    {
        Put(new ShockScreenParameter { proro_key_1 = 1 }, new ShockScreenParameter { proro_key_1 = 2 });
        Put(
            new ShockScreenCurve { proro_key_1 = 1, ShockScreenZone = "-1:10:1| 5:20:2" },
            new ShockScreenCurve { proro_key_1 = 2, ShockScreenZone = "0:10|x:10:1|0:10:x|0:10:3|0:10:2" });
        Tables.LoadNow();

        Assert.Equal(shakes, string.Join(' ', ScreenShakes.For(level, text).Select(shake => shake.proro_key_1)));
        Tables._shockScreenCurves.Clear();
        Assert.Empty(ScreenShakes.For(level, text));
    }

    [Fact]
    public void Tables_keep_file_order_and_the_later_of_two_rows()
    {
        Put(
            new JobStarLevel { proro_key_1 = 2, proro_key_2 = 1, buff = "c" },
            new JobStarLevel { proro_key_1 = 1, proro_key_2 = 1, buff = "a" },
            new JobStarLevel { proro_key_1 = 2, proro_key_2 = 3, buff = "b" });
        // Taken before loading on purpose: the object must show the loaded value afterwards, and
        // that value comes from the first row, 10, not from the second.
        var settings = Tables.defaultConfig;
        Tables.LoadNow();

        // A repeated key keeps its first place in the order but takes the later row, so 7 stays in
        // front and is named "new".
        Assert.Equal([7, 3], Tables.GetAllCard()!.Keys);
        Assert.Equal("new", Tables.GetACard()!.name);
        Assert.Equal(10, settings.MaxCard);
        // The first key is the star level and the second the job: level 2 of job 3 is "b", while
        // level 1 exists for job 1 only.
        Assert.Equal((2, "b"), (Tables.GetJobStarLevelMax(), Tables.GetJobStarLevel(job: 3, starLevel: 2)!.buff));
        Assert.Null(Tables.GetJobStarLevel(job: 3, starLevel: 1));
        Assert.Equal(["c", "a"], Tables.GetJobAllStarLevels(1).Select(row => row.buff));
    }

    [Fact]
    public void A_look_up_before_loading_takes_its_table_over()
    {
        int reads = 0;
        // Counts how often the card file is asked for. The first look-up reads it, and neither
        // later look-ups nor the full load may read it again.
        Tables.GetProtoConfigContent = name =>
        {
            reads += name == nameof(NewCard) ? 1 : 0;
            return files.GetValueOrDefault(name);
        };
        Assert.Equal("new", Tables.GetNewCard(7)!.name);
        Assert.Same(Tables.GetNewCard(7), Tables.GetNewCard(7));
        Tables.LoadNow();
        Assert.Equal(1, reads);
    }

    [Fact]
    public void A_look_up_while_tables_load_sees_the_whole_table()
    {
        Put([.. Enumerable.Range(1, 3000).Select(id => new MonsterConfig { proro_key_1 = id })]);
        // Whether the look-up meets a table half loaded depends on timing, so the attempt is
        // repeated in a new context each round, where nothing is loaded yet. A look-up during
        // loading must wait for or produce all 3000 rows.
        for (int round = 0; round < 20; round++)
        {
            using var other = new GameContext();
            using var inside = other.Enter();
            EngineConsole.Current.OutputEnabled = false;
            Tables.GetProtoConfigContent = files.GetValueOrDefault;
            Tables.StartThreads();
            Assert.Equal(3000, Tables.GetAllMonster().Count);
            Tables.LoadNow();
            Assert.Equal(3000, Tables.GetAllMonster().Count);
        }
    }

    [Fact]
    public void Damaged_files_leave_their_table_empty_and_are_named()
    {
        files["Rune"] = [.. files["NewCard"].Take(9)];
        files["Skill"] = [0x0A, 0xFF, 0xFF, 0xFF, 0xFF, 0x07, 1];
        // A fixed seed gives the same noise in each run, so a failure can be repeated.
        var random = new Random(5);
        files["Item"] = new byte[5000];
        random.NextBytes(files["Item"]);
        files["Lab"] = [0x10, 0x05, 0x1A, 0x01, 0x41];
        files["Function"] = Wire.Encode(new FunctionList { list = { new Function { type = 1 } } });
        Tables.LoadNow();

        Assert.Empty(Tables.GetItems());
        Assert.Null(Tables.GetRuneConfig());
        // The intact card table must load beside the damaged ones, with its three rows reduced to
        // two by the repeated key.
        Assert.Equal(2, Tables.GetAllCard()!.Count);
        foreach (string name in new[] { "Rune", "Skill", "Item", "Lab", "Function" })
        {
            Assert.Contains(log, line => line.StartsWith($"[{name}] ", StringComparison.Ordinal));
            Assert.DoesNotContain(name + " loaded!", log);
        }
    }

    [Fact]
    public void Loading_ends_without_a_single_file()
    {
        // With no file at all, look-ups answer null or 0 and loading still has to reach allLoaded,
        // or whoever waits for it would never go on.
        files.Clear();
        Assert.Null(Tables.GetLab(1));
        Assert.Contains("Load config: Lab == null", log);
        Tables.LoadNow();
        Assert.True(Tables.allLoaded);
        Assert.Null(Tables.GetNewCard(7));
        Assert.Equal(0, Tables.GetMaxPlayerLevel());
    }

    [Fact]
    public void Looks_up_by_other_columns_take_the_row_they_should()
    {
        Put(
            new SoundEffect { proro_key_1 = 1, soundKey = "tap", soundResource = "a" },
            new SoundEffect { proro_key_1 = 2, soundKey = "tap", soundResource = "b" });
        Put(
            new SoundEffectMap { proro_key_1 = 1, EffectsName = "hit", SoundName = "a" },
            new SoundEffectMap { proro_key_1 = 2, EffectsName = "hit", SoundName = "b" });
        Put(new ShockScreenCurve { proro_key_1 = 1, ShockScreenZone = "0:10:1| 5:20:2 |" });
        Put(new LvUp { proro_key_1 = 1, job = 1, lv = 4 }, new LvUp { proro_key_1 = 2, job = 3, lv = 2 });
        PlayerData.Instance.heroData = new QellData.HeroData { job = 3 };

        // The two look-ups settle duplicates differently: a sound key takes the first matching
        // row, an effect name the last. A missing effect gives the text "NULL", not a null
        // reference.
        Assert.Equal("a", Tables.GetSoundEffects("tap"));
        Assert.Equal("b", Tables.GetSoundEffectMapByEffect("hit"));
        Assert.Equal("NULL", Tables.GetSoundEffectMapByEffect("miss"));
        // Level 12 has no row and falls back on the curve that exists. Blanks around a zone are
        // trimmed and the blank tail is dropped.
        Assert.Equal(["0:10:1", "5:20:2"], Tables.GetShockScreenCurve(12));
        // Only rows of the hero's job count. Job 1 reaches level 4, but for job 3 the highest is
        // 2, and asking for 4 finds nothing.
        Assert.Equal((2, 2), (Tables.GetMaxPlayerLevel(), Tables.GetLevelUp(2)!.proro_key_1));
        Assert.Null(Tables.GetLevelUp(4));
    }

    [Fact]
    public void No_list_differs_from_an_empty_one()
    {
        Assert.Null(ConfigureManager.SolveString(""));
        Assert.Null(ConfigureManager.SolveStuffAndCount("-1"));
        Assert.Equal([], ConfigureManager.SolveColon("")!);
        // Empty pieces are dropped before the rest are trimmed. The single blank is therefore kept
        // and becomes an empty entry between "a" and "b c".
        Assert.Equal(["a", "", "b c"], ConfigureManager.SolveString("|a|| |b c ")!);
    }
}
