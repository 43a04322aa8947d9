namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>
/// For scripts, which can read neither map nor hand. With <c>--prompter</c> the key F9 asks the sensible player, and pins an
/// unseen object to what he would touch next: <c>CueCard</c> is to be dragged up, <c>CueCell</c> tapped and its slip's button
/// pressed, <c>Cue</c> only tapped. It changes nothing of the game.
/// </summary>
public sealed class Prompter
{
    public const string Option = "prompter";

    private SensibleRunPlayer? player;
    private object? hero;
    private SceneObject? cue;

    private SensibleRunPlayer Player
    {
        get
        {
            // He remembers the houses of one run.
            player = hero == PlayerData.Instance.Hero ? player! : new SensibleRunPlayer(seed: 1);
            hero = PlayerData.Instance.Hero;
            return player;
        }
    }

    public static void SitDown() => GameLoop.Current.BeforeDraw += new Prompter().Listen;

    /// <summary>The part of a thing that the pointer meets at its middle; none when that is covered or off the screen.</summary>
    private static SceneObject? TouchedPart(SceneObject? thing) =>
        thing is not null && InputScript.PlaceOf(thing) is { X: > 0, Y: > 0 } place
        && place.X < Screen.Current.Width && place.Y < Screen.Current.Height && Picking.Current.Find(place).Object is { } hit
        && (InputScript.IsWithin(hit, thing) || hit == thing.Parent) ? hit : null;

    private void Listen()
    {
        if (!Input.Current.Take(Key.F9))
        {
            return;
        }

        cue?.Destroy();
        var (name, thing) =
            MapGenerator.Instance is { Visit: not null, playerAgent.IsWalking: false } map && map.Get<FindPath>()!.IsOpen ? OnMap(map)
            : BattleViewManager_Cards.Instance is { IsCardCanOpera: true, Choice.IsOpen: false } table
                && BattleView_FightScene.Instance is { Stage.IsIdle: true } ? InFight(table)
            : default;
        cue = TouchedPart(thing) is { } part ? new SceneObject(name, part) { Position = InputScript.MiddleOf(thing!) } : null;
    }

    private (string, SceneObject?) OnMap(MapGenerator map)
    {
        var visit = map.Visit;
        var move = Player.Move(visit);
        if (visit.CellOf(move) is not { } goal)
        {
            return ("Cue", InputScript.Find(visit.IsDoorOpen ? "BtnNextLevel" : "BtnChallengeBoss"));
        }

        // He looks round where he stands when the fog beside him is tapped.
        goal = goal == visit.Here && move.Verb == nameof(visit.WalkTo)
            ? visit.Map.Beside(goal).Find(static next => next.isSearched == 0) ?? goal
            : goal;
        var cell = visit.PathTo(goal).path.Append(goal).LastOrDefault(step => TouchedPart(map.NodeOf(step)!.Object) is not null);
        return (cell == goal && move.Verb != nameof(visit.WalkTo) ? "CueCell" : "Cue", cell is null ? null : map.NodeOf(cell)!.Object);
    }

    private (string, SceneObject?) InFight(BattleViewManager_Cards table) => Player.NextMove(BattleDataCenter.Instance) switch
    {
        { Card: { } card } =>
            ("CueCard",
                InputScript.Find($"Hand/Slot{table.Table.PlayerZone._Hand.Cards.TakeWhile(view => view.CardData != card).Count()}")),
        { Skill: { } skill } =>
            ("Cue", BattleUINew.Instance!.Object.GetAllBelow<SkillItem_Use>().FirstOrDefault(slot => slot.ActiveSkill == skill)?.Object),
        _ => ("Cue", InputScript.Find("BtnEndTurn")),
    };
}
