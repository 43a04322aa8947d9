namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// "What if I played this, then that, and ended my turn?" Whole turns are played on the battle by its own rules, heard by
/// nobody, and undone when the rehearsal is disposed.
/// </summary>
/// <remarks>
/// It tells nothing that a player couldn't work out: both decks are put in an imagined order first, and all chance comes from
/// the caller's seed. Nobody dies in it; <see cref="IsDecided"/> says when somebody would.
/// </remarks>
public sealed partial class Rehearsal : IDisposable
{
    private readonly BattleDataCenter battle;
    private readonly IBattlePlayer chooser;
    private readonly Queue<StrikeCommandSelectCardBreakFlow> choices = new();
    private readonly CardSimulateResult price = new();
    private readonly Bookmark start;

    /// <param name="battle">At a moment when the hero may move.</param>
    /// <param name="chooser">Makes the hero's choices of cards.</param>
    /// <param name="seed">Decides the imagined order of the decks, and all chance.</param>
    public Rehearsal(BattleDataCenter battle, IBattlePlayer chooser, int seed)
    {
        (this.battle, this.chooser) = (battle, chooser);
        battle.Preview.Start();
        battle.Rehearsal = this;
        battle.Logic.StartRehearsal();
        start = Mark();
        ImagineDecks(seed);
    }

    public BattleData_Role Hero => battle.BattleDataPlayer;

    public BattleData_Role Monster => battle.BattleDataMonster;

    public bool IsDecided => Hero.heroData.hp <= 0 || Monster.heroData.hp <= 0;

    /// <summary>A moment to come back to. Bookmarks end in the reverse order of their making.</summary>
    public Bookmark Mark() => new(battle);

    /// <summary>Another guess at the order of both decks, and other luck.</summary>
    public void ImagineDecks(int seed)
    {
        Reseed(seed);
        Shuffle(Hero.cardDecks);
        Shuffle(Monster.cardDecks);
    }

    /// <summary>Two courses that have drawn different numbers have the same luck again from here.</summary>
    public void Reseed(int seed) => battle.Random.Scratch = (uint)seed;

    /// <summary>By the costs on its face.</summary>
    public bool CanPlay(BattleData_Card card) => CanPlay(card, card.config.manaCost < 0 ? 0 : card.temp_ManaCost);

    /// <summary>Also when it lacks mana, but a buff changes what cards cost while they are paid: only trying tells.</summary>
    public bool MayPlay(BattleData_Card card) => CanPlay(card) || (card.Role.buffs.Exists(ChangesManaCosts) && CanPlay(card, mana: 0));

    public bool CanUse(BattleData_Skill skill) => battle.Skills.IsAffordable(skill) && skill.IsFit();

    /// <summary>Plays a hand card. False when the rules would refuse it: then only going back makes sense.</summary>
    public bool TryPlay(BattleData_Card card)
    {
        int mana = card.Role.MpAll;
        if (!MayPlay(card))
        {
            return false;
        }

        price.InitValue(card.Role.isPlayer);
        Play(card, price);
        return price.mpCost <= mana;
    }

    public bool TryUse(BattleData_Skill skill)
    {
        if (!CanUse(skill))
        {
            return false;
        }

        Hero.Action -= skill.Config.actionCost;
        Hero.ReduceMpAll(int.Max(0, skill.Config.manaCost));
        battle.Logic.Rehearse(skill);
        return true;
    }

    /// <summary>After layers were changed by hand: buffs that cap or count others catch up. None learns which was changed.</summary>
    public void SettleBuffs(BattleData_Role role) => battle.Logic.Rehearse(new TimingAfterBuffAdded(role, null, buffId: 0));

    public void Dispose()
    {
        start.Dispose();
        battle.Logic.EndRehearsal();
        battle.Rehearsal = null;
        battle.Preview.End();
    }

    internal void NoteChoices(IReadOnlyList<BaseBattleStrikeCommand> commands)
    {
        for (int i = 0; i < commands.Count; i++)
        {
            if (commands[i] is StrikeCommandSelectCardBreakFlow choice)
            {
                choices.Enqueue(choice);
            }
        }
    }

    internal void ForgetChoices() => choices.Clear();

    internal void SettleChoices()
    {
        var rules = new CardChoices(battle);
        while (choices.TryDequeue(out var choice))
        {
            var offered = CardChoices.Prepare(choice);
            if (rules.IsPlayerNeeded(choice, offered))
            {
                choice.DealDataAfterOpera(offered, chooser.ChooseCards(choice, offered, choice.NeedSelectNum));
            }
            else
            {
                rules.RandomSelecCard(choice, offered);
            }
        }
    }

    private static bool ChangesManaCosts(BattleData_Buff buff) => Array.Exists(
        buff.intentions, static intention => intention.FunctionsParsing is [{ Function: FunctionLogicAddCardManaCost }]);

    private bool CanPlay(BattleData_Card card, int mana)
    {
        (price.actionCost, price.mpCost) = (0, mana);
        return card.intentions.Length > 0 && !card.IsShortOfAction && card.IsCanPlay(card.Role, price).IsCanPlay();
    }

    private void Play(BattleData_Card card, CardSimulateResult? paid)
    {
        // Snapshots share the record of the round, so each play gets a new one.
        var round = battle.BattleInfo.RoundOrNull = battle.BattleInfo.CurrentRound.Copy();
        round.Record(card, card.Role.isPlayer);
        card.eLeaveHandType = ELeaveHandType.PLAYED;
        battle.Logic.Rehearse(card, paid);
    }

    // Sorted first: nothing of the true order may shine through.
    private void Shuffle(List<BattleData_Card> deck)
    {
        deck.Sort(static (a, b) => a.id.CompareTo(b.id));
        for (int i = deck.Count - 1; i > 0; i--)
        {
            int j = battle.Random.Range(0, i + 1);
            (deck[i], deck[j]) = (deck[j], deck[i]);
        }
    }
}
