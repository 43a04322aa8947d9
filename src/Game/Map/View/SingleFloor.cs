namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A new run that begins on any floor, for those who work on the game: what <c>--floor</c> opens.</summary>
public sealed record SingleFloor(
    int Level = 1, int Difficulty = 0, int Seed = 1, Job_Type Job = Job_Type.Warrior, GameMode Mode = GameMode.NormalMode)
{
    /// <summary>Reads FLOOR[:DIFFICULTY[:SEED]].</summary>
    public static SingleFloor Parse(string text)
    {
        var numbers = text.ToIntList(':');
        return numbers.Count == text.Split(':').Length
            && numbers is [>= 1 and <= ChapterDataExtern.LastPage] or [>= 1 and <= ChapterDataExtern.LastPage, >= 0 and <= 3, ..]
            ? new SingleFloor(numbers[0], numbers.ElementAtOrDefault(1), numbers.Skip(2).FirstOrDefault(1))
            : throw new FormatException($"A floor is FLOOR[:DIFFICULTY[:SEED]], from 1 to {ChapterDataExtern.LastPage}, not \"{text}\".");
    }

    /// <summary>Shows the floor at once. The game's managers are up by now.</summary>
    public void Enter()
    {
        Begin();
        GameLoop.Current.Scenes.LoadNow(LevelManager.ExploreScene);
    }

    /// <summary>Begins the run without a screen.</summary>
    public void Begin()
    {
        Guide.GuideManager.Instance.PassOverEverything();
        GlobalRandom.Current.Seed(Seed);
        var screen = RunStage.Current;
        RunStage.Current = new InstantRunStage();
        RunRoads.Begin(Job, Difficulty, Mode);
        RunStage.Current = screen;

        var chapter = PlayerData.Instance.currentChapter!;
        if (Level > chapter.dungeons.Count)
        {
            ChapterDataExtern.AddDungeonLevel4(chapter, Difficulty);
        }

        chapter.level = Level;
        PlayerData.Instance.SetNormalData();
    }
}
