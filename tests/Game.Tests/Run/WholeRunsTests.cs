namespace Dusmere.Game.Tests.Run;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class WholeRunsTests
{
    public static TheoryData<GameMode, int> Tales => new()
    {
        { GameMode.NormalMode, 0 }, { GameMode.NormalMode, 1 }, { GameMode.NormalMode, 2 }, { GameMode.NormalMode, 3 },
        { GameMode.ChallengeMode, 0 }, { GameMode.FlipMode, 0 },
    };

    [Theory]
    [MemberData(nameof(Tales))]
    public void A_hero_who_wins_every_fight_clears_the_chapter_whatever_else_he_does(GameMode mode, int difficulty)
    {
        for (int seed = 0; seed < Repeats.Of(20); seed++)
        {
            using var game = new RunGame(seed, new Invincible(seed));
            RunRoads.Begin(Job_Type.Warrior, difficulty, mode);

            game.Headless.Play();

            Assert.True(game.Headless.IsCleared, $"seed {seed}");
            Assert.Equal((1, GameMode.NormalMode), (AccountDataManager.Instance.AccountData.passAllChapterNum, DataCenter.Instance.NowGameMode));
        }
    }

    /// <summary>Wins each battle in its first turn, and does anything at all outside.</summary>
    private sealed class Invincible(int seed) : RandomRunPlayer(seed)
    {
        public override void PlayTurn(HeadlessBattle battle) => battle.Center.ProcessBattleResult(isWin: true);
    }
}
