namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.Json;
using Dusmere.ProtoConfig;
using Xunit;
using static System.FormattableString;

/// <summary>A small battle in which card 99 is played with given effects, and which tells everything that they changed.</summary>
/// <remarks>
/// <code>
///           HP     action  mana  buffs      hand      deck, bottom first  grave
/// hero      30/40  3       5+2   2:4, 4:1   11 12 13  21 22 23 24         31 32 99   level 3, 10 gold, hand limit 5
/// monster   35/50  2       3     3:6, 2:1   41 42     51 52               61         stun meter of 100
/// </code>
/// That is after the hero has paid 1 action point and 1 mana for card 99, which keeps the numbers 2 and 3. Ids that end in
/// 1 are of type 0 and element 1 and cost 1; those in 2 of type 1 and element 2 and cost 2; 23 and 24 are of type 2 and cost
/// 1. Card 13 is of type 1 and costs 3 mana. 11 keeps a 2 and gives 1 gold, 12 keeps a 5 and is frozen, 21 is inherent.
/// 71, 72 and 75, the only one of type 50, lie nowhere. The player chooses the first cards offered, of any number two.
/// </remarks>
internal sealed class EffectScene : IDisposable
{
    private const string Tried = "Tried";

    private static readonly int[] Buffs = [1, 2, 3, 4, 233781, 233782];

    private static readonly FieldInfo RoleState =
        typeof(BattleData_Role).GetField("state", BindingFlags.Instance | BindingFlags.NonPublic)!;

    // What joins a role's state after these tells itself, by its own name.
    private static readonly FieldInfo[] Newer = [.. RoleState.FieldType.GetFields().ExceptBy(
        ("ConfigId HpLock AddHpLockAbs SubHpLockAbs Action Mp Mpt CanDrawCard IsDead IsStun HasExtraTurn ShufflePectRoundStart "
            + "ExtraCards DrawsSinceShuffle ForbidCardTypes TwiceCards").Split(' '), static field => field.Name)];

    private readonly BattleFixture game;
    private readonly int seed;
    private readonly List<BattleData_Card> original = [];
    private readonly List<string> happened = [];
    private int moves;

    /// <param name="effects">
    /// Those of card 99. With "+" in front, an effect is that of a buff that joins each of them instead; with "$", of a buff
    /// that joins the payment.
    /// </param>
    /// <param name="seed">Of both sources of chance.</param>
    /// <param name="isMonsterActing">The monster holds the card and the buff.</param>
    public EffectScene(IEnumerable<string> effects, int seed = 1, bool isMonsterActing = false)
    {
        this.seed = seed;
        game = new BattleFixture();
        WriteTables([.. effects]);
        game.Start();
        Lay(game.Player, hp: 30, action: isMonsterActing ? 3 : 4, [11, 12, 13], [21, 22, 23, 24], [31, 32], (2, 4), (4, 1));
        Lay(game.Enemy, hp: 35, action: isMonsterActing ? 3 : 2, [41, 42], [51, 52], [61], (3, 6), (2, 1));
        game.InHand(12).FrozenCount = 1;
        var actor = isMonsterActing ? game.Enemy : game.Player;
        game.Player.Mpt = 2;
        actor.Mpt++;
        game.Center.BuffLogic.AddBuffLayer(actor, 7, 1, null, isFromRune: false);
        Card = game.Give(actor, 99);
        original.Add(Card);
        Listen();
    }

    public BattleFixture Game => game;

    public BattleData_Card Card { get; }

