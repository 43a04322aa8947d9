namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Dusmere.RandomEvents.Effect;

/// <summary>
/// Is given every fight and does anything else by chance, so he sees in minutes what a player sees in months. He notes it.
/// </summary>
internal sealed class Tourist(int seed) : RandomRunPlayer(seed)
{
    private RandomEventRunTime? story;

    public List<(int Story, int Floor)> Stories { get; } = [];

    public List<int> Monsters { get; } = [];

    /// <summary>A story has called or exchanged monsters; these are drawn without regard to those that the floor has had.</summary>
    public bool HasSummoned { get; private set; }

    /// <summary>The runes with which he began; they are kept apart from those that he finds.</summary>
    public HashSet<int> StartRunes { get; } = [];

    public HashSet<(int Page, int Button)> Pressed { get; } = [];

    /// <summary>The skills and potions that he has carried into a fight.</summary>
    public HashSet<int> Skills { get; } = [];

    private static PlayerData Run => PlayerData.Instance;

    public override Answer Choose(Prompt prompt)
    {
        // Chance alone would hardly ever bring three keys to the last page.
        if (prompt is CardOfferPrompt offer and not CardRemovalPrompt && offer.CardsResult.Contains(Run.Hero.keyCardId))
        {
            return offer.Answers.First(answer => answer.Id == Run.Hero.keyCardId);
        }

        var chosen = base.Choose(prompt);
        if (prompt is RandomEventBaseUIManager told && told.GetRuntime() is { } page)
        {
            NoteStory(RandomEventsManager.Instance.GetCurrentRunTime()!);
            int button = prompt is RandomEventWorshipCardUIManager { WantsCard: true } ? 1 : chosen.Id;
            Pressed.Add((page.storyBoardPtt.ID, button));
            HasSummoned |= page.GetChoiceGroups().ElementAtOrDefault(button)?.Choices
                .Exists(outcome => outcome.Effects.Any(effect => effect is SummonMonsters or RefreshMonster)) == true;
        }

        return chosen;
    }

    public override Answer Move(Exploration visit) =>
        visit.Floor.keyMonsterId != 0
        && visit.Moves.FirstOrDefault(move =>
            move.Verb == nameof(visit.Fight) && MapDataExtern.IsKeyMonster(visit.CellOf(move)!)) is { Give: not null } key
            ? key
            : base.Move(visit);

    public override void PlayTurn(HeadlessBattle battle)
    {
        Monsters.Add(battle.Center.Fight.MonsterId);
        StartRunes.UnionWith(Run.Job.startRune);
        Skills.UnionWith(battle.Center.Skills.Slots.Select(skill => skill.Config.id));
        battle.Center.ProcessBattleResult(isWin: true);
    }

    // A house that he has left and enters again tells nothing twice.
    private void NoteStory(RandomEventRunTime now)
    {
        bool isHouse = RandomEventsManager.Instance.GetRandomEvent(now.Id)!.isRandomEventBuilding == RandomEventsManager.HousePool;
        if (!ReferenceEquals(now, story) && !(isHouse && Stories.Contains((now.Id, Run.Floor.level))))
        {
            Stories.Add((now.Id, Run.Floor.level));
        }

        story = now;
    }
}
