namespace Dusmere.Game.Tests;

using System;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>A fight of the game's own content in the real scene, on the headless host.</summary>
internal sealed class FightFixture : IDisposable
{
    /// <summary>Opens the fight and waits for the player's first turn.</summary>
    /// <param name="prepare">Changes the new hero before he enters: his cards, his life.</param>
    public FightFixture(Job_Type job = Job_Type.Warrior, int monster = 1101, int seed = 1, Action<HeroData>? prepare = null) =>
        Open(new SingleFight(job, monster, seed), prepare);

    public PlayedGame Game { get; } = new("EmptyScene");

    public HeadlessHost Host => Game.Host;

    public BattleView_FightScene Scene { get; private set; } = null!;

    public BattleDataCenter Battle { get; private set; } = null!;

    public BattleData_Role Hero => Battle.BattleDataPlayer;

    public BattleData_Role Monster => Battle.BattleDataMonster;

    public bool IsOver => Battle.BattleInfo.state == BattleState.BattleEnd;

    /// <summary>Goes on to another fight in the same game.</summary>
    public void Open(SingleFight fight, Action<HeroData>? prepare = null)
    {
        var entry = fight.Prepare();
        prepare?.Invoke(PlayerData.Instance.heroData!);
        BattleView_FightScene.FightNow(entry);
        Scene = BattleView_FightScene.Instance!;
        Battle = BattleDataCenter.Instance;
        Until(() => Battle.CurrentRoundNum > 0, "the first turn");
        this.CatchUp();
    }

    /// <summary>Plays a card as the hand does when it is dropped, and waits until all is shown.</summary>
    public void Play(BattleData_Card card)
    {
        Battle.Events.Raise(new BattleEventPlayerPlayCard(card));
        Settle();
    }

    /// <summary>Ends the turn, and waits until the monster has played and the next one has begun.</summary>
    public void EndTurn()
    {
        Battle.Events.Raise(new BattleEventPlayerRoundEnd());
        Settle();
    }

    /// <summary>Lets time pass until the screen has caught up with the rules, or the battle is over.</summary>
    public void Settle() => Until(() => Scene.Stage!.IsIdle || IsOver, "the screen to catch up");

    public void Until(Func<bool> isThere, string what, int seconds = 120)
    {
        for (int frames = 0; !isThere(); frames++)
        {
            Assert.True(
                frames < seconds * Engine.Host.FrameRate,
                $"Waited in vain for {what}; the replay is at {Scene.Replay.CurrentCaptureDataName}.");
            Host.Frame();
        }
    }

    public void Dispose() => Game.Dispose();
}
