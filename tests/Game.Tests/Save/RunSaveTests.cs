/*
 * Checks where runs and their checkpoints are stored, and what happens to records that can't be
 * written or read. JobDataIO picks the key and saves through DataCenter into the current
 * Preferences. Each test of runs enters a GameContext of its own first, so that it looks at its
 * own store; the last one calls DataCenter.Deserize alone.
 */
namespace Dusmere.Game.Tests;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class RunSaveTests
{
    /// <summary>
    /// In normal mode the asked mode picks the slot. In challenge mode it makes no difference: both
    /// cases end in the challenge slot.
    /// </summary>
    [Theory]
    [InlineData(GameMode.NormalMode, GameMode.NormalMode, "AndroidTest_201912_Hero_Warrior")]
    [InlineData(GameMode.NormalMode, GameMode.FlipMode, "AndroidTest_201912_Hero_FlipMode")]
    [InlineData(GameMode.ChallengeMode, GameMode.FlipMode, "AndroidTest_201912_Hero_Chanllenge")]
    [InlineData(GameMode.ChallengeMode, GameMode.NormalMode, "AndroidTest_201912_Hero_Chanllenge")]
    public void The_current_mode_leads_to_its_slot(GameMode current, GameMode asked, string key)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        DataCenter.Instance.ChangeGameMode(current);

        JobDataIO.Save(new JobData { jobType = 1 }, asked);

        Assert.Equal([key], Preferences.Current.Keys);
    }

    [Fact]
    public void Checkpoints_lie_beside_their_run_and_share_nothing_with_it()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var run = new JobData { jobType = 11, _hero = new HeroData { job = 11, hp = 30, view = 1 } };

        JobDataIO.SaveMapStart(run);
        JobDataIO.SaveBeforeBattle(run);
        // Changes the run after both saves. The checkpoints must still give 30, so they have to be
        // copies and not references to this hero.
        run._hero.hp = 1;

        Assert.True(DataCenter.Instance.HasData("AndroidTest_201912_Hero_11mapStart"));
        Assert.True(DataCenter.Instance.HasData("AndroidTest_201912_Hero_11_BeforeBatlle"));
        Assert.Equal(30, JobDataIO.ReadJobDataMapStart((Job_Type)11)?._hero?.hp);
        Assert.Equal(30, JobDataIO.ReadJobDataBeforeBattle((Job_Type)11)?._hero?.hp);
    }

    [Fact]
    public void A_record_that_cannot_be_written_leaves_the_last_one()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var run = new JobData { jobType = 1, _dungLevel = 4 };
        JobDataIO.Save(run, GameMode.NormalMode);

        // A null chapter can't be serialized. The second save has to give up without throwing and
        // before it replaces the record of the first.
        run._chapters.Add(null!);
        JobDataIO.Save(run, GameMode.NormalMode);

        Assert.Equal(4, JobDataIO.ReadJobData(Job_Type.Warrior)?._dungLevel);
    }

    [Theory]
    [InlineData(" ", 0)]
    [InlineData("CAE", null)]
    [InlineData("CP8=", null)]
    public void Blank_text_is_an_empty_record_and_damaged_text_fails(string text, int? level)
    {
        // A null level stands for a text that must fail. "CAE" has three characters where base64
        // needs groups of four, while "CP8=" passes that step and fails in the record itself, so
        // any type of exception is accepted.
        if (level is { } expected)
        {
            Assert.Equal(expected, DataCenter.Deserize<Chapter>(text).level);
        }
        else
        {
            Assert.ThrowsAny<Exception>(() => DataCenter.Deserize<Chapter>(text));
        }
    }
}
