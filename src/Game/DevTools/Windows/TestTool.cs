/*
 * Shows a fighter of the running battle in three lists, attributes, hand and buffs, with a details
 * pane for one card or buff. A tab calls Inspect, which sets currentRole and has FreshRole rebuild
 * everything; tapping a row refills only the details through FreshDetails. The lists are a
 * snapshot and do not follow the battle until they are built again.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>Looks into the running battle: a fighter's numbers, hand and buffs, and the table rows behind a card or a buff.</summary>
[TemplatePath("Debug/TestTool")]
public sealed class TestTool : PopupWindow, IDeveloperWindow
{
    /// <summary>
    /// Set by Inspect, first from OnStarted. The Fresh methods for role, cards and buffs read it
    /// and need it set before they are called.
    /// </summary>
    private BattleData_Role currentRole = null!;

    public TestTool() => isOpaque = false;

    public SwitchRow RowPrefab { get; set; } = null!;

    /// <summary>A line with the labels "key" and "value".</summary>
    public SceneObject KeyValuePrefab { get; set; } = null!;

    public SceneObject container_attributes { get; set; } = null!;

    public SceneObject container_Cards { get; set; } = null!;

    public SceneObject container_buffs { get; set; } = null!;

    /// <summary>Tells about the card or buff that was tapped.</summary>
    public ScrollView Details { get; set; } = null!;

    private static LocalizationManager Texts => LocalizationManager.Instance;

    public void OnPlayerTag(bool isOn) => Inspect(isOn, BattleDataCenter.Instance.BattleDataPlayer);

    public void OnMonsterTag(bool isOn) => Inspect(isOn, BattleDataCenter.Instance.BattleDataMonster);

    public void FreshRole()
    {
        var hero = currentRole.heroData;
        Clear(container_attributes);
        AddKeyValues(container_attributes,
        [
            ("level", hero.level), ("exp", hero.exp), ("hp", hero.hp), ("hpmax", hero.maxhp),
            ("mp", currentRole.MpAll), ("mpInit", hero.mp),
            ("action", currentRole.Action), ("actionInit", hero.action), ("drawcard", hero.cardNum), ("coin", hero.coin),
            ("dust", AccountDataManager.Instance.GetStarDust()), ("dizness", hero.dizziness), ("diznessmax", hero.maxDizziness),
        ]);
        FreshCards();
        FreshBuffs();
        Clear(Details.Content!);
        // The first card in hand fills the details; with an empty hand they stay cleared.
        if (currentRole.cardHands is [var first, ..])
        {
            FreshCard(first);
        }
    }

    public void FreshCards()
    {
        Clear(container_Cards);
        currentRole.cardHands.ForEach(card =>
            AddRow(container_Cards, Texts.GetString(card.config.name), card.config.id, () => FreshCard(card)));
    }

    public void FreshBuffs()
    {
        Clear(container_buffs);
        // The layer is read when the row is tapped, so the details can show a newer number than at
        // the time the list was built.
        currentRole.buffs.ForEach(buff => AddRow(container_buffs, buff.config.name, buff.buffID, () =>
            FreshDetails([("name", Texts.GetString(buff.config.languageName)), ("layer", buff.layer)], buff.intentions)));
    }

    public void FreshCard(BattleData_Card card) => FreshDetails(
        [("cardName", Texts.GetString(card.config.name)), ("cardType", card.Type),
            ("ManaCost", card.config.manaCost), ("ActionCost", card.TempActionCost)],
        card.intentions);

    protected override void OnStarted() => OnPlayerTag(true);

    /// <summary>
    /// ToList copies the children first, because destroying a row changes the collection being
    /// walked.
    /// </summary>
    private static void Clear(SceneObject container) => container.Children.ToList().ForEach(static row => row.DestroyNow());

    /// <summary>The columns of a table row, in their order, without its key.</summary>
    private static IEnumerable<(string, object?)> ColumnsOf(IRow row) => row.GetType().GetProperties()
        .Where(static column => column.Name != nameof(IRow<>.proro_key_1))
        .OrderBy(static column => column.MetadataToken)
        .Select(column => (column.Name, column.GetValue(row)));

    /// <summary>
    /// Lists are joined by line breaks, which AddKeyValues splits again: two conditions with
    /// parameters 1, 2 and 3 become "1;2" and "3", two lines under one key. A string is a sequence
    /// of char, not of object, so it falls to the last case whole.
    /// </summary>
    private static string TextOf(object? cell) => cell switch
    {
        IEnumerable<object> list => string.Join('\n', list.Select(TextOf)),
        ProtoConfig.IntentionCondition condition => string.Join(';', condition.conditionParams),
        _ => $"{cell}",
    };

    private void Inspect(bool isOn, BattleData_Role role)
    {
        // The tab that goes off reports too; only the one that comes on may choose the fighter.
        if (isOn)
        {
            currentRole = role;
            FreshRole();
        }
    }

    private void FreshDetails(IEnumerable<(string, object?)> head, BattleData_Intention[] intentions)
    {
        var list = Details.Content!;
        Clear(list);
        AddKeyValues(list, head);
        Array.ForEach(intentions, FreshIntention);
        Details.VerticalPart = 0;
    }

    private void FreshIntention(BattleData_Intention intention)
    {
        RowPrefab.CopyTo(Details.Content!, intention.keyName).BecomeHeading();
        // Reflection promises no order of properties, so ColumnsOf sorts them by metadata token.
        // It also leaves out the key column.
        AddKeyValues(Details.Content!, ColumnsOf(intention.getConfig));
    }

    private void AddRow(SceneObject container, string name, int id, Action show)
    {
        var row = RowPrefab.CopyTo(container, $"{name}({id})");
        // The row goes off again after a tap, and that change must not run the action a second
        // time. SpringBack comes last so that this listener hears of the tap first.
        row.Changed.Add(isOn => (isOn ? show : null)?.Invoke());
        row.SpringBack();
    }

    /// <summary>
    /// A null value or an empty list still gives one line, with its key and no text beside it.
    /// </summary>
    private void AddKeyValues(SceneObject container, IEnumerable<(string Key, object? Value)> pairs)
    {
        foreach ((string key, object? value) in pairs)
        {
            // An entry of a list gets a line of its own.
            foreach (string line in TextOf(value).Split('\n'))
            {
                AddkeyValue(container, key, line);
            }
        }
    }

    private void AddkeyValue(SceneObject container, string key, string value)
    {
        var row = KeyValuePrefab.Copy(container);
        // The object is named after its key, so the several lines of one list share a name.
        row.Name = row.Need<Label>("key").Text = key;
        row.Need<Label>("value").Text = value;
        row.SetActive(true);
    }
}