    /// <summary>
    /// What effects change, in alphabetical order. The script lists them with blanks between; what stands before a "&gt;"
    /// only prepares the battle, and "then11" plays card 11 afterwards.
    /// </summary>
    /// <returns>
    /// New values ("hp=25", the monster's "m.hp=30", layers "b2=5", of a card "11.cost=0"); cards that came or went
    /// ("hand+21", "deck-21", on top "deck^21", at the bottom "deck_21"; a new card is 21'); the draws from both sources of
    /// chance; and what the player was asked or told.
    /// </returns>
    public static string Changes(string script, int seed, bool isMonsterActing = false)
    {
        string[] steps = script.Split(' ');
        string[] common = [.. steps.Take(Array.IndexOf(steps, ">")), "FunctionNULL", .. steps.Where(step => step == "then11")];
        var before = Play(common, seed, isMonsterActing);
        var after = Play([.. steps.Where(step => step != ">")], seed, isMonsterActing);
        var changes = Without(after.Facts, before.Facts);
        foreach (var (zone, cards) in after.Zones)
        {
            var old = before.Zones[zone];
            changes.AddRange(Without(old, cards).Select(card => $"{zone}-{card}"));
            changes.AddRange(Without(cards, old).Select(card => zone + PlaceOf(card, zone, cards, old) + card));
        }

        return InOrder(changes);
    }

    public static string InOrder(IEnumerable<string> facts) => string.Join(' ', facts.Order(StringComparer.Ordinal));

    public void Play(BattleData_Card card)
    {
        card.Role.PlayCard(card);
        game.Battle.Stage.Run();
    }

    public void Dispose() => game.Dispose();

    private static (List<string> Facts, Dictionary<string, List<string>> Zones) Play(string[] steps, int seed, bool isMonsterActing)
    {
        using var scene = new EffectScene(steps.Where(step => step != "then11"), seed, isMonsterActing);
        scene.Play(scene.Card);
        if (steps.Contains("then11"))
        {
            scene.Play(scene.game.InHand(11));
        }

        return ([.. scene.Facts()], scene.Zones().ToDictionary(zone => zone.Name, zone => zone.Cards.ConvertAll(scene.NameOf)));
    }

    private static List<string> Without(List<string> all, List<string> taken)
    {
        List<string> left = [.. all];
        taken.ForEach(item => left.Remove(item));
        return left;
    }

    private static string PlaceOf(string card, string zone, List<string> cards, List<string> old) =>
        !zone.EndsWith("deck", StringComparison.Ordinal) ? "+"
        : cards.IndexOf(card) > cards.FindLastIndex(old.Contains) ? "^"
        : cards.IndexOf(card) < cards.FindIndex(old.Contains) ? "_"
        : "+";

    private static IEnumerable<string> FactsOf(BattleData_Role role)
    {
        var hero = role.heroData;
        string values = Invariant($"""
            hp={hero.hp} maxHp={hero.maxhp} dead={role.IsDead} floor={role.hpLock} mayGain={role.AddHpLockAbs} mayLose={role.SubHpLockAbs}
            action={role.Action} maxAction={hero.action}
            mp={role.Mp} mpt={role.Mpt} baseMp={hero.mp} coin={hero.coin} psionic={hero.psionicNum}
            stun={hero.dizziness} maxStun={hero.maxDizziness} flee={hero.fleeRate:0.##}
            crit={hero.StandardCritalRate:0.##}/{hero.CurrentCritalRate:0.##} critFactor={hero.criticalDamage:0.##}
            ownCrit={hero.StandardIndependentCritalRate:0.##}/{hero.CurrentIndependentCritalRate:0.##}
            ownFactor={hero.IndependentCriticalDamage:0.##}
            draws={hero.cardNum} canDraw={role.CanDrawCard}
            shuffle={role.ShufflePectRoundStart} banned={string.Join(',', role.forbidCardTypes)}
            extraCopies={role.ExtraCards}
            """);
        return values.Split(' ', '\n').Concat(Buffs.Select(id => Invariant($"b{id}={role.getBuffLayer(id)}")))
            .Concat(Newer.Select(field => $"{field.Name}={JsonSerializer.Serialize(field.GetValue(RoleState.GetValue(role)))}"));
    }

