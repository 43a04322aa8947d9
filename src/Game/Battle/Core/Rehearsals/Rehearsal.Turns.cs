namespace Dusmere.Game;

using System;

/// <summary>The change of turns, as <see cref="BattleStepManager"/> and <see cref="MonsterAI"/> make it, without their waiting.</summary>
public sealed partial class Rehearsal
{
    private const int MostPlaysInTurn = 15;

    /// <summary>Ends the hero's turn, lets the monster play the hand that it shows, and opens the next; or stops where the battle is decided.</summary>
    public void EndTurn()
    {
        CloseTurn(Hero);
        if (!HasExtraTurn && !IsDecided)
        {
            PlayMonstersTurn();
        }

        if (!IsDecided)
        {
            HasExtraTurn = false;
            battle.BattleInfo.RoundOrNull = new BattleStepData_Round(battle.CurrentRoundNum + 1) { ERound = ERound.PlayerRound };
            battle.isPlayerRound = true;
            Hero.RegainAction();
            battle.Controllers.GetRoleAI(isTargetPlayer: true).ExecuteRoundDraw(isShufflingDeck: false, isRefilling: false);
            battle.Logic.Rehearse(new TimingWhenRoleStartTurn(Hero));
        }
    }

    /// <summary>Plays the first hand card that can be played, again and again: the monster's way, and a thoughtless hero's.</summary>
    public void PlayInOrder(BattleData_Role role, int most = MostPlaysInTurn, Action? afterEach = null)
    {
        for (int i = 0; i < most && !IsDecided && FirstPlayable(role) is { } card; i++)
        {
            Play(card, paid: null);
            afterEach?.Invoke();
        }
    }

    private BattleData_Card? FirstPlayable(BattleData_Role role)
    {
        foreach (var card in role.cardHands)
        {
            if (CanPlay(card))
            {
                return card;
            }
        }

        return null;
    }

    private void PlayMonstersTurn()
    {
        battle.BattleInfo.RoundOrNull = battle.BattleInfo.CurrentRound.Copy();
        battle.BattleInfo.CurrentRound.ERound = ERound.MonsterRound;
        battle.isPlayerRound = false;
        battle.Logic.Rehearse(new TimingWhenRoleStartTurn(Monster));
        Monster.RegainAction();
        PlayInOrder(Monster);
        if (!IsDecided)
        {
            MonsterAI.DropHand(Monster);
            CloseTurn(Monster);
        }
    }

    private void CloseTurn(BattleData_Role role)
    {
        battle.Events.Raise(new BattleEventBeforeEndTurnTiming(role.isPlayer));
        battle.Logic.Rehearse(new TimingWhenRoleEndTurn(role));
        if (!role.isPlayer && role.heroData.cardNum > 0)
        {
            battle.Controllers.GetRoleAI(isTargetPlayer: false).ExecuteRoundDraw(isShufflingDeck: false, isRefilling: true);
        }

        battle.Logic.Rehearse(new TimingAfterRoleEndTurn(role));
    }
}
