/*
 * Runs the content builder as a process of its own on small sets of files in a temporary folder
 * and checks its exit code, its messages and the files it makes. The helpers serve all tests of
 * the class: Write puts a source file in place, and Build runs StartBuilder, waits and gives back
 * the errors. Two fields link them to the tests: isExcerpt is set before a build, output is read
 * after it. The tests here cover what rows inherit, numbers that reach cells and texts,
 * rebuilding, and errors and warnings about names.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Reflection;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Xunit;

public sealed partial class ContentBuilderTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each has a folder to itself, removed in
    /// Dispose.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("content").FullName;
    /// <summary>
    /// What the last Build printed, for tests that look at warnings or names of steps, which Build
    /// doesn't return.
    /// </summary>
    private string output = "";
    /// <summary>
    /// Adds --excerpt, for content that is only a small piece of a game. Tests that want errors or
    /// warnings about the whole set it to false before Build.
    /// </summary>
    private bool isExcerpt = true;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The path counts from content, and "../src" reaches the folder beside it. A file that is
    /// there is replaced, which is how tests change a source between builds.
    /// </summary>
    private void Write(string path, string text)
    {
        path = Path.Combine(folder, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private (int ExitCode, string[] Errors) Build(string target = "built")
    {
        using var process = StartBuilder(target);
        // Read to the end before waiting: a builder that fills the pipe would otherwise never
        // exit.
        output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, [.. output.Split('\n').Where(line => line.Contains(": error: "))]);
    }

    private Process StartBuilder(params string[] target)
    {
        // The test assembly carries the builder's path under this key; Single throws if the key is
        // missing or there twice.
        string builder = typeof(ContentBuilderTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Single(data => data.Key == "ContentBuilder").Value!;
        // The arguments after the builder's path are, for example, "content built --excerpt";
        // further values in target, such as --copy-to, go before --excerpt.
        var start = new ProcessStartInfo("dotnet", [builder, "content", .. target, .. isExcerpt ? ["--excerpt"] : Array.Empty<string>()])
        {
            WorkingDirectory = folder,
            RedirectStandardOutput = true,
        };
        // A store inside the test's folder keeps the results of other tests out of this one and
        // lets a test count what is stored.
        start.Environment["DUSMERE_BUILD_CACHE"] = Path.Combine(folder, "store");
        return Process.Start(start)!;
    }

    [Fact]
    public void Rows_take_over_what_they_leave_out()
    {
        Write("Language/traditional.txt", "门門 头发=頭髮");
        Write("Language/zh-CN/a.txt", "a = \"门\\n头发 = 门\"\na_desc = \"-\"");
        // Both files in the folder Buff make up one table, so this default serves the rows in
        // some.yaml. The placeholders are filled per row: name a gives languageName a, and that
        // gives des a_desc.
        Write("Tables/Buff/default.yaml", "default: { languageName: \"{name}\", des: \"{languageName}_desc\", isOverlay: 1 }");
        Write("Tables/Buff/some.yaml", "default: { lastTime: 3 }\n7: { name: a }\n8: { like: 7, isOverlay: 0, selfCleaning: ~ }");

        Assert.Equal((0, 0), (Build().ExitCode, Build().Errors.Length));
        var rows = Wire.Decode<BuffList>(File.ReadAllBytes(Path.Combine(folder, "built/ProtoBufConfigure/Buff"))).list;
        // Row 8 takes its name from row 7 but has its own isOverlay of 0. The tilde makes
        // selfCleaning null, while in row 7, which doesn't write the cell, it is an empty string.
        Assert.Equal(["7 7 a a a_desc 1 3 ''", "8 8 a a a_desc 0 3 none"], rows.Select(row =>
            $"{row.proro_key_1} {row.id} {row.name} {row.languageName} {row.des} "
                + $"{row.isOverlay} {row.lastTime} {(row.selfCleaning == null ? "none" : $"'{row.selfCleaning}'")}"));
        Assert.Equal("a = \"門\\n頭髮 = 門\";\na_desc = \"-\";\n", File.ReadAllText(Path.Combine(folder, "built/Language/zh-TR.txt")));
    }

    [Fact]
    public void Names_and_numbers_written_once_reach_every_cell_and_text()
    {
        Write("Sprites/_shared/palette.yaml", "red: \"#B24A3F\"");
        const string picture =
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8" width="8" height="8"><rect width="8" height="8"/></svg>""";
        Write("Sprites/CardPicture/zanque.svg", picture);
        Write("Sprites/CardBack/zanque.svg", picture);
        Write("Lists.yaml", "ills: [poison, 7]");
        Write("Language/zh-CN/a.txt", "chop = \"{damage} {each}\"\npoison = \"{percent}%\"\nburn = \"-\"");
        Write("Tables/Buff.yaml", "68: { name: poison, des: poison, numbers: { percent: 50 }, Intentions: weaken }\n"
            + "7: { name: burn, des: burn }");
        // The numbers come from the row that uses an Intention: $damage is the card's 6 or 9,
        // -$(percent/100) with 50 gives -0.5, and $#each is the place of each among the card's
        // numbers, 2. Enemy.poison is resolved to the key of poison, 68.
        Write("Tables/Intention.yaml", """
            hit: { functions: [Damage, $damage], conditions: BuffPoolTypeNum>=1;Enemy;ills }
            weaken: { functions: [ChangeDamageByPercent, -$(percent/100)] }
            sting: { functions: [DamageExpression, Enemy.poison*2] }
            grow: { functions: [ChangeCardValue, $#each, 1] }
            """);
        Write("Tables/NewCard.yaml", """
            default: { name: chop, desc: chop, picture: zanque, cardBack: zanque, heroLevel: -1,
                belongFunc: -1, LootByItemID: -1, LootByCardId: -1, DontLootByCardId: -1, LootBySkillId: -1 }
            1: { cardType: Purple, numbers: { damage: 6, each: $poison.percent }, CardfaceNum: $(damage*2), Intentions: hit|hit|grow }
            2: { like: 1, numbers: { damage: 9 } }
            """);

        Assert.Empty(Build().Errors);
        // Card 1 has 6 and poison's 50 as SavedValues and 6 * 2 = 12 as CardfaceNum; card 2 has 9
        // and so 18. hit comes out different for card 2 and gets a row of its own, hit@NewCard2,
        // while grow is the same for both and stays shared.
        Assert.Equal(
            ["3 6;50 12 hit|hit|grow", "3 9;50 18 hit@NewCard2|hit@NewCard2|grow"],
            Wire.Decode<NewCardList>(Table("NewCard")).list
                .Select(card => $"{card.cardType} {card.SavedValues} {card.CardfaceNum} {card.Intentions}"));
        var intentions = Wire.Decode<IntentionList>(Table("Intention")).list;
        Assert.Equal(
            [
                "hit Damage 6", "hit@NewCard2 Damage 9", "weaken ChangeDamageByPercent -0.5",
                "sting DamageExpression Enemy_68_*2", "grow ChangeCardValue 2 1",
            ],
            intentions.Select(row => string.Join(' ', row.functions.Prepend(row.proro_key_1))));
        Assert.Equal(["BuffPoolTypeNum", ">=", "1", "1", "68-7"], intentions[1].conditions[0].conditionParams);

        // Only the row changes, and its text follows.
        Write("Tables/Buff.yaml", "68: { name: poison, des: poison, numbers: { percent: 25 }, Intentions: weaken }\n"
            + "7: { name: burn, des: burn }");
        Build();
        // damage and each become {1} and {2}, their places in SavedValues, while percent is
        // written into the text as a number.
        Assert.Equal(
            "chop = \"{1} {2}\";\npoison = \"25%\";\nburn = \"-\";\n",
            File.ReadAllText(Path.Combine(folder, "built/Language/zh-CN.txt")));

        byte[] Table(string name) => File.ReadAllBytes(Path.Combine(folder, "built/ProtoBufConfigure", name));
    }

    [Fact]
    public void Only_what_changed_is_built_anew_and_what_is_gone_goes()
    {
        Write("Language/zh-CN/a.txt", "a = \"1\"");
        Write("Templates/Gate.xml", "<Object/>");
        Write("Templates/Wall.xml", "<Object/>");
        Assert.Equal(0, Build().ExitCode);

        Build();
        Assert.Equal("", output);

        Write("Language/zh-CN/a.txt", "a = \"22\"");
        Build();
        Assert.Contains("TextsStep", output);
        Assert.DoesNotContain("TemplatesStep", output);

        File.Delete(Path.Combine(folder, "content/Templates/Gate.xml"));
        File.Delete(Path.Combine(folder, "built/Language/zh-CN.txt"));
        // A deleted source takes its output with it, and a deleted output is made again though its
        // source is unchanged.
        Build();
        Assert.Equal(["Wall.xml"], Directory.GetFiles(Path.Combine(folder, "built/Templates")).Select(Path.GetFileName));
        Assert.True(File.Exists(Path.Combine(folder, "built/Language/zh-CN.txt")));
    }

    [Fact]
    public void After_a_mistake_the_last_good_tables_stay()
    {
        Write("Tables/Buff.yaml", "1: { lastTime: 3 }");
        Build();
        string table = Path.Combine(folder, "built/ProtoBufConfigure/Buff");
        byte[] good = File.ReadAllBytes(table);

        // There is no Intention called none, so the new lastTime must not reach the table either.
        Write("Tables/Buff.yaml", "1: { lastTime: 4, Intentions: none }");
        Assert.Equal(1, Build().ExitCode);
        Assert.Equal(good, File.ReadAllBytes(table));

        Write("Tables/Buff.yaml", "1: { lastTime: 4 }");
        Assert.Equal(0, Build().ExitCode);
        Assert.NotEqual(good, File.ReadAllBytes(table));
    }

    [Theory]
    [InlineData("\t2: { name: bark }")]
    [InlineData("2: { name: bark\n3: {}")]
    public void A_file_that_cannot_be_read_is_one_mistake_until_it_is_mended(string slip)
    {
        Write("Tables/Skill.yaml", "1: {}\n" + slip);
        // bark is named only in the file that can't be read, so this row must not raise a second
        // error.
        Write("Tables/DropStaff.yaml", "1: { type: 14, num: bark, class: 1, floor: 1, heroLevel: 1 }");

        Assert.StartsWith("content/Tables/Skill.yaml:2: error: ", Assert.Single(Build().Errors));
        // Nothing has changed since the last run, and the mistake still has to be told again.
        Assert.Single(Build().Errors);
    }

    [Fact]
    public void Nothing_may_be_missing_that_a_row_or_the_code_names()
    {
        isExcerpt = false;
        Write("Templates/Units/Buildings/Anvil.xml", "<Object/>");
        Write("Tables/Building.yaml", "1: { model: Anvil }\n2: { model: CardShop }");

        string[] errors = Build().Errors;

        Assert.DoesNotContain(errors, error => error.Contains("Buildings/Anvil"));
        Assert.Contains("content/Tables/Building.yaml:2: error: model: there is no template \"Units/Buildings/CardShop\"", errors);
        Assert.Contains("content/Tables/Building.yaml:1: error: the house Chest needs it, but there is no Building 3", errors);
        Assert.Contains("content/Tables/Building.yaml:1: error: the house Anvil needs it, but there is no text \"Anvil_Talk\"", errors);
        Assert.Contains(errors, error => error.Contains("the class LogWindow needs it, but there is no template"));
        Assert.Contains(errors, error => error.Contains("there is no film \"Newer\""));
    }

    [Fact]
    public void What_nothing_uses_is_named()
    {
        isExcerpt = false;
        // Names put together in code count as uses of whatever fits them: "door_" + state +
        // "_desc" fits door_shut_desc, and "{state}Door" fits ShutDoor.
        Write("../src/Game/Map/Door.cs", """Say("door_open"); Say("door_" + state + "_desc"); Sing($"{state}Door");""");
        Write("Language/zh-CN/a.txt", "door_open = \"-\"\ndoor_shut_desc = \"-\"\nlamp = \"-\"\nring = \"-\"");
        Write("Sounds/a.txt", "sound ShutDoor\n  sine for 0.1\nsound Bell\n  sine for 0.1");
        Write("Templates/Gate.xml", "<Object><Lock/></Object>");
        Write("Templates/Lock.xml", "<Object/>");
        Write("Tables/Buff.yaml", "7: { languageName: ring, des: ring, Intentions: ring }");
        Write("Tables/Intention.yaml", "ring: { functions: [DrawCard, 1] }\nknock: { functions: [DrawCard, 1] }\n"
            + "wait: { functions: [DrawCard, $cards] }");

        Build();

        // Only the start of a chain is named: Buff 7 is listed, but not the text and the Intention
        // ring that it uses; Gate is listed, but not Lock, which stands in it.
        Assert.Equal(
            [
                "content/Language/zh-CN/a.txt:3: warning: nothing uses the text \"lamp\"",
                "content/Sounds/a.txt:3: warning: nothing uses the sound \"FX/Bell\"",
                "content/Tables/Buff.yaml:1: warning: nothing uses Buff 7",
                "content/Tables/Intention.yaml:2: warning: nothing uses Intention knock",
                "content/Tables/Intention.yaml:3: warning: nothing uses Intention wait",
                "content/Templates/Gate.xml:1: warning: nothing uses the template \"Gate\"",
            ],
            output.Split('\n').Where(line => line.Contains("nothing uses")));
    }
}