    // Counting the turns of a cost uses them up, so it comes last.
    private static string[] FactsOf(BattleData_Card card)
    {
        string values = Invariant($"""
            cost={card.TempActionCost} mana={card.temp_ManaCost} value={card.SavedValue[1]}
            frozen={card.FrozenCount} banned={card.forbidCount}
            stays={card.NeedReserve} exiles={card.temp_isExile} owner={card.Role.NameEn()} actsFor={card.intentions[1].actionRole.NameEn()}
            """);
        int turns = Enumerable.Range(1, 9).FirstOrDefault(_ => card.RefreshActionCostBack());
        return [.. values.Split(' ', '\n'), Invariant($"turns={turns}")];
    }

    private void WriteTables(string[] effects)
    {
        foreach (int id in (int[])[11, 12, 13, 21, 22, 23, 24, 31, 32, 41, 42, 51, 52, 61, 71, 72, 75])
        {
            var row = game.Card(id, id == 11 ? "AddGold;1" : "FunctionNULL");
            (row.cardType, row.ElementsType, row.actionCost) = (id % 10) switch
            {
                1 => (0, 1, 1),
                2 => (1, 2, 2),
                5 => (50, 0, 1),
                _ => (2, 0, 1),
            };
            if (id == 13)
            {
                (row.cardType, row.costIconType, row.actionCost, row.manaCost) = (1, 1, 0, 3);
            }

            row.SavedValues = id switch { 11 => "2", 12 => "5", _ => "" };
            row.isInherentCard = id == 21 ? 1 : 0;
            game.Tables.Add(row);
        }

        var played = game.Card(99);
        (played.cardType, played.actionCost, played.manaCost, played.SavedValues) = (9, 1, 1, "2;3");
        played.Intentions = string.Join('|', effects.Where(effect => effect[0] is not ('+' or '$')).Select(TriedIntention));
        game.Tables.Add(played);
        Array.ForEach(Buffs, id => game.Buff(id));
        game.Buff(7, [.. effects.Where(effect => effect[0] is '+' or '$').Select(JoiningIntention)]);
        (game.Hero.level, game.Hero.coin, game.Hero.maxHandCard, game.Hero.IndependentCriticalDamage) = (3, 10, 5, 2);
    }

    // "Damage;5@Enemy#NO_CRIT" gives the intention a type.
    private string TriedIntention(string effect)
    {
        string[] parts = effect.Split('#');
        var row = game.Intention(parts[0]);
        row.intentionType.AddRange(parts[0] == "FunctionNULL" ? [] : [Tried, .. parts[1..]]);
        game.Tables.Add(row);
        return row.proro_key_1;
    }

    private Intention JoiningIntention(string effect)
    {
        var row = game.Intention(effect[1..], "WhenRoleRaiseIntention", "All", priority: -1);
        string timing = effect[0] == '+' ? Tried : "PlayCardCost";
        row.conditions.Add(IntentionDataConditionBase.ParseIntentionCondition("IntentionType##" + timing));
        game.Tables.Add(row);
        return row;
    }

    private void Lay(BattleData_Role role, int hp, int action, int[] hand, int[] deck, int[] grave, params (int Id, int Layers)[] buffs)
    {
        (role.heroData.hp, role.Action) = (hp, action);
        foreach (var (zone, ids) in new[] { (role.cardHands, hand), (role.cardDecks, deck), (role.cardGraves, grave) })
        {
            zone.Clear();
            zone.AddRange(ids.Select(id => BattleData_Card.CreateCard(id, role)!));
            original.AddRange(zone);
        }

        role.ClearAllBuff();
        Array.ForEach(buffs, buff => game.Center.BuffLogic.AddBuffLayer(role, buff.Id, buff.Layers, null, isFromRune: false));
    }

