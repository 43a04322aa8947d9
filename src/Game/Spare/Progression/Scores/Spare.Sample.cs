/*
 * Shows the windows that end a run with made-up results, so that each outcome can be looked at by
 * itself. The base class prepares the hero and supplies the score, and Fill hands a window what
 * its OnStarted will read. A variant changes only what differs, such as IsWin or a reward row.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>A long run is over. Every button of these windows leaves the scene.</summary>
internal abstract class SettlementSample<T> : WindowSample<T> where T : Window
{
    public override SampleStage Stage => SampleStage.Run;

    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected static ScoreData Kills => new() { monsterNum = 17, bossNum = 3, killEndBossNum = 1 };

    protected override void Prepare() => SampleHero.Season();
}

internal class UIClearningSucceedSample : SettlementSample<UIClearningSucceed>
{
    protected virtual bool IsWin => true;

    protected override void Fill(UIClearningSucceed window) =>
        (window.scoreData, window.chapter, window.IsWin) =
            (Kills, PlayerData.Instance.currentChapter, IsWin);
}

internal sealed class LostRunSettledSample : UIClearningSucceedSample
{
    protected override bool IsWin => false;
}

/// <summary>After the bill the hero's figures run back, and the sheet of progress comes.</summary>
internal sealed class RunUnwoundSample : UIClearningSucceedSample
{
    protected override void Fill(UIClearningSucceed window)
    {
        base.Fill(window);
        // The count back lasts about three seconds, so begun at 1 it is over near 4, before the
        // sheet comes at 5.
        TimerManager.Instance.addDelayTimerf(1, _ => window.ResetHeroArea(), window);
        TimerManager.Instance.addDelayTimerf(5, _ => window.ShowProgress(), window);
    }
}

internal sealed class UIClearningPanelSample : SettlementSample<UIClearningPanel>
{
    protected override void Fill(UIClearningPanel window)
    {
        window.scoreData = Kills;
        // Cleared first, so that filling again does not pile up the same five entries.
        PlayerData.Instance.Job.plotProgress.Clear();
        PlayerData.Instance.Job.plotProgress.AddRange([1, 2, 3, 4, 5]);
    }
}

internal sealed class UIClearingChallengeSample : SettlementSample<UIClearingChallenge>
{
    protected override void Fill(UIClearingChallenge window) => (window.IsWin, window.RewardId) = (true, 1);
}

/// <summary>
/// Sets nothing, so IsWin stays false and RewardId 0: the window opens on its losing part.
/// </summary>
internal sealed class LostChallengeSample : SettlementSample<UIClearingChallenge>;

/// <summary>The reward is a card; no row of the tables has one.</summary>
internal sealed class ChallengeWonCardSample : SettlementSample<UIClearingChallenge>
{
    protected override void Fill(UIClearingChallenge window)
    {
        var card = SampleCards.Wordy;
        var row = new ProtoConfig.ChallengeDrop { ID = 99, name = card.name, isCardPrefab = 1, toCardId = card.id };
        // The window looks its reward up by id in this table, so the row must be there before it
        // starts. TryAdd keeps the row of an earlier showing.
        ConfigureManager.Instance.GetAllChallengeDrops().TryAdd(row.ID, row);
        (window.IsWin, window.RewardId) = (true, row.ID);
    }
}
