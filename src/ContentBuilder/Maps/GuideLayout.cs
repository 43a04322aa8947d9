/*
 * Reads the tutorial's YAML file, looks up the rows that it names and writes the serialized
 * record. The static Write makes an instance for each file; the instance's own Write reads a Text
 * and lets MakeJob build the hero, the chapter and the map from it. Names of rows pass through
 * Key, which throws a FormatException at the first fault, so such a mistake ends in one report and
 * no output.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using YamlDotNet.Core;
using YamlDotNet.Serialization;
using YamlDotNet.Serialization.NamingConventions;

/// <summary>Turns the tutorial's layout into the record that a new tutorial begins with. It names rows, so it follows the tables.</summary>
internal sealed class GuideLayout(ContentTables tables, BuildContext context, string file)
{
    /// <summary>
    /// MapDrawing.Read gets these along with the drawing, and MakeMap decides what each becomes, so
    /// a new letter concerns both.
    /// </summary>
    private const string Letters = "@.,XxTP123";
    private const int Stages = 4;

    public static void Write(ContentTables tables, BuildContext context)
    {
        foreach (string file in context.Files("Maps", "GuideLevel.yaml"))
        {
            new GuideLayout(tables, context, file).Write();
        }
    }

    private void Write()
    {
        try
        {
            var text = new DeserializerBuilder()
                .WithNamingConvention(CamelCaseNamingConvention.Instance)
                .Build()
                .Deserialize<Text>(File.ReadAllText(file));
            var record = new GuideData { _job = MakeJob(text) };
            record.stages.AddRange(Enumerable.Range(0, Stages).Select(_ => new GuideStage()));
            // ASCII encoding turns other characters into question marks, so Serialize must return
            // plain ASCII.
            context.Write("Config/GuideLevel.txt", Encoding.ASCII.GetBytes(DataCenter.Serialize(record)));
        }
        catch (Exception mistake) when (mistake is YamlException or FormatException)
        {
            context.Report.Error(new Place(file, (int)((mistake as YamlException)?.Start.Line ?? 1)), mistake.Message);
        }
    }

    private JobData MakeJob(Text text)
    {
        var chapter = new Chapter { id = 1, level = 1, isUnLocked = 1, mapData = MakeMap(text) };
        // needKillNum counts the entries under monsters, not the digits in the drawing: a digit
        // drawn twice still counts once.
        chapter.dungeons.Add(new Dungeon
        {
            level = 1,
            isGuide = 1,
            gridWidth = DungeonExtern.GridWidth,
            gridHeight = DungeonExtern.GridHeight,
            secene = Key(nameof(exploreSecene), text.Scene),
            boss = Key(nameof(MonsterConfig), text.Boss),
            needKillNum = text.Monsters.Count,
        });
        return new JobData
        {
            jobType = (int)Job_Type.Archer,
            isUnlock = 1,
            _score = new ScoreData(),
            increment = new JobIncrement(),
            _hero = MakeHero(text),
            _currentChapter = chapter.id,
            _chapters = { chapter },
        };
    }

    private HeroData MakeHero(Text text)
    {
        // When no entry fits, FirstOrDefault returns a pair of nulls, so a missing row shows as a
        // null Row.
        var row = tables.Rows<PlayerConfig>().FirstOrDefault(entry => entry.Source.Key == $"{(int)Job_Type.Archer}").Row
            ?? throw new FormatException("the tutorial's hero has no row in PlayerConfig");
        var hero = Guide.Data.GuideDataManager.CreateHero(row, tables.Rows<DefaultConfigure>().First().Row);
        // The two level-ups are reached by index, which relies on CreateHero leaving fixLevelUp
        // empty. The first holds the skills, the second the runes.
        hero.fixLevelUp.AddRange([new Lvlup(), new Lvlup()]);
        hero.fixLevelUp[0].award.AddRange(Keys(nameof(DropStaff), text.Skills));
        hero.fixLevelUp[1].runes.AddRange(Keys(nameof(ProtoConfig.Rune), text.Runes));
        return hero;
    }

    private Mapdata MakeMap(Text text) => MapDrawing.Read(text.Map.Split('\n'), Letters, letter =>
    {
        // Digits count from 1 and the list from 0, so "1" takes the first monster. A letter
        // without an arm of its own, such as "@" or ",", is ground.
        var cell = letter switch
        {
            'X' or 'x' => new() { gridType = GridType.Wall },
            'P' => new() { gridType = GridType.HealthPool, healthPool = new() },
            'T' => new()
            {
                gridType = GridType.Chest,
                chest = new() { contents = { new() { type = (int)ChestContentType.Card, id = Key(nameof(NewCard), text.Chest) } } },
            },
            >= '1' and <= '9' => MakeMonster(
                text.Monsters.ElementAtOrDefault(letter - '1') ?? throw new FormatException($"monsters: there is none for {letter}")),
            _ => new() { gridType = GridType.Ground },
        };
        // "X" and "x" are both walls, "." and "," both ground; the first of each pair is already
        // searched, the second is not. Digits aren't upper case, so monsters stand on unsearched
        // cells.
        cell.isSearched = char.IsUpper(letter) || letter is '.' or '@' ? 1 : 0;
        return cell;
    }, level: 1);

    private GridData MakeMonster(Monster monster)
    {
        var enemy = new GridData.Enermy { monsterID = Key(nameof(MonsterConfig), monster.Name) };
        enemy.killGetCards.AddRange(Keys(nameof(NewCard), monster.Cards));
        return new GridData { gridType = GridType.Enemy, enermy = enemy };
    }

    private IEnumerable<int> Keys(string table, List<string> names) => names.Select(name => Key(table, name));

    private int Key(string table, string name) =>
        tables.KeyOf(table, name) is var found && found.Faults.FirstOrDefault() is { } fault
            ? throw new FormatException(fault)
            : found.Text.ToInt();

    /// <summary>
    /// The keys of the YAML file are these property names in camel case, so renaming a property
    /// changes what the file must say, and a key without a property is a YamlException. A key that
    /// is left out keeps the empty default, which for a list means no entries.
    /// </summary>
    private sealed class Text
    {
        public string Scene { get; set; } = "";

        public string Boss { get; set; } = "";

        public string Map { get; set; } = "";

        public List<Monster> Monsters { get; set; } = [];

        public string Chest { get; set; } = "";

        public List<string> Skills { get; set; } = [];

        public List<string> Runes { get; set; } = [];
    }

    private sealed class Monster
    {
        public string Name { get; set; } = "";

        public List<string> Cards { get; set; } = [];
    }
}
