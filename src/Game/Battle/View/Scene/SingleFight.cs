namespace Dusmere.Game;

using System;
using System.Globalization;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>One fight of a new hero, for those who work on the game: what <c>--fight JOB:MONSTER[:SEED]</c> opens.</summary>
public sealed record SingleFight(Job_Type Job, int Monster, int Seed = 1)
{
    /// <summary>The job is a number or a name: "1:1101", "samurai:2901:7".</summary>
    public static SingleFight Parse(string text)
    {
        string[] parts = text.Split(':');
        int seed = 1;
        return parts.Length is 2 or 3
            && Enum.TryParse(parts[0], ignoreCase: true, out Job_Type job)
            && int.TryParse(parts[1], CultureInfo.InvariantCulture, out int monster)
            && (parts.Length == 2 || int.TryParse(parts[2], CultureInfo.InvariantCulture, out seed))
            ? new SingleFight(job, monster, seed)
            : throw new FormatException($"A fight is JOB:MONSTER[:SEED], not \"{text}\".");
    }

    /// <summary>Makes the hero and seeds all chance. The game's managers are up by now.</summary>
    public BattleFight Prepare()
    {
        if (ConfigureManager.Instance.GetPlayerConfig((int)Job) is null || ConfigureManager.Instance.GetMonster(Monster) is null)
        {
            throw new FormatException($"There is no hero {Job}, or no monster {Monster}.");
        }

        Guide.GuideManager.Instance.PassOverEverything();
        var record = new JobData { jobType = (int)Job };
        JobDataExtern.CreateHeroData(record, 0);
        PlayerData.Instance.PointAt(record);
        RandManager.Instance.replaceSysRandom(new SeededRandom(Seed));
        GlobalRandom.Current.Seed(Seed);
        return new BattleFight(Monster);
    }
}
