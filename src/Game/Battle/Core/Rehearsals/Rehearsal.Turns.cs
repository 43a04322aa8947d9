namespace Dusmere.Game;

using System;

/// <summary>
/// Whole turns, as <see cref="BattleStepManager"/> and <see cref="MonsterAI"/> let them follow each other, without their waiting.
/// </summary>
public sealed partial class Rehearsal
{
    private const int MostPlaysInTurn = 15;
    private const int MostTurnsInARow = 3;

    /// <summary>
    /// Ends the hero's turn, lets the monster play the hand that it shows, and opens the next; or stops where the battle is decided.
    /// </summary>
    public void EndTurn()
    {
        var role = ChangeTurn(Hero);
        for (int turn = 0; role == Monster && !IsDecided && turn < MostTurnsInARow; turn++)
        {
            PlayInOrder(Monster);
            if (!IsDecided)
            {
                MonsterAI.DropHand(Monster);
                role = ChangeTurn(Monster);
            }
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

    private BattleData_Role ChangeTurn(BattleData_Role role)
    {
        battle.FinishTurn(role);
        SettleChoices();
        if (!IsDecided)
        {
            role = battle.TakeNextTurn(role, battle.BeginTurn);
            SettleChoices();
        }

        return role;
    }
}
