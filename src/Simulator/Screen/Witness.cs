namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>
/// Stands beside a player and writes down what he had and did at each decision. The same seed must give the same lines with
/// and without a screen: so no reward is lost or paid twice, and each button gives the answer that it stands for.
/// </summary>
internal sealed class Witness(IRunPlayer player) : IRunPlayer
{
    public List<string> Lines { get; } = [];

    /// <summary>The lines of the same run without a screen; none when the two have parted on purpose.</summary>
    public IReadOnlyList<string>? Expected { get; set; }

    /// <summary>All that the hero owns, except his life.</summary>
    public static string Holdings()
    {
        var (hero, floor) = (PlayerData.Instance.Hero, PlayerData.Instance.currentDung);
        return $"floor {floor?.level} kills {floor?.DungkillMonsterNum} level {hero.level}+{hero.exp}"
            + $" gold {hero.coin} meteors {hero.MeteorNum} life {hero.maxhp}"
            + $" cards {string.Join(',', hero.cards)}"
            + $" runes {string.Join(',', hero.EquipRunes)} skills {string.Join(',', hero.skills.Select(static skill => skill.id))}";
    }

    // What leaves no choice is no decision: the screen shows more of these, such as the score.
    public Answer Choose(Prompt prompt) =>
        prompt.Answers.ToList() is [var only]
            ? only
            : Note($"{prompt.GetType().Name} [{string.Join(", ", prompt.Answers)}]", player.Choose(prompt));

    public Answer Move(Exploration visit) =>
        Note($"at {visit.Here.x},{visit.Here.y} with {PlayerData.Instance.Hero.hp} and {visit.Moves.Count()} ways", player.Move(visit));

    public void PlayTurn(HeadlessBattle battle) => battle.PlayTurn(this);

    public BattleMove? NextMove(BattleDataCenter battle)
    {
        var move = player.NextMove(battle);
        string hands = $"{Ids(battle.BattleDataPlayer.cardHands)} against {Ids(battle.BattleDataMonster.cardHands)}";
        Write($"round {battle.CurrentRoundNum} {ScreenReading.FightByTheRules(battle)} "
            + $"| {hands}: {move?.Card?.config.id ?? move?.Skill?.Config.id}");
        return move;
    }

    public IReadOnlyCollection<BattleData_Card> ChooseCards(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count)
    {
        Write($"{count} of {Ids(offered)}");
        return player.ChooseCards(choice, offered, count);
    }

    private static string Ids(IEnumerable<BattleData_Card> cards) => string.Join(',', cards.Select(static card => card.config.id));

    private Answer Note(string question, Answer answer)
    {
        Write($"{question}: {answer}; {Holdings()}");
        return answer;
    }

    private void Write(string line)
    {
        if (Expected is not null)
        {
            ScreenFault.Compare(
                $"decision {Lines.Count} differs from the run without a screen",
                Expected.ElementAtOrDefault(Lines.Count) ?? "(the end)",
                line);
        }

        Lines.Add(line);
    }
}
