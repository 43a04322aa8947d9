namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// The table rows that battles play with, their cells read once: a thousand battles of one game parse each card one
/// time. Tests put rows of their own in with <see cref="Add(NewCard)"/> and its siblings.
/// </summary>
public sealed class BattleTables
{
    private readonly Dictionary<int, CardDefinition?> cards = [];
    private readonly Dictionary<int, BuffDefinition?> buffs = [];
    private readonly Dictionary<string, IntentionDefinition?> intentions = [];
    private readonly Dictionary<int, MonsterConfig> monsters = [];
    private readonly Dictionary<int, Skill> skills = [];
    private readonly Dictionary<int, List<int>> idsOfType = [];

    public static BattleTables Instance => GameContext.Current.Get<BattleTables>();

    public void Add(NewCard row) => cards[row.id] = new CardDefinition(row, this);

    public void Add(Buff row) => buffs[row.id] = new BuffDefinition(row, this);

    public void Add(Intention row) => intentions[row.proro_key_1] = new IntentionDefinition(row);

    public void Add(MonsterConfig row) => monsters[row.ID] = row;

    public void Add(Skill row) => skills[row.id] = row;

    public CardDefinition? Card(int id)
    {
        if (!cards.TryGetValue(id, out var card))
        {
            cards[id] = card = ConfigureManager.Instance.GetNewCard(id) is { } row ? new CardDefinition(row, this) : null;
        }

        return card;
    }

    public BuffDefinition? Buff(int id)
    {
        if (!buffs.TryGetValue(id, out var buff))
        {
            buffs[id] = buff = ConfigureManager.Instance.Getbuff(id) is { } row ? new BuffDefinition(row, this) : null;
        }

        return buff;
    }

    public IntentionDefinition? Intention(string key)
    {
        if (!intentions.TryGetValue(key, out var intention))
        {
            intentions[key] = intention = ConfigureManager.Instance.GetIntention(key) is { } row ? new IntentionDefinition(row) : null;
        }

        return intention;
    }

    public MonsterConfig? Monster(int id) => monsters.GetValueOrDefault(id) ?? ConfigureManager.Instance.GetMonster(id);

    public Skill? Skill(int id) => skills.GetValueOrDefault(id) ?? ConfigureManager.Instance.GetSkill(id);

    /// <summary>The one row of general settings.</summary>
    public DefaultConfigure Default { get; set; } = ConfigureManager.Instance.defaultConfig;

    /// <summary>Stands for a card of which nothing can be known: it has no type and no effect, and can't be played.</summary>
    internal CardDefinition UnknownCard => field ??= new CardDefinition(
        new NewCard { cardType = -1, Intentions = StringExtend.EmptyCell, Conditions = "AlwaysFail==1" }, this);

    public float ShufflePectRoundStart(int job) => ConfigureManager.Instance.GetPlayerConfig(job)?.shufflePectRoundStart ?? 0;

    /// <summary>All cards of a type, in the order of the table.</summary>
    public IReadOnlyList<int> CardIdsOfType(int cardType)
    {
        if (!idsOfType.TryGetValue(cardType, out var ids))
        {
            ids = idsOfType[cardType] = [];
            if (ConfigureManager.Instance.GetAllCard() is { } all)
            {
                ids.AddRange(all.Values.Where(row => row.cardType == cardType).Select(row => row.id));
            }

            ids.AddRange([.. cards.Where(added => added.Value?.Row.cardType == cardType).Select(added => added.Key).Except(ids)]);
        }

        return ids;
    }

    /// <summary>The intentions named in a cell, joined by "|"; keys without a row are left out.</summary>
    internal List<IntentionDefinition> Intentions(string cell)
    {
        var found = new List<IntentionDefinition>();
        foreach (string key in cell.ToParaList('|'))
        {
            if (Intention(key.Trim()) is { } intention)
            {
                found.Add(intention);
            }
        }

        return found;
    }
}