    private void Listen()
    {
        RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
        GlobalRandom.Current.Seed(-seed);
        var events = game.Center.Events;
        events.AddListener<BattleEventAddCardTranslateCmd>(_ => moves++);
        events.AddListener<BattleEventRecordDiscardCard>(e => happened.Add("discarded:" + NameOf(e.Card)));
        events.AddListener<BattleEventShowStolenCard>(e => happened.Add("heldUp:" + NameOf(e.Card)));
        events.AddListener<BattleEventGetAnotherRound>(e => happened.Add(e.m_IsPlayer ? "again" : "m.again"));
        game.Battle.Stage.Listener = command => happened.AddRange(command switch
        {
            StrikeCommandDrawCardNoCardInternal notice => ["told:" + notice.Key],
            StrikeCommandBubble bubble => [Invariant($"said:{bubble.TextKey},{bubble.SoundKey},{bubble.Level}")],
            StrikeCommandExcuteSkillCanUse skills => [skills.SkillCanUse ? "skillsFree" : "skillsLocked"],
            StrikeCommandFlashCardById flash => flash.Sendto.ConvertAll(card => "flash:" + NameOf(card)),
            StrikeCommandHideElementBall => ["ballHidden"],
            StrikeCommandIntentionFinish => ["finish"],
            StrikeCommandRebirth => ["reborn"],
            _ => [],
        });
        game.Battle.Stage.Chooser = (command, offered, count) =>
        {
            var desc = command.GetDesc();
            happened.Add(Invariant($"{desc.Key}({desc.Argument}):")
                + string.Join(',', offered.Select(NameOf).Order(StringComparer.Ordinal)));
            return [.. offered.Take(count == int.MaxValue ? 2 : count)];
        };
    }

    // The view reads all of this off a picture.
    private void CheckPicture()
    {
        var picture = Util_BattleDataCopy.CopyData(game.Center);
        Assert.Equal(FactsOf(game.Player), FactsOf(picture.BattleDataPlayer));
        Assert.Equal(FactsOf(game.Enemy), FactsOf(picture.BattleDataMonster));
    }

    private string NameOf(BattleData_Card card) => Invariant($"{card.config.id}{(original.Contains(card) ? "" : "'")}");

    private IEnumerable<(string Name, List<BattleData_Card> Cards)> Zones() =>
        from role in new[] { game.Player, game.Enemy }
        from zone in new[] { ("hand", role.cardHands), ("deck", role.cardDecks), ("grave", role.cardGraves), ("exile", role.cardDeserts) }
        select ((role.isPlayer ? "" : "m.") + zone.Item1, zone.Item2);

    private List<string> Facts()
    {
        var record = game.Center.BattleRecordManager;
        var result = game.Center.Result;
        CheckPicture();
        List<string> facts = [.. happened, .. FactsOf(game.Player), .. FactsOf(game.Enemy).Select(fact => "m." + fact)];
        facts.AddRange(Invariant($"stuns={record.GetStunCount()} exp={result.rewardExpNum} escaped={result.isEscape} moves={moves}")
            .Split(' '));
        facts.Add(Invariant($"seeded={DrawsBefore(RandManager.Instance.SysRandom.NextDouble(), seed)}"));
        facts.Add(Invariant($"unseeded={DrawsBefore(GlobalRandom.Current.Value, -seed)}"));
        foreach (var card in original.Union(Zones().SelectMany(zone => zone.Cards)))
        {
            // Of a new card only what differs from its row is worth telling.
            string[] usual = original.Contains(card)
                ? []
                : FactsOf(BattleData_Card.CreateCard(card.config.id, game.Center.Locate(card).Role)!);
            facts.AddRange(FactsOf(card).Except(usual).Select(fact => NameOf(card) + "." + fact));
        }

        return facts;

        static int DrawsBefore(double next, int seed)
        {
            var source = new SeededRandom(seed);
            return Enumerable.Range(0, 99).First(_ => (float)source.NextDouble() == (float)next);
        }
    }
}
