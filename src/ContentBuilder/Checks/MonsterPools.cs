/*
 * Works out which monsters a chapter's cells ask for on each floor and difficulty, and counts
 * whether MonsterConfig has enough of them. Run finds the scenes that a floor can have and the
 * monsters that belong there, and Wishes reads the floor's demands from the chapter row as Wish
 * records. Each wish is counted against those monsters, and a shortage becomes an error at the
 * column that asked.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Does every floor, at every difficulty, find the monsters and bosses that its chapter asks for?</summary>
internal sealed class MonsterPools : ICheck
{
    /// <summary>
    /// Difficulties run from 0 to 3, and each reads its own column, MonsterControl1 to
    /// MonsterControl4.
    /// </summary>
    private const int Difficulties = 4;
    private const int MainChapter = 1;
    private const int AnyScene = 0;
    /// <summary>
    /// This is compared with scene numbers, not with the index of a floor. In this scene only the
    /// wish for bosses is counted.
    /// </summary>
    private const int BossFloor = 5;

    private static readonly int[] OrdinaryScenes = [1, 2, 3, 4];

    public void Run(ContentTables tables, BuildContext context)
    {
        var monsters = tables.Rows<MonsterConfig>().Select(entry => entry.Row).ToList();
        var difficulties = tables.Rows<GameDifficulty>().Select(entry => entry.Row).ToList();
        var told = new HashSet<string>();
        foreach (var (chapter, source) in tables.Rows<ChapterConfig>().Where(entry => !entry.Source.HasMistakes))
        {
            for (int difficulty = 0; difficulty < Difficulties; difficulty++)
            {
                // The chapters of the modes keep their own floors and rules at every difficulty.
                var rules = chapter.id == MainChapter ? difficulties : [];
                // The difficulty's own sceneLevel goes before the chapter's, which holds where the
                // difficulty has no row.
                var scenes = (rules.Find(row => row.level == difficulty)?.sceneLevel ?? chapter.sceneLevel).ToIntList(';');
                // Effects of lower difficulties carry over: with OpenTwoBoss at level 2,
                // difficulties 0 and 1 need one boss, 2 and 3 need two.
                int bosses = rules.Exists(row => row.level <= difficulty && row.effect.ToParaList('|').Contains("OpenTwoBoss")) ? 2 : 1;
                // Wishes takes a floor's part of the chapter's cells by its index, so the numbers
                // of floors must agree before going on.
                if (scenes.Count != chapter.sceneLevel.ToIntList(';').Count)
                {
                    context.Report.Error(
                        source.PlaceOf(nameof(chapter.sceneLevel)),
                        $"sceneLevel: difficulty {difficulty} has {scenes.Count} floors, so the chapter needs as many");
                    continue;
                }

                // Scene 0 becomes the four ordinary scenes, and each must have enough monsters by
                // itself. So "1;0" gives floor 0 with scene 1, and floor 1 with scenes 1 to 4.
                foreach (var (floor, scene) in scenes.Index()
                    .SelectMany(floor => (floor.Item == AnyScene ? OrdinaryScenes : [floor.Item]).Select(scene => (floor.Index, scene))))
                {
                    // The monster's Chapter column is matched with the difficulty, counted from 1,
                    // and not with the chapter's id.
                    var here = monsters.FindAll(monster =>
                        monster.map.ToIntList(';').Contains(scene)
                        && monster.Chapter.ToIntList(';').Contains(difficulty + 1));
                    foreach (var wish in Wishes(source, floor, difficulty, bosses)
                        .Where(wish => scene != BossFloor || wish.Column == nameof(chapter.bosslv)))
                    {
                        int found = here.Count(monster =>
                            wish.Types.Contains(monster.type)
                            && monster.level >= wish.Lowest && monster.level <= wish.Highest);
                        string levels = wish.Highest > wish.Lowest ? $"{wish.Lowest} to {wish.Highest}" : $"{wish.Lowest}";
                        string what = $"scene {scene} needs {wish.Count} {wish.Name} of level {levels}";
                        // The text in told names neither chapter nor difficulty, so the same
                        // shortage is reported once, for the first pair that meets it.
                        if (found < wish.Count && told.Add(what))
                        {
                            context.Report.Error(
                                source.PlaceOf(wish.Column), $"{wish.Column}: {what} at difficulty {difficulty} and has {found}");
                        }
                    }
                }
            }
        }
    }

    private static IEnumerable<Wish> Wishes(TableRow chapter, int floor, int difficulty, int bosses)
    {
        string ordinary = "MonsterControl" + (difficulty + 1);
        // A quota is a level and a number: "1:3;2:2" asks for three different monsters of level 1
        // and two of level 2.
        foreach (var quota in Quotas(ordinary))
        {
            yield return new Wish(ordinary, "ordinary monsters", [0], quota[0], quota[0], quota[1]);
        }

        // Only the level is read from these pairs; one monster of it is enough.
        foreach (var quota in Quotas(nameof(ChapterConfig.InvisibleMonsterControl)))
        {
            yield return new Wish(nameof(ChapterConfig.InvisibleMonsterControl), "hidden monsters", [3], quota[0], quota[0], 1);
        }

        // The first two numbers are the lowest and the highest level, both included, and both must
        // be there.
        var levels = Cell(nameof(ChapterConfig.monRng)).ToIntList(';');
        yield return new Wish(nameof(ChapterConfig.monRng), "mimics", [4], levels[0], levels[1], 1);

        int boss = Cell(nameof(ChapterConfig.bosslv)).ToInt();
        yield return new Wish(nameof(ChapterConfig.bosslv), "bosses", [1, 2], boss, boss, bosses);

        string Cell(string column) => chapter[column].Split('|')[floor];
        // Parts that aren't a pair of numbers are dropped, so a lone "0" asks for nothing.
        IEnumerable<List<int>> Quotas(string column) =>
            Cell(column).Split(';').Select(pair => pair.ToIntList(':')).Where(pair => pair.Count == 2);
    }

    /// <summary>So many different monsters of these types and levels.</summary>
    private sealed record Wish(string Column, string Name, int[] Types, int Lowest, int Highest, int Count);
}
