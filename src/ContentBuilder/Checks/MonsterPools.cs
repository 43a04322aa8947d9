namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Does every floor, at every difficulty, find the monsters and bosses that its chapter asks for?</summary>
internal sealed class MonsterPools : ICheck
{
    private const int AnyScene = 0;
    private const int BossFloor = 5;

    private readonly HashSet<string> told = [];

    public void Run(ContentTables tables, BuildContext context)
    {
        var monsters = tables.Rows<MonsterConfig>().Select(entry => entry.Row).ToList();
        var difficulties = tables.Rows<GameDifficulty>().ToDictionary(entry => entry.Row.level, entry => entry.Row);
        foreach (var (chapter, source) in tables.Rows<ChapterConfig>())
        {
            string[] controls = [chapter.MonsterControl1, chapter.MonsterControl2, chapter.MonsterControl3, chapter.MonsterControl4];
            var bossLevels = chapter.bosslv.ToIntList('|');
            string[] hidden = chapter.InvisibleMonsterControl.Split('|');
            var ranges = chapter.monRng.Split('|').Select(range => range.ToIntList(';')).ToList();
            for (int difficulty = 0; difficulty < controls.Length; difficulty++)
            {
                var scenes = (difficulties.GetValueOrDefault(difficulty)?.sceneLevel ?? chapter.sceneLevel).ToIntList(';');
                string[] floors = controls[difficulty].Split('|');
                for (int floor = 0; floor < scenes.Count && floor < floors.Length && floor < bossLevels.Count && floor < hidden.Length && floor < ranges.Count && ranges[floor].Count == 2; floor++)
                {
                    var place = source.PlaceOf("MonsterControl" + (difficulty + 1));
                    foreach (int scene in scenes[floor] == AnyScene ? [1, 2, 3, 4] : new[] { scenes[floor] })
                    {
                        var here = monsters.Where(monster => monster.map.ToIntList(';').Contains(scene) && monster.Chapter.ToIntList(';').Contains(difficulty + 1)).ToList();
                        foreach (var quota in floors[floor].Split(';').Select(pair => pair.ToIntList(':')).Where(pair => pair.Count == 2 && scene != BossFloor))
                        {
                            Expect(context.Report, place, scene, difficulty, $"ordinary monsters of level {quota[0]}", quota[1], here.Count(monster => monster.type == 0 && monster.level == quota[0]));
                        }

                        foreach (var quota in hidden[floor].Split(';').Select(pair => pair.ToIntList(':')).Where(pair => pair.Count == 2))
                        {
                            Expect(context.Report, place, scene, difficulty, $"hidden monsters of level {quota[0]}", 1, here.Count(monster => monster.type == 3 && monster.level == quota[0]));
                        }

                        var (low, high) = (ranges[floor][0], ranges[floor][1]);
                        Expect(context.Report, place, scene, difficulty, $"mimics of level {low} to {high}", 1, here.Count(monster => monster.type == 4 && monster.level >= low && monster.level <= high));

                        bool hasTwoBosses = Enumerable.Range(1, difficulty).Any(level => difficulties.GetValueOrDefault(level)?.effect.Contains("OpenTwoBoss") == true);
                        Expect(context.Report, place, scene, difficulty, $"bosses of level {bossLevels[floor]}", hasTwoBosses ? 2 : 1, here.Count(monster => monster.type is 1 or 2 && monster.level == bossLevels[floor]));
                    }
                }
            }
        }
    }

    private void Expect(Report report, Place place, int scene, int difficulty, string what, int needed, int found)
    {
        if (found < needed && told.Add($"{scene} {what}"))
        {
            report.Warning(place, $"scene {scene} needs {needed} {what} at difficulty {difficulty} and has {found}");
        }
    }
}
