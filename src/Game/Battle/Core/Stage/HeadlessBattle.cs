namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>A whole battle without a screen, for tests, simulations and measurements. The run's hero fights.</summary>
public sealed class HeadlessBattle : IDisposable
{
    private const int MostMovesInTurn = 50;

    public HeadlessBattle(BattleFight fight)
    {
        Center = BattleDataCenter.Instance;
        Center.Fight = fight;
        Stage = (InstantStage)Center.Stage;
        try
        {
            BattleBootstrap.Build(Center);
        }
        catch
        {
            // Half a battle must not listen in on the next one.
            Dispose();
            throw;
        }
    }

    public BattleDataCenter Center { get; }

    public InstantStage Stage { get; }

    public bool IsOver => Center.BattleInfo.state == BattleState.BattleEnd;

    public bool IsWon => Center.Result.isWin == 1;

    /// <summary>Deals the opening hands and opens the first turn.</summary>
    public void Start()
    {
        BattleOpening.Open(Center);
        Stage.Run();
    }

    /// <summary>The hand cards that can be played now, each with a fresh preview.</summary>
    public List<BattleData_Card> GetPlayableCards()
    {
        var playable = new List<BattleData_Card>();
        foreach (var card in Center.BattleDataPlayer.GetHandCardCopy())
        {
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (card.Result.IsCanPlay())
            {
                playable.Add(card);
            }
        }

        return playable;
    }

    public void Play(BattleData_Card card)
    {
        Center.Events.Raise(new BattleEventPlayerPlayCard(card));
        Stage.Run();
    }

    /// <summary>The skills and potions that can be used now.</summary>
    public List<BattleData_Skill> GetUsableSkills() =>
        [.. Center.Skills.Slots.Where(skill => Center.Skills.Check(skill) == SkillCheck.Usable)];

    public SkillCheck Use(BattleData_Skill skill)
    {
        var answer = Center.Skills.ExcuteSkillRelease(skill);
        Stage.Run();
        return answer;
    }

    /// <summary>Ends the player's turn; afterwards the monster has played, and the next turn has begun.</summary>
    public void EndTurn()
    {
        Center.Events.Raise(new BattleEventPlayerRoundEnd());
        Stage.Run();
    }

    /// <summary>
    /// Lets a player make his moves and choices, and ends his turn. Who falls by his own card and rises again has begun a new one: that is
    /// the next call's.
    /// </summary>
    public void PlayTurn(IBattlePlayer player)
    {
        Stage.Chooser = player.ChooseCards;
        int round = Center.CurrentRoundNum;
        for (int i = 0; i < MostMovesInTurn && IsSameTurn() && player.NextMove(Center) is { } move; i++)
        {
            if (move.Card is { } card)
            {
                Play(card);
            }
            else
            {
                Use(move.Skill!);
            }
        }

        if (IsSameTurn())
        {
            EndTurn();
        }

        bool IsSameTurn() => !IsOver && Center.CurrentRoundNum == round;
    }

    public void Dispose() => BattleBootstrap.TearDown(Center);
}
